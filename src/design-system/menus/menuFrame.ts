import type { MenuRecord } from './MenuRecord';
import { MENU_ITEM_HEIGHT, MENU_SCREEN_PADDING, MENU_VERTICAL_PADDING } from './menuLayout';

export interface MenuFrame {
  left: number;
  top: number;
  width: number;
  height: number;
}

/**
 * Where a menu opens: below its trigger, or above it where the room below is too small. A menu that fits
 * neither way covers the trigger and scrolls. `area` is what the phone's own bars leave of the window.
 */
export function menuFrame(
  { menuTriggerLayout: trigger, menuContainerWidth, fullWidth }: Omit<MenuRecord, 'actions'>,
  itemCount: number,
  area: { width: number; height: number },
): MenuFrame {
  const padding = MENU_SCREEN_PADDING;
  const sidePadding = fullWidth ? 0 : padding;
  const height = Math.min(
    itemCount * MENU_ITEM_HEIGHT + 2 * MENU_VERTICAL_PADDING,
    area.height - 2 * padding,
  );
  const below = Math.max(trigger.y + trigger.h, padding);
  const fitsBelow = below + height + padding <= area.height;
  return {
    left: Math.max(Math.min(trigger.x, area.width - padding - menuContainerWidth), sidePadding),
    top: fitsBelow ? below : Math.max(trigger.y - height - padding, padding),
    width: fullWidth ? trigger.w : menuContainerWidth,
    height,
  };
}
