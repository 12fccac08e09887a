/**
 * One name serves as the object of speeds and as the union type of its values.
 */
export const ColorEffectSpeed = { slow: 'slow', default: 'default', fast: 'fast' } as const;
export type ColorEffectSpeed = (typeof ColorEffectSpeed)[keyof typeof ColorEffectSpeed];
