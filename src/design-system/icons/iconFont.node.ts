/**
 * Reports the icon font as loaded at once, so glyphs are drawn immediately.
 */
export const ICON_FONT_FAMILY = 'MireloIcons';

export const useIsIconFontLoaded = () => true;
