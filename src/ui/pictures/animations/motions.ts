/** How a layer gets to its place while a picture plays: values at parts of the whole, 0 to 1. */
export interface Motion {
  readonly at: readonly number[];
  readonly opacity: readonly number[];
  readonly x?: readonly number[];
  readonly y?: readonly number[];
}

const appearing = (from: number, to: number): Motion => ({ at: [from, to], opacity: [0, 1] });

/** A layer's motion has the name that stands before the layer in its drawing. */
export const motions: Readonly<Record<string, Motion>> = {
  reach: { at: [0.05, 0.4], opacity: [0, 1], x: [22, 0], y: [34, 0] },
  wave: { at: [0.05, 0.25, 0.45, 0.65], opacity: [0, 1, 1, 1], x: [-30, 18, -18, 0] },
  touch: appearing(0.4, 0.55),
  answer: appearing(0.7, 0.95),
  first: appearing(0.1, 0.35),
  second: appearing(0.35, 0.6),
  third: appearing(0.6, 0.85),
};

/** The value at a part of the whole. Each stretch starts and ends gently. */
export function valueAt(at: readonly number[], values: readonly number[], progress: number): number {
  'worklet';
  const next = at.findIndex((part) => progress < part);
  if (next === 0) return values[0]!;
  if (next < 0) return values[values.length - 1]!;
  const part = (progress - at[next - 1]!) / (at[next]! - at[next - 1]!);
  const eased = part * part * (3 - 2 * part);
  return values[next - 1]! + (values[next]! - values[next - 1]!) * eased;
}
