/*
 * Draws the press ripple in the browser with two elements appended to the touch target: a frame
 * that clips, and in it a circle that scales up. The growth starts at once, while fading and
 * removal wait for the returned function to be called. Where no ripple is due, that function does
 * nothing, so callers needn't check.
 */
import { isAndroid } from '../utilities/platform';
import type { RippleStart } from './startRipple';

export type { RippleStart } from './startRipple';

const GROW_MS = 225;
const FADE_MS = 150;

/**
 * Draws a circle that grows from the finger until it fills the touch target, as Android does. What it returns
 * lets the circle fade.
 */
export function startRipple(target: unknown, { x, y, color, radius }: RippleStart): () => void {
  if (!isAndroid || color === 'transparent' || !(target instanceof HTMLElement)) return () => {};
  const { clientWidth: width, clientHeight: height } = target;
  // Without a radius the circle reaches the farthest corner: in a target of 100 by 40 touched at
  // 30, 10 the size is hypot(70, 30), about 76.
  const [centerX, centerY, size] = radius
    ? [width / 2, height / 2, radius]
    : [x, y, Math.hypot(Math.max(x, width - x), Math.max(y, height - y))];

  const frame = document.createElement('div');
  Object.assign(frame.style, {
    position: 'absolute',
    inset: '0',
    overflow: 'hidden',
    borderRadius: 'inherit',
    pointerEvents: 'none',
  });
  const circle = document.createElement('div');
  Object.assign(circle.style, {
    position: 'absolute',
    left: `${centerX - size}px`,
    top: `${centerY - size}px`,
    width: `${2 * size}px`,
    height: `${2 * size}px`,
    borderRadius: '50%',
    backgroundColor: color,
  });
  frame.append(circle);
  target.append(frame);

  const growth = circle.animate(
    { transform: ['scale(0.2)', 'scale(1)'], opacity: [0, 1, 1] },
    { duration: GROW_MS, easing: 'ease-out' },
  );
  return () => {
    // A short tap ends during the growth, so the fade waits for it. The frame goes even if an
    // animation is cancelled, which rejects `finished`.
    growth.finished
      .then(() => circle.animate({ opacity: [1, 0] }, { duration: FADE_MS }).finished)
      .finally(() => frame.remove());
  };
}
