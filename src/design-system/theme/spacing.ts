/** The length of `n` layout steps. */
export function spacing(n: number): number {
  'worklet';
  return 8 * n;
}
