export { DropdownButton } from './DropdownButton';
export { Menu } from './Menu';
export { MenuContext, useMenuContext, useSetMenu } from './MenuContext';
export { MenuController } from './MenuController';
export { MenuDivider } from './MenuDivider';
export { MenuItem } from './MenuItem';
export { MenuProvider } from './MenuProvider';
export type { MenuAction, MenuEvent, MenuRecord } from './MenuRecord';
export { MenuView } from './MenuView';
export {
  MENU_HORIZONTAL_PADDING,
  MENU_ICON_SIZE,
  MENU_ITEM_HEIGHT,
  MENU_MAX_WIDTH,
  MENU_MIN_WIDTH,
  MENU_SCREEN_PADDING,
  MENU_SPACING,
  MENU_VERTICAL_PADDING,
} from './menuLayout';
export { TrailingIndicator } from './TrailingIndicator';
