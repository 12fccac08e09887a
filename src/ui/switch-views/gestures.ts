import { isJungDeviceType } from '@/catalogue/deviceTypes';
import type { IconKind } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { HoldAction, SwitchBehaviour } from '@/mesh/formats/moduleTarget';

export type Gesture = keyof SwitchBehaviour;
/** What a gesture does with the group as a whole, without a scene. */
export type GroupAction = HoldAction['type'];

export const gestureLooks = {
  tap: { name: tk.device.wallswitch.gestures_tap, icon: 'ui/tap' },
  hold: { name: tk.device.wallswitch.gestures_hold, icon: 'ui/hold' },
  tapTap: { name: tk.device.wallswitch.gestures_tap_tap, icon: 'ui/tapTap' },
  tapHold: { name: tk.device.wallswitch.gestures_tap_hold, icon: 'ui/tapHold' },
} as const satisfies Record<Gesture, { name: unknown; icon: IconKind }>;

type Actions = readonly GroupAction[];
const tapActions: Actions = ['on', 'off', 'toggle'];
const dimActions: Actions = ['brightnessUp', 'brightnessDown', 'brightnessUpDown'];
const temperatureActions: Actions = ['temperatureUp', 'temperatureDown', 'temperatureUpDown'];
const colorActions: Actions = ['colorRight', 'colorLeft', 'colorRightLeft'];
const holdActions: Actions = ['on', 'off', ...dimActions, ...temperatureActions, ...colorActions];
/** Its keys know no other press. */
const jungTapActions: Actions = ['toggle'];
const jungHoldActions: Actions = ['brightnessUpDown', 'temperatureUpDown'];

const isJung = (deviceType: string | undefined) => deviceType !== undefined && isJungDeviceType(deviceType);

/** Jung switches know no double press, and can't dim with a button that shows a preset. */
export function gesturesOf(deviceType: string | undefined, { tap }: SwitchBehaviour): Gesture[] {
  if (!isJung(deviceType)) return ['tap', 'hold', 'tapTap', 'tapHold'];
  return tap.type === 'presetScene' ? ['tap'] : ['tap', 'hold'];
}

/** What a person can choose for a gesture, besides nothing. */
export function allowedActions(deviceType: string | undefined, gesture: Gesture): Actions {
  const isTap = gesture === 'tap' || gesture === 'tapTap';
  if (isJung(deviceType)) return isTap ? jungTapActions : jungHoldActions;
  return isTap ? tapActions : holdActions;
}
