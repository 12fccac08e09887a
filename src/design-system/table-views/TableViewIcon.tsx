import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CompatIcon } from '../icons/CompatIcon';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { withDefaultProps, withDefaultThemedProps } from '../utilities/withDefaultProps';

export interface TableViewIconProps extends ComponentProps<typeof CompatIcon> {
  disabled?: boolean;
  /** The icon's colour unless disabled. `color` is its colour in any case. */
  iconColor?: string;
  /** A text before the icon. */
  label?: string;
}

export function TableViewIcon({ disabled = false, iconColor, label, ...iconProps }: TableViewIconProps) {
  const { tokens } = useTheme();
  const color = disabled
    ? tokens['md.custom.color.on-surface-variant.content.disabled']
    : (iconColor ?? tokens['md.sys.color.on-surface-variant']);
  return (
    <HStack spacing={8} alignItems="center">
      {label ? (
        <Typography variant="bodyLarge" textColor={disabled ? 'disabled' : 'secondary'}>
          {label}
        </Typography>
      ) : null}
      <CompatIcon color={color} {...iconProps} />
    </HStack>
  );
}
TableViewIcon.displayName = 'TableViewIcon';

export const TableViewChevron = withDefaultProps(TableViewIcon, { kind: 'ui/arrowRight' });
TableViewChevron.displayName = 'TableViewChevron';

export const TableViewSelectedIcon = withDefaultThemedProps(TableViewIcon, ({ tokens }) => ({
  kind: 'ui/done',
  size: 20,
  iconColor: tokens['md.sys.color.primary'],
}));
TableViewSelectedIcon.displayName = 'TableViewSelectedIcon';

export interface TableViewLeadingIconProps extends TableViewIconProps {
  /** "filled" draws the icon white on a coloured tile. */
  variant?: 'default' | 'filled';
  /** Of the tile. */
  backgroundColor?: string;
}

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
  const { tokens } = useTheme();
  if (variant !== 'filled') return <TableViewIcon {...iconProps} />;
  const { disabled: _disabled, iconColor: _iconColor, label: _label, ...glyphProps } = iconProps;
  return (
    <View style={[tile, { backgroundColor: backgroundColor ?? tokens['md.sys.color.primary'] }]}>
      <CompatIcon color={tokens['md.ref.palette.neutral100']} size={22} filled {...glyphProps} />
    </View>
  );
}
TableViewLeadingIcon.displayName = 'TableViewLeadingIcon';
