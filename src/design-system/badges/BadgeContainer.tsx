/*
 * Lays a badge over an icon in a box of 24 by 24. The badge is positioned absolutely, so it never
 * moves the icon or its neighbours.
 */
import { View, type ViewProps } from 'react-native';
import { createViewStyle } from '../utilities/createStyle';
import { Badge, type BadgeProps } from './Badge';

export interface BadgeContainerProps extends ViewProps, Pick<BadgeProps, 'variant' | 'label'> {}

const iconSize = createViewStyle({ width: 24, height: 24 });
/**
 * The large badge starts at the middle of the icon and may reach 12 + 36 - 24 = 24 beyond its
 * right edge. The row keeps it as wide as its label.
 */
const places = {
  small: createViewStyle({ position: 'absolute', top: 0, right: 0 }),
  large: createViewStyle({ position: 'absolute', left: 12, bottom: 12, width: 36, flexDirection: 'row' }),
};

/** Puts a badge on the corner of an icon. */
export function BadgeContainer({
  variant = 'large',
  label,
  style,
  children,
  ...viewProps
}: BadgeContainerProps) {
  // A dot needs no label, and a count of 0 is still shown.
  const hasBadge = variant === 'small' || (label !== undefined && label !== null);
  return (
    <View style={[iconSize, style]} {...viewProps}>
      {children}
      {hasBadge ? (
        <View style={places[variant]}>
          <Badge variant={variant} label={label} />
        </View>
      ) : null}
    </View>
  );
}
BadgeContainer.displayName = 'BadgeContainer';
