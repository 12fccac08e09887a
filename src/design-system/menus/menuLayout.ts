/** Lengths in points. */
export const MENU_MAX_WIDTH = 280;
export const MENU_MIN_WIDTH = 112;
export const MENU_ITEM_HEIGHT = 48;
/** Between the menu and the window's edges, and between it and a trigger below it. */
export const MENU_SCREEN_PADDING = 8;
export const MENU_SPACING = 12;
export const MENU_VERTICAL_PADDING = 4;
export const MENU_HORIZONTAL_PADDING = 12;
export const MENU_ICON_SIZE = 24;
