export const ICON_FONT_FAMILY = 'MireloIcons';

export const iconFontLoaded = Promise.resolve();

export const useIsIconFontLoaded = () => true;
