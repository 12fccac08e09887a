/** How much of a picture shows while a loop over all of them stands at `place`. All weights add up to 1. */
export function pictureWeight(picture: number, place: number, count: number): number {
  'worklet';
  const distance = Math.abs(picture - place);
  const share = Math.max(1 - Math.min(distance, count - distance), 0);
  return share ** 3 + 3 * share ** 2 * (1 - share);
}
