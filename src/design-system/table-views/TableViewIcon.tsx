/*
 * Draws an icon at the size of a table row's text, with an optional label before it. One component
 * picks the colours, and the chevron and the selected mark are that component with other default
 * props.
 */
import type { ComponentProps } from 'react';
import { CompatIcon } from '../icons/CompatIcon';
import { drawnColors, useDrawnColors } from '../theme/drawnColors';
import { Typography } from '../typography/Typography';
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
  const tokens = useDrawnColors();
  // Being disabled outranks `iconColor`. Without either, the colour is a drawn token, which can be
  // another tone than the theme's own where that is too faint on a card.
  const color = disabled
    ? tokens['md.custom.color.on-surface-variant.content.disabled']
    : (iconColor ?? tokens['md.sys.color.on-surface-variant']);
  // The icon's props are spread after `color`, so a caller's `color` wins even over the disabled
  // one.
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

/**
 * The default is made from the theme, so that the mark follows it. It sets `iconColor` and not
 * `color`, which lets the disabled colour still take over.
 */
export const TableViewSelectedIcon = withDefaultThemedProps(TableViewIcon, (theme) => ({
  kind: 'ui/done',
  size: 20,
  iconColor: drawnColors(theme)['md.sys.color.primary'],
}));
TableViewSelectedIcon.displayName = 'TableViewSelectedIcon';
