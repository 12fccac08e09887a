import { Schema } from 'effect';

const OnOffAction = Schema.Struct({ type: Schema.Literals(['none', 'off', 'on', 'toggle']) });
const PresetSceneAction = Schema.Struct({
  type: Schema.Literal('presetScene'),
  sceneNumber: Schema.Finite,
});

export const TapAction = Schema.Union([
  OnOffAction,
  PresetSceneAction,
  Schema.Struct({ type: Schema.Literal('value'), value: Schema.Finite }),
]);
export type TapAction = typeof TapAction.Type;

export const HoldAction = Schema.Union([
  OnOffAction,
  Schema.Struct({ type: Schema.Literals(['brightnessDown', 'brightnessUp', 'brightnessUpDown']) }),
  Schema.Struct({ type: Schema.Literals(['colorLeft', 'colorRight', 'colorRightLeft']) }),
  Schema.Struct({ type: Schema.Literals(['temperatureDown', 'temperatureUp', 'temperatureUpDown']) }),
]);
export type HoldAction = typeof HoldAction.Type;

export const MotionAction = Schema.Union([Schema.Struct({ type: Schema.Literal('on') }), PresetSceneAction]);
export type MotionAction = typeof MotionAction.Type;

/** What a button does: single press, long press, double press, press then hold. */
export const SwitchBehaviour = Schema.Struct({
  tap: TapAction,
  hold: HoldAction,
  tapTap: TapAction,
  tapHold: HoldAction,
});
export type SwitchBehaviour = typeof SwitchBehaviour.Type;

const groupTarget = {
  type: Schema.Literal('group'),
  groupId: Schema.String,
  /** Only ever true: the group was chosen as a room. */
  isRoom: Schema.optional(Schema.Boolean),
};

const MotionGroupTarget = Schema.Struct({ ...groupTarget, motion: MotionAction });
const SwitchGroupTarget = Schema.Struct({ ...groupTarget, ...SwitchBehaviour.fields });
export type SwitchGroupTarget = typeof SwitchGroupTarget.Type;

const absent = Schema.optional(Schema.Never);
/** Refuses the fields of the other two, or a target with one wrong gesture would lose them all. */
const WheelGroupTarget = Schema.Struct({
  ...groupTarget,
  /** Which quantity the wheel of a remote adjusts besides the brightness; temperature when absent. */
  priority: Schema.optional(Schema.Literals(['temperature', 'color'])),
  motion: absent,
  tap: absent,
  hold: absent,
  tapTap: absent,
  tapHold: absent,
});

/**
 * What a button, wheel or sensor input acts on. The first form that fits is taken, and fields that it doesn't
 * name are lost: a wheel's target with gestures would forget its priority.
 */
export const ModuleTarget = Schema.Union([
  MotionGroupTarget,
  SwitchGroupTarget,
  WheelGroupTarget,
  Schema.Struct({ type: Schema.Literal('scene'), sceneId: Schema.String }),
  Schema.Struct({ type: Schema.Literal('self') }),
]);
export type ModuleTarget = typeof ModuleTarget.Type;
export type GroupTarget = Extract<ModuleTarget, { type: 'group' }>;

export const isControlGroupSwitchBehaviour = (
  target: ModuleTarget | null | undefined,
): target is SwitchGroupTarget => target?.type === 'group' && 'tap' in target && target.tap !== undefined;
