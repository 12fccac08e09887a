/*
 * Holds the size, timings and styles that the bar and its pages share. Both move with the same
 * configuration, 100 ms at constant speed.
 */
import { animationCurves } from '../motion/animationCurves';
import { animationDurations } from '../motion/animationDurations';
import { createViewStyle } from '../utilities/createStyle';

/** The height of the bar without the phone's own area below it. */
export const NAVIGATION_BAR_HEIGHT = 80;

export const ANIMATION_CONFIG = { duration: animationDurations.short2, easing: animationCurves.linear };
export const BACKGROUND_ANIMATION_CONFIG = {
  duration: animationDurations.short4,
  easing: animationCurves.linear,
};

export const containerStyle = createViewStyle({ flex: 1, overflow: 'hidden' });
export const contentStyle = createViewStyle({ flex: 1 });
/**
 * The offsets take effect once a further style makes the bar absolute; in the normal layout zeros
 * move nothing.
 */
export const barStyle = createViewStyle({ left: 0, right: 0, bottom: 0 });
/**
 * Takes the bar out of the layout, so that the pages get the full height beneath it.
 */
export const transparentBarStyle = createViewStyle({ position: 'absolute', zIndex: 1 });
