export const ICON_FONT_FAMILY = 'MireloIcons';

/** Whether icons can be drawn. Phones have their font built in (app.json). */
export const useIsIconFontLoaded = () => true;
