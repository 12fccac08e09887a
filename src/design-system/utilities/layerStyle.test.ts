/*
 * Checks how layerStyle splits a style between a control's outer frame and the layer within.
 */
import { expect, test } from 'vitest';
import { layerStyle } from './layerStyle';

test('the layers of a control are placed and sized once', () => {
  const { frame, fill } = layerStyle([
    { width: '50%', height: 40, margin: 8, position: 'absolute', right: 16, padding: 12, overflow: 'hidden' },
    { backgroundColor: 'red' },
  ]);
  expect(frame).toEqual({ width: '50%', height: 40, margin: 8, position: 'absolute', right: 16 });
  // Another 50% within the frame would leave a quarter of the width, hence 100%.
  expect(fill).toMatchObject({ width: '100%', margin: 0, position: 'relative', right: 0 });
  expect(fill).not.toHaveProperty('height');
  expect(fill).not.toHaveProperty('padding');
});
