import type { PowerManagementDefault } from '../formats/deviceSettings';

/** The position of a setting is its Generic OnPowerUp code. */
const SETTINGS: PowerManagementDefault[] = ['turnOff', 'defaultValues', 'lastState'];

export const encodeOnPowerUp = (setting: string): number =>
  Math.max(0, (SETTINGS as string[]).indexOf(setting));

export const decodeOnPowerUp = (code: number): PowerManagementDefault => SETTINGS[code] ?? 'turnOff';
