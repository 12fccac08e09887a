import { LightLCPropertyKey as Key } from '@/bluetooth-mesh/values/properties';

/** In the order in which lights are asked for them. */
export const lightControlKeys = Object.values(Key).filter((key) => typeof key === 'number');

/** Coefficients are fractions, everything else is a whole number. */
const isFraction = (key: Key): boolean =>
  key >= Key.LightControlRegulatorKid && key <= Key.LightControlRegulatorKpu;

function octetsOf(key: Key): number {
  if (isFraction(key)) return 4;
  if (key === Key.LightControlRegulatorAccuracy) return 1;
  // Brightness comes before the coefficients, and times in milliseconds behind them.
  return key < Key.LightControlRegulatorAccuracy ? 2 : 3;
}

export function encodeLightControlProperty(key: Key, value: number): number[] {
  const view = new DataView(new ArrayBuffer(4));
  if (isFraction(key)) view.setFloat32(0, value, true);
  else view.setUint32(0, value, true);
  return Array.from({ length: octetsOf(key) }, (_, index) => view.getUint8(index));
}

/** Nothing for a property that lights don't have, and for one that came without its whole value. Some lights send more. */
export function decodeLightControlProperty(key: Key, bytes: readonly number[]): number | undefined {
  if (!lightControlKeys.includes(key) || bytes.length < octetsOf(key)) return undefined;
  const view = new DataView(new ArrayBuffer(4));
  for (const [index, byte] of bytes.slice(0, octetsOf(key)).entries()) view.setUint8(index, byte);
  return isFraction(key) ? view.getFloat32(0, true) : view.getUint32(0, true);
}
