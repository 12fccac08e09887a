/*
 * Draws rows of the settings in the manner of each platform. The icon's name leads to a tile
 * colour, and on iPhones an icon with such a colour gets a filled tile, while others, and those on
 * Android, get a plain leading icon. A chevron cell ends the row, and the remaining props go to
 * the section cell.
 */
import type { ComponentProps } from 'react';
import type { customLightColors } from '@/core/colors/customColors';
import {
  Divider,
  glyphMap,
  type IconKind,
  isAndroid,
  isIOS,
  ListItemLeadingIcon,
  TableViewLeadingIcon,
  useTheme,
  withDefaultProps,
} from '@/design-system';
import { useCustomTokens } from '../color/useCustomTokens';
import { SectionCell, SectionChevron } from './settingsSections';

/**
 * Ties the tile colours to the names of the custom palette, so a misspelt token fails to compile.
 */
type CustomToken = keyof typeof customLightColors;

/** On iPhones the main settings have icons on coloured tiles. */
const tileColors: { readonly [icon in IconKind]?: CustomToken } = {
  'devices/meshGateway': 'md.custom.color.pink',
  'ui/details': 'md.custom.color.red',
  'rooms/defaultroom': 'md.custom.color.orange',
  'modules/electricity': 'md.custom.color.yellow',
  'ui/downloadUpdate': 'md.custom.color.lime',
  'ui/add': 'md.custom.color.emerald',
  'ui/configuration': 'md.custom.color.emerald',
  'ui/help': 'md.custom.color.turquoise',
  'ui/information': 'md.custom.color.blue',
  'modules/color': 'md.custom.color.purple',
  'ui/app': 'md.custom.color.orange',
  'ui/cloud': 'md.custom.color.yellow',
  'ui/folder': 'md.custom.color.lime',
};

/**
 * For 'ui/help' it looks for `system-ui-help-filled` among the glyphs and returns 'ui/help-filled'
 * if that is there, else 'ui/help' itself. The cast is needed because the compiler can't tell that
 * a built name is an icon.
 */
const filledForm = (icon: IconKind) =>
  (`system-${icon.replace('/', '-')}-filled` in glyphMap ? `${icon}-filled` : icon) as IconKind;

export interface SettingsListItemProps
  extends Omit<ComponentProps<typeof SectionCell>, 'primary' | 'secondary' | 'leftDetail' | 'rightDetail'> {
  title: string;
  subtitle?: string;
  icon: IconKind;
  /** "filled" takes the icon's filled form, if it has one. */
  iconVariant?: 'default' | 'filled';
}

/** A row that opens a page of the settings. */
export function SettingsListItem({
  title,
  subtitle,
  icon,
  iconVariant = 'default',
  disabled = false,
  ...cellProps
}: SettingsListItemProps) {
  const { tokens } = useTheme();
  const colors = useCustomTokens();
  // Looked up by the plain name, before any filled form is taken, because the table's keys are
  // plain names. It is undefined for icons without an entry.
  const tile = tileColors[icon];
  const kind = iconVariant === 'filled' ? filledForm(icon) : icon;
  return (
    <SectionCell
      primary={title}
      secondary={subtitle}
      disabled={disabled}
      leftDetail={
        isIOS && tile ? (
          <TableViewLeadingIcon
            kind={kind}
            variant="filled"
            backgroundColor={disabled ? tokens['md.custom.color.on-surface.content.disabled'] : colors[tile]}
          />
        ) : (
          <ListItemLeadingIcon kind={kind} disabled={disabled} {...(isAndroid && { size: 24 })} />
        )
      }
      rightDetail={<SectionChevron disabled={disabled} />}
      {...cellProps}
    />
  );
}

/**
 * The same row with filled icons by default.
 */
export const MainSettingsListItem = withDefaultProps(SettingsListItem, { iconVariant: 'filled' });
MainSettingsListItem.displayName = 'MainSettingsListItem';

/** Parts groups of settings. iPhones part them by space. */
export function SettingsListItemDivider() {
  // The hook runs on both platforms, though only Android uses the colour.
  const { tokens } = useTheme();
  return isAndroid ? <Divider style={{ backgroundColor: tokens['md.sys.color.surface-variant'] }} /> : null;
}
