export const clamp = (value: number, min: number, max: number): number => Math.max(min, Math.min(value, max));

/** Maps x from the input points to the output points, along straight lines between them. */
export function interpolate(x: number, input: readonly number[], output: readonly number[]): number {
  if (input.some((point, index) => index > 0 && point < input[index - 1]!)) {
    throw new Error('input must be increasing');
  }
  if (input.length < 2 || input.length !== output.length) {
    throw new Error('input length must be > 0 and must match output length');
  }
  const next = input.findIndex((point) => point >= x);
  if (next === 0) return output[0]!;
  if (next < 0) return output.at(-1)!;
  const [from, to] = [output[next - 1]!, output[next]!];
  const start = input[next - 1]!;
  return from + ((x - start) / (input[next]! - start)) * (to - from);
}
