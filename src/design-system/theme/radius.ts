import { os } from '@/platform/os';

// Phones before Android 12 draw their own controls with tighter corners.
const step = os.name === 'android' && os.version < 31 ? 4 : 8;

/** The corner radius of `n` steps. */
export function radius(n: number): number {
  'worklet';
  return step * n;
}
