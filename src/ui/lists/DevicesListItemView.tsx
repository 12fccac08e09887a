/*
 * Draws a row that names what is acted on, under a header that can be left out. The tile at its
 * start is built from `icon` and `disabled` while the props are taken apart, so a caller's own
 * `IconComponent` replaces it whole. The tile takes its corners from the row layout and its
 * colours from the theme.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  createViewStyle,
  type IconKind,
  ListHeader,
  ListItem as MaterialListItem,
  useTheme,
  VStack,
} from '@/design-system';
import { useListItemBorderRadiusStyle } from '../layout/rowLayout';
import { ListItemIcon } from './ListItemIcon';

interface DevicesListItemViewProps {
  name: string;
  /** As a rule how many devices there are. */
  description?: string;
  /**
   * With neither this nor `IconComponent` the row has no tile.
   */
  icon?: IconKind;
  /**
   * Changes the colours of the default tile alone; the row gets `enabled={false}` either way.
   */
  disabled?: boolean;
  /** Takes the place of the tile. */
  IconComponent?: ReactNode;
  /** "Devices" unless told otherwise; `null` for none. */
  title?: string | null;
}

/** What a sensor, a remote or a page of controls acts on. */
export function DevicesListItemView({
  name,
  description,
  icon,
  disabled,
  IconComponent = icon && <DevicesListItemIcon icon={icon} disabled={disabled} />,
  title,
}: DevicesListItemViewProps) {
  const { t } = useTranslation();
  return (
    <VStack>
      {title === null ? null : <ListHeader>{title ?? t(tk.common.devices)}</ListHeader>}
      <MaterialListItem primary={name} secondary={description} leftDetail={IconComponent} enabled={false} />
    </VStack>
  );
}

const tile = createViewStyle({ width: 64, height: 64, alignItems: 'center', justifyContent: 'center' });

export function DevicesListItemIcon({ icon, disabled = false }: { icon: IconKind; disabled?: boolean }) {
  const { tokens } = useTheme();
  const corners = useListItemBorderRadiusStyle();
  // Area and icon change colour as a pair, so that the icon still stands out from the tile behind
  // it.
  const [area, drawn] = disabled
    ? (['md.sys.color.surface-variant', 'md.sys.color.on-surface-variant'] as const)
    : (['md.sys.color.inverse-surface', 'md.sys.color.inverse-on-surface'] as const);
  return (
    <View style={[tile, corners, { backgroundColor: tokens[area] }]}>
      <ListItemIcon kind={icon} iconColor={tokens[drawn]} />
    </View>
  );
}
