/**
 * Holds an icon button's fixed sizes: icon inside container inside touch target.
 */
export const IconButtonConstants = { target: 48, container: 40, icon: 24, defaultBorderWidth: 1 } as const;
