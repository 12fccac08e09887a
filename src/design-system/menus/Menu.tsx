/*
 * Draws the surface behind menu items, with rounded corners, room above and below, and a greatest
 * width unless `fullWidth` is set.
 */
import { useSharedValue } from 'react-native-reanimated';
import { Surface, type SurfaceProps } from '../surfaces/Surface';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { isAndroid } from '../utilities/platform';
import { MENU_MAX_WIDTH, MENU_VERTICAL_PADDING } from './menuLayout';

export interface MenuProps extends Omit<SurfaceProps, 'elevation'> {
  /** Without the usual limit. */
  fullWidth?: boolean;
}

/**
 * `overflow` cuts the items off at the rounded corners, and `flexShrink` lets the sheet be lower
 * than its content while MenuContainer unfolds it.
 */
const shape = createViewStyle({ paddingVertical: MENU_VERTICAL_PADDING, overflow: 'hidden', flexShrink: 1 });
const limited = createViewStyle({ maxWidth: MENU_MAX_WIDTH });

/** The sheet that menu items stand on. */
export function Menu({ fullWidth = false, style, ...surfaceProps }: MenuProps) {
  const { tokens } = useTheme();
  // Stays at 2: nothing here changes it, and MenuProps leaves `elevation` out.
  const elevation = useSharedValue(2);
  const corners = { borderRadius: tokens['md.sys.shape.corner.extra-small'] };
  return (
    <Surface
      elevation={elevation}
      disableShadow={isAndroid}
      role="menu"
      style={[shape, corners, !fullWidth && limited, style]}
      {...surfaceProps}
    />
  );
}
Menu.displayName = 'Menu';
