/*
 * Draws a network's icon, with a small badge in its corner when a cloud state other than
 * 'local-only' is given. The state goes through badgeOf, which picks the picture and a colour key,
 * and the theme turns that key into a colour.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ColorTokenKey, useTheme } from '@/design-system';
import { LIST_ITEM_DETAIL_CONTAINER_STYLE } from '@/ui/layout/rowLayout';
import { ListItemIcon } from '@/ui/lists/ListItemIcon';
import { SvgCircledArrowDown, SvgCloud } from '@/ui/pictures/badges';

export type NetworkCloudState =
  'local-only' | 'cloud-only' | 'synced' | 'updated-locally' | 'updated-remotely' | 'updated-both';

interface NetworkListItemIconProps extends Partial<ComponentProps<typeof ListItemIcon>> {
  /** Where the network is stored, and where its newest form is. */
  cloudState?: NetworkCloudState;
  /**
   * Background of the badge; should match the surface that the row lies on. Without it the
   * elevation3 surface colour is used.
   */
  overlayIconColor?: string;
}

/**
 * The order of the checks matters: 'cloud-only' has a picture of its own, 'synced' is a cloud in
 * the secondary colour, and whatever remains, such as 'updated-both', is a cloud in the error
 * colour. 'local-only' would end up there too, but its badge isn't drawn.
 */
const badgeOf = (state: NetworkCloudState): [typeof SvgCloud, ColorTokenKey] => {
  if (state === 'cloud-only') return [SvgCircledArrowDown, 'md.sys.color.on-surface'];
  return [SvgCloud, state === 'synced' ? 'md.sys.color.secondary' : 'md.sys.color.error'];
};

/**
 * The remaining props are spread after `inactive`, so a caller can override that.
 */
export function NetworkListItemIcon({
  kind = 'ui/networkDecentral-filled',
  cloudState = 'local-only',
  overlayIconColor,
  ...iconProps
}: NetworkListItemIconProps) {
  const { tokens } = useTheme();
  const [Badge, colorKey] = badgeOf(cloudState);
  return (
    <View style={LIST_ITEM_DETAIL_CONTAINER_STYLE}>
      <View>
        <ListItemIcon kind={kind} inactive {...iconProps} />
        {cloudState === 'local-only' ? null : (
          <Badge
            style={styles.badge}
            highlightColor={tokens[colorKey] as string}
            backgroundColor={overlayIconColor ?? tokens['md.custom.color.surface.elevation3']}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Positioned against the inner View, which wraps the icon closely, and not against the wider
 * detail container.
 */
const styles = StyleSheet.create({ badge: { position: 'absolute', top: 0, left: 0 } });
