/*
 * Draws an icon centred on a coloured tile with the same corners as list items.
 */
import { View } from 'react-native';
import { CompatIcon, createViewStyle, type IconKind, useTheme } from '@/design-system';
import { useListItemBorderRadiusStyle } from '@/ui/layout/rowLayout';

interface GroupIconProps {
  icon: IconKind;
  backgroundColor?: string;
  iconColor?: string;
  size?: number;
  iconSize?: number;
}

const centred = createViewStyle({ alignItems: 'center', justifyContent: 'center' });

/** The tile of a group. */
export function GroupIcon({ icon, backgroundColor, iconColor, size, iconSize }: GroupIconProps) {
  const { tokens, spacing } = useTheme();
  const corners = useListItemBorderRadiusStyle();
  // Tile and icon fall back to a matching pair of theme colours, each on its own. A caller who
  // sets just one of them has to see to the contrast. Without a size, width and height are left to
  // the layout.
  const area = backgroundColor ?? tokens['md.sys.color.inverse-surface'];
  return (
    <View
      style={[centred, corners, { width: size, height: size, padding: spacing(2), backgroundColor: area }]}
    >
      <CompatIcon
        kind={icon}
        size={iconSize}
        color={iconColor ?? tokens['md.sys.color.inverse-on-surface']}
      />
    </View>
  );
}
