/*
 * Draws the icon at the start of a table row, either plain or on a coloured tile. The plain
 * variant hands its props on to `TableViewIcon`; the filled one draws the tile and the glyph
 * itself.
 */
import { View } from 'react-native';
import { CompatIcon } from '../icons/CompatIcon';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { TableViewIcon, type TableViewIconProps } from './TableViewIcon';

export interface TableViewLeadingIconProps extends TableViewIconProps {
  /** "filled" draws the icon white on a coloured tile. */
  variant?: 'default' | 'filled';
  /** Of the tile. */
  backgroundColor?: string;
}

/**
 * At the default glyph size of 22, the tile leaves (30 - 22) / 2 = 4 points on each side.
 */
const tile = createViewStyle({
  width: 30,
  height: 30,
  borderRadius: 7,
  alignItems: 'center',
  justifyContent: 'center',
});

export function TableViewLeadingIcon({
  variant = 'default',
  backgroundColor,
  ...iconProps
}: TableViewLeadingIconProps) {
  // Read before the early return, because React needs the same hooks in each render, even when the
  // variant changes.
  const { tokens } = useTheme();
  if (variant !== 'filled') return <TableViewIcon {...iconProps} />;
  // These three belong to `TableViewIcon` and are kept from `CompatIcon`: a filled icon draws no
  // label and keeps its colours when disabled.
  const { disabled: _disabled, iconColor: _iconColor, label: _label, ...glyphProps } = iconProps;
  return (
    <View style={[tile, { backgroundColor: backgroundColor ?? tokens['md.sys.color.primary'] }]}>
      <CompatIcon color={tokens['md.ref.palette.neutral100']} size={22} filled {...glyphProps} />
    </View>
  );
}
TableViewLeadingIcon.displayName = 'TableViewLeadingIcon';
