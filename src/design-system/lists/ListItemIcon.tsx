/*
 * Draws a `CompatIcon` in a colour chosen from the row's state, and derives two variants that
 * preset its size or its kind. The remaining props are spread after the computed colour, so a
 * `color` from the caller wins.
 */
import type { ComponentProps } from 'react';
import { CompatIcon } from '../icons/CompatIcon';
import { useDrawnColors } from '../theme/drawnColors';
import type { ColorTokenKey } from '../tokens/TokenTable';
import { withDefaultProps } from '../utilities/withDefaultProps';

export interface ListItemIconProps extends ComponentProps<typeof CompatIcon> {
  /** Leave it out for an icon that marks no choice. */
  selected?: boolean;
  disabled?: boolean;
}

function listItemIconColor(disabled: boolean, selected?: boolean): ColorTokenKey {
  // Being disabled goes first, so an icon that is also selected still looks disabled. Below,
  // undefined and false differ: leaving `selected` out gives `on-surface-variant`, false gives
  // `on-surface`.
  if (disabled) return 'md.custom.color.on-surface.content.disabled';
  if (selected === undefined) return 'md.sys.color.on-surface-variant';
  return selected ? 'md.sys.color.primary' : 'md.sys.color.on-surface';
}

export function ListItemIcon({ selected, disabled = false, ...iconProps }: ListItemIconProps) {
  const tokens = useDrawnColors();
  return <CompatIcon color={tokens[listItemIconColor(disabled, selected)]} {...iconProps} />;
}
ListItemIcon.displayName = 'ListItemIcon';

export const ListItemLeadingIcon = withDefaultProps(ListItemIcon, { size: 18 });
ListItemLeadingIcon.displayName = 'ListItemLeadingIcon';

export const ListItemChevron = withDefaultProps(ListItemIcon, { kind: 'ui/arrowRight' });
ListItemChevron.displayName = 'ListItemChevron';
