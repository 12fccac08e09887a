/** The path of an arc that begins at the top and covers a fraction of a circle, with room for its stroke. */
export function arcPath(fraction: number, radius: number, stroke: number): string {
  'worklet';
  const center = radius + stroke;
  const angle = fraction * 2 * Math.PI - Math.PI / 2;
  const x = radius * Math.cos(angle) + center;
  const y = radius * Math.sin(angle) + center;
  return `M ${center} ${stroke} A ${radius} ${radius} 1 ${fraction > 0.5 ? 1 : 0} 1 ${x} ${y}`;
}
