/*
 * Draws a press ripple in the browser with plain DOM elements and the Web Animations API, so that
 * no React render is needed per press. The owner calls `start` and `end` through the ref. On other
 * platforms than Android, or with a transparent colour, nothing is rendered and both calls do
 * nothing.
 */
import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRadiusStyle } from '../utilities/pickStyle';
import { isAndroid } from '../utilities/platform';
import type { RippleProps } from './Ripple';

export type { RippleHandle } from './Ripple';

const GROW_MS = 225;
const FADE_MS = 150;

/** A circle that grows from the finger until it fills the touch target, as Android draws it. */
export function Ripple({ ref, color, radius, cornersOf }: RippleProps) {
  const frame = useRef<ComponentRef<typeof View>>(null);
  // Kept from `start` for `end`, which must wait until the circle has grown.
  const growth = useRef<Animation>(null);
  const corners = useRadiusStyle(cornersOf);
  const visible = isAndroid && color !== 'transparent';

  useImperativeHandle(
    ref,
    () => ({
      start(x, y) {
        const element = frame.current as unknown as HTMLElement | null;
        if (!element) return;
        const circle = document.createElement('div');
        // Drops a circle that is still fading, so there is one at a time.
        element.replaceChildren(circle);
        const { clientWidth: width, clientHeight: height } = element;
        // A given radius puts the circle in the middle. Otherwise it starts at the finger and
        // reaches the farthest corner: at (20, 10) in a target of 100 by 40 that is hypot(80, 30),
        // about 85.
        const [centerX, centerY, size] = radius
          ? [width / 2, height / 2, radius]
          : [x, y, Math.hypot(Math.max(x, width - x), Math.max(y, height - y))];
        Object.assign(circle.style, {
          position: 'absolute',
          left: `${centerX - size}px`,
          top: `${centerY - size}px`,
          width: `${2 * size}px`,
          height: `${2 * size}px`,
          borderRadius: '50%',
          backgroundColor: color,
        });
        growth.current = circle.animate(
          { transform: ['scale(0.2)', 'scale(1)'], opacity: [0, 1, 1] },
          { duration: GROW_MS, easing: 'ease-out' },
        );
      },
      end() {
        // Taken now, since another press may have put a new circle in its place before the fade
        // begins.
        const circle = (frame.current as unknown as HTMLElement | null)?.firstElementChild;
        // A short tap still shows the full growth before the fade. The empty handler swallows the
        // rejection of a cancelled animation.
        growth.current?.finished
          .then(() => circle?.animate({ opacity: [1, 0] }, { duration: FADE_MS }).finished)
          .then(
            () => circle?.remove(),
            () => {},
          );
      },
    }),
    [color, radius],
  );

  return visible ? <View ref={frame} pointerEvents="none" style={[styles.frame, corners]} /> : null;
}

/**
 * The hidden overflow, with the corners from `cornersOf`, cuts the circle to the target's shape.
 */
const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
});
