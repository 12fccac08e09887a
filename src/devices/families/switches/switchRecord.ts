/*
 * Turns the behaviour of a button into two records of 13 bytes, one per element. Tables translate
 * the types of tap and hold into codes, and `getSwitchConfigBuffer` lays these out together with
 * speed and range. The first record holds `tap` and `hold`, the second `tapTap` and `tapHold`.
 * Nothing here keeps state or sends anything; callers get plain arrays of numbers.
 */
import type { HoldAction, SwitchBehaviour, TapAction } from '@/mesh/formats/moduleTarget';

export const SWITCH_BEHAVIOUR_DEFAULT_OFF: SwitchBehaviour = {
  tap: { type: 'off' },
  hold: { type: 'brightnessDown' },
  tapTap: { type: 'none' },
  tapHold: { type: 'none' },
};

export const SWITCH_DEFAULT_SPEED = 7281;
export const SWITCH_DEFAULT_RANGE_MIN = 0;
export const SWITCH_DEFAULT_RANGE_MAX = 0xffff;

/**
 * The position of a member is the byte that goes into the record: `recallScene` is 4. A member
 * inserted in the middle would shift the codes after it.
 */
export enum SwitchPressAction {
  none,
  on,
  off,
  toggle,
  recallScene,
  value,
  storeScene,
}

/**
 * Numbered independently of the press actions: `on` is 5 here but 1 there, so the codes of the two
 * enums can't be exchanged.
 */
export enum SwitchHoldAction {
  none,
  up,
  down,
  toggleResetUp,
  toggle,
  on,
  off,
  value,
  recallScene,
  storeScene,
}

export enum SwitchHoldMode {
  relativeMove,
  relativeDelta,
}

const pressActions: Readonly<Record<TapAction['type'], SwitchPressAction>> = {
  none: SwitchPressAction.none,
  on: SwitchPressAction.on,
  off: SwitchPressAction.off,
  toggle: SwitchPressAction.toggle,
  presetScene: SwitchPressAction.recallScene,
  value: SwitchPressAction.value,
};

/**
 * Brightness, temperature and colour share their codes, because the record holds only the kind of
 * movement: `brightnessUp` and `colorRight` both give 1. What is moved has to be settled outside
 * the record.
 */
const holdActions: Readonly<Record<HoldAction['type'], SwitchHoldAction>> = {
  none: SwitchHoldAction.none,
  on: SwitchHoldAction.on,
  off: SwitchHoldAction.off,
  toggle: SwitchHoldAction.toggle,
  brightnessUp: SwitchHoldAction.up,
  temperatureUp: SwitchHoldAction.up,
  colorRight: SwitchHoldAction.up,
  brightnessDown: SwitchHoldAction.down,
  temperatureDown: SwitchHoldAction.down,
  colorLeft: SwitchHoldAction.down,
  brightnessUpDown: SwitchHoldAction.toggle,
  temperatureUpDown: SwitchHoldAction.toggle,
  colorRightLeft: SwitchHoldAction.toggle,
};

type Action = TapAction | HoldAction;

/** Actions that can't be pressed do nothing. */
export const pressActionForSwitch = ({ type }: Action): SwitchPressAction =>
  type in pressActions ? pressActions[type as TapAction['type']] : SwitchPressAction.none;

/** Actions that can't be held do nothing. */
export const holdActionForSwitch = ({ type }: Action): SwitchHoldAction =>
  type in holdActions ? holdActions[type as HoldAction['type']] : SwitchHoldAction.none;

/**
 * Only actions with a `value` field fill these bytes. A preset scene gives 0, as its number is in
 * `sceneNumber`.
 */
export const pressActionValue = (action: Action): number => ('value' in action ? action.value : 0);

/**
 * Low byte first: 1000 is 0x03e8 and becomes 0xe8, 0x03. Higher bits are dropped, so 65536 would
 * come out as 0; callers have to stay within 0 to 0xffff.
 */
const word = (value: number): number[] => [value & 0xff, (value >> 8) & 0xff];

/** What one element of a button does, in the bytes of the device. */
export const getSwitchConfigBuffer = (
  pressAction: SwitchPressAction,
  pressValue: number,
  holdAction: SwitchHoldAction,
  holdMode: SwitchHoldMode,
  speed: number,
  holdValue = 0,
  rangeMin = 0,
  rangeMax = 0,
): number[] => [
  pressAction,
  ...word(pressValue),
  holdAction,
  holdMode,
  ...word(speed),
  ...word(holdValue),
  ...word(rangeMin),
  ...word(rangeMax),
];

/**
 * Fills in what both builders below have in common, so their records differ only in press action,
 * value and hold action.
 */
const recordOf = (press: SwitchPressAction, pressValue: number, hold: SwitchHoldAction) =>
  getSwitchConfigBuffer(
    press,
    pressValue,
    hold,
    SwitchHoldMode.relativeMove,
    SWITCH_DEFAULT_SPEED,
    0,
    SWITCH_DEFAULT_RANGE_MIN,
    SWITCH_DEFAULT_RANGE_MAX,
  );

const recordForGestures = (tap: TapAction, hold: HoldAction) =>
  recordOf(pressActionForSwitch(tap), pressActionValue(tap), holdActionForSwitch(hold));

/** The records of a button's first and second element. */
export const getSwitchConfigBufferForBehaviour = ({
  tap,
  hold,
  tapTap,
  tapHold,
}: SwitchBehaviour): [number[], number[]] => [
  recordForGestures(tap, hold),
  recordForGestures(tapTap, tapHold),
];

/** A press recalls a scene; nothing else does anything. */
export const getSwitchConfigBufferForSceneBehaviour = (): [number[], number[]] => [
  recordOf(SwitchPressAction.recallScene, 0, SwitchHoldAction.none),
  recordOf(SwitchPressAction.none, 0, SwitchHoldAction.none),
];
