/** A ball that lands at 1 and bounces three times, each time lower. */
export function bounce(t: number): number {
  'worklet';
  if (t === 0 || t === 1) return t;
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
}

export function bounceIn(t: number): number {
  'worklet';
  return 1 - bounce(1 - t);
}

export function bounceInOut(t: number): number {
  'worklet';
  return t < 0.5 ? (1 - bounce(1 - 2 * t)) * 0.5 : bounce(2 * t - 1) * 0.5 + 0.5;
}
