/*
 * Picks the picture for a type of device in two stages. Lights get an icon by their category,
 * unless the caller turns that off; everything else gets the glyph of its type, which an open lock
 * swaps for another. EnOcean switches that are not taught in carry a badge on top of the glyph.
 */
import type { ComponentProps, ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCategory, getIconForType, isEnoceanSwitchType, isPushlockType } from '@/catalogue/deviceTypes';
import type { DeviceCategory } from '@/catalogue/VendorEntry';
import { CompatIcon, useDrawnColors } from '@/design-system';
import { SvgConfiguration } from '../pictures/badges';
import { LightIconColor, LightIconMono, type LightIconProps, LightIconTunable } from './lightIcons';

export interface DeviceTypeIconProps extends Omit<ComponentProps<typeof CompatIcon>, 'kind'> {
  deviceType?: string | null;
  size?: number;
  /** The device is off. */
  inactive?: boolean;
  /** Draws lights as a spot of their light. */
  useLightIcons?: boolean;
  /** Whether an EnOcean switch is taught in. */
  isConfigured?: boolean;
}

/**
 * A category without an entry falls through to the glyph of its type.
 */
const lightIcons: { readonly [category in DeviceCategory]?: ComponentType<LightIconProps> } = {
  lightness: LightIconMono,
  lightCtl: LightIconTunable,
  lightHsl: LightIconColor,
};

const openLocks = new Map<string, string>([
  ['devices/lock', 'devices/lockOpen'],
  ['devices/lockTime', 'devices/lockTimeOpen'],
]);

/** What stands for a type of device, wherever one is listed. */
export function DeviceTypeIcon({
  deviceType,
  size = 24,
  color,
  inactive = false,
  useLightIcons = true,
  isConfigured = true,
  ...iconProps
}: DeviceTypeIconProps) {
  // The hook has to stay before the early returns, or the order of hooks would change once a
  // device type arrives.
  const tokens = useDrawnColors();
  if (!deviceType) return null;
  const LightIcon = useLightIcons ? lightIcons[getCategory(deviceType)] : undefined;
  // Light icons take only size and state, so color and the remaining icon props have no effect on
  // them.
  if (LightIcon) return <LightIcon size={size} inactive={inactive} />;

  const glyph = getIconForType(deviceType);
  // A lock that is not inactive counts as open, and that is also the default. Lock glyphs missing
  // from openLocks are drawn unchanged.
  const isOpenLock = isPushlockType(deviceType) && !inactive;
  const icon = (
    <CompatIcon
      kind={(isOpenLock && openLocks.get(glyph)) || glyph}
      size={size}
      color={color ?? tokens['md.sys.color.on-surface-variant']}
      {...iconProps}
    />
  );
  // An undefined isConfigured has become true through its default, so callers can leave it out for
  // devices that need no teaching in.
  if (!isEnoceanSwitchType(deviceType)) return icon;
  return (
    <View collapsable={false}>
      {icon}
      {isConfigured ? null : (
        <SvgConfiguration
          highlightColor={tokens['md.sys.color.error']}
          backgroundColor={tokens['md.custom.color.surface.elevation3']}
          style={styles.badge}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { position: 'absolute', top: 11, left: 11 } });
