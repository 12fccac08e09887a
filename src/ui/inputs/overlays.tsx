/*
 * Lays a half-transparent colour over content, and for editable content adds an icon in the bottom
 * right corner. The layer is drawn after the children, so it covers them, and it lets touches
 * through to them.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { CompatIcon, useRadiusStyle } from '@/design-system';

interface OverlayColorProps extends ViewProps {
  active: boolean;
  color?: string;
}

/** Dims its content. */
export function OverlayColor({
  active,
  color = 'hsla(0, 0%, 0%, 0.3)',
  style,
  children,
  ...viewProps
}: OverlayColorProps) {
  // The layer takes the rounding and overflow of the content's own style, or its square corners
  // would stick out past rounded content.
  const corners = useRadiusStyle(style);
  // Flattening a missing style gives undefined, which could not be taken apart without the
  // fallback.
  const { overflow } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={style} {...viewProps}>
      {children}
      {active ? (
        <View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, corners, { overflow, backgroundColor: color }]}
        />
      ) : null}
    </View>
  );
}

interface OverlayEditIconProps extends Omit<OverlayColorProps, 'color'> {
  /**
   * May replace the icon, size and colour, while its style is merged over the corner placement.
   */
  iconProps?: Partial<ComponentProps<typeof CompatIcon>>;
}

/** Says that a press edits what is below. */
export function OverlayEditIcon({ active, iconProps, children, ...overlayProps }: OverlayEditIconProps) {
  if (!active) return children;
  return (
    <View>
      <OverlayColor active style={styles.clipped} {...overlayProps}>
        {children}
      </OverlayColor>
      <CompatIcon
        kind="ui/edit"
        size={24}
        color="white"
        {...iconProps}
        style={[styles.corner, iconProps?.style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { borderRadius: 4, overflow: 'hidden' },
  corner: { position: 'absolute', right: 8, bottom: 8 },
});
