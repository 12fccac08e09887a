import type { HapticPattern } from '@/platform/haptics';
import type { OperatingSystem } from '@/platform/os';
import { BackKey } from './BackKey';
import { OnScreenKeyboard } from './OnScreenKeyboard';
import { SystemAlerts } from './SystemAlerts';

/** The phone that the browser and the tests run on. Scenarios read it and change it. */
export class SimulatedPhone {
  os = operatingSystemFromAddress();
  readonly backKey = new BackKey(() => this.os.name === 'android');
  readonly keyboard = new OnScreenKeyboard();
  readonly alerts = new SystemAlerts();
  /** Every pattern that the app played. */
  readonly haptics: HapticPattern[] = [];
}

/** `?platform=ios` or `?platform=android&version=28` in the page's address choose another phone. */
function operatingSystemFromAddress(): { -readonly [Key in keyof OperatingSystem]: OperatingSystem[Key] } {
  const address = new URLSearchParams(globalThis.location?.search);
  const name = address.get('platform') === 'ios' ? 'ios' : 'android';
  return { name, version: Number(address.get('version') ?? (name === 'ios' ? 17 : 34)) };
}

export const simulatedPhone = new SimulatedPhone();
