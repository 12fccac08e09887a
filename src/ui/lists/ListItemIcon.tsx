/*
 * Picks the colour of an icon from the state of its row, unless the caller gives `iconColor`, and
 * sets the size of leading icons by platform.
 */
import type { ComponentProps } from 'react';
import {
  CompatIcon,
  type IconKind,
  ListItemLeadingIcon,
  selectAndroidOrIOS,
  useTheme,
} from '@/design-system';
import { getIconColorForProps, type RowLook } from '../layout/rowLayout';

export interface ListItemIconProps
  extends Omit<ComponentProps<typeof CompatIcon>, 'color' | 'disabled'>,
    Omit<RowLook, 'variant'> {}

/** An icon in the colour of its row's second line. */
export const ListItemIcon = ({
  disabled = false,
  inactive = false,
  iconColor,
  ...iconProps
}: ListItemIconProps) => (
  <CompatIcon color={iconColor ?? getIconColorForProps(useTheme(), { disabled, inactive })} {...iconProps} />
);

/**
 * The size is set on Android alone; on iPhones the icon keeps its own default.
 */
export const LeadingIcon = ({ kind }: { kind: IconKind }) => (
  <ListItemLeadingIcon kind={kind} {...selectAndroidOrIOS({ size: 24 }, {})} />
);
