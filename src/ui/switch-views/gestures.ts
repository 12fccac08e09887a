import { isJungDeviceType } from '@/catalogue/typePredicates';
import type { IconKind } from '@/design-system/icons/IconKind';
import { tk } from '@/i18n/tk';
import type { SwitchBehaviour } from '@/mesh/formats/moduleTarget';

export type Gesture = keyof SwitchBehaviour;

export const gestureLooks = {
  tap: { name: tk.device.wallswitch.gestures_tap, icon: 'ui/tap' },
  hold: { name: tk.device.wallswitch.gestures_hold, icon: 'ui/hold' },
  tapTap: { name: tk.device.wallswitch.gestures_tap_tap, icon: 'ui/tapTap' },
  tapHold: { name: tk.device.wallswitch.gestures_tap_hold, icon: 'ui/tapHold' },
} as const satisfies Record<Gesture, { name: unknown; icon: IconKind }>;

const tapActions = ['on', 'off', 'toggle'];
const dimActions = ['brightnessUp', 'brightnessDown', 'brightnessUpDown'];
const temperatureActions = ['temperatureUp', 'temperatureDown', 'temperatureUpDown'];
const colorActions = ['colorRight', 'colorLeft', 'colorRightLeft'];
const holdActions = ['on', 'off', ...dimActions, ...temperatureActions, ...colorActions];
const jungHoldActions = ['brightnessUpDown', 'temperatureUpDown'];

const isJung = (deviceType: string | undefined) => deviceType !== undefined && isJungDeviceType(deviceType);

/** Jung switches know no double press, and can't dim with a button that shows a preset. */
export function gesturesOf(deviceType: string | undefined, { tap }: SwitchBehaviour): Gesture[] {
  if (!isJung(deviceType)) return ['tap', 'hold', 'tapTap', 'tapHold'];
  return tap.type === 'presetScene' ? ['tap'] : ['tap', 'hold'];
}

/** What a person can choose for a gesture, besides nothing. */
export function allowedActions(deviceType: string | undefined, gesture: Gesture): readonly string[] {
  if (gesture === 'tap' || gesture === 'tapTap') return tapActions;
  return isJung(deviceType) ? jungHoldActions : holdActions;
}
