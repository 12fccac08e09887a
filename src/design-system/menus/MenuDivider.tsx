/*
 * Draws a Divider with one spacing unit of room above and below.
 */
import { Divider } from '../dividers/Divider';
import { useTheme } from '../theme/ThemeContext';

export const MenuDivider = () => <Divider style={{ marginVertical: useTheme().spacing(1) }} />;
MenuDivider.displayName = 'MenuDivider';
