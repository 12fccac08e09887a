export const ColorEffectSpeed = { slow: 'slow', default: 'default', fast: 'fast' } as const;
export type ColorEffectSpeed = (typeof ColorEffectSpeed)[keyof typeof ColorEffectSpeed];

/** How far the hue moves in a second. */
export const HUE_STEPS: Record<ColorEffectSpeed, number> = { slow: 819, default: 1638, fast: 3276 };
