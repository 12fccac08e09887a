import { View, type ViewProps } from 'react-native';
import { CompatIcon, createViewStyle, type IconKind, ProgressIndicator, useTheme } from '@/design-system';
import { visibleOn } from '../color/visibleOn';

export interface CircleIconProps extends ViewProps {
  icon: IconKind;
  size?: number;
  /** White, or dark where white is too faint on the tile. */
  iconColor?: string;
  backgroundColor?: string;
  /** Shows a spinner in place of the icon. */
  loading?: boolean;
}

const centered = createViewStyle({ alignItems: 'center', justifyContent: 'center' });

/** An icon on a round tile: a scene, a network, an account. */
export function CircleIcon({
  icon,
  size = 40,
  iconColor,
  backgroundColor,
  loading = false,
  ...viewProps
}: CircleIconProps) {
  const { tokens } = useTheme();
  const white = tokens['md.ref.palette.neutral100'];
  const color =
    iconColor ??
    (backgroundColor ? visibleOn(backgroundColor, [white, tokens['md.ref.palette.neutral10']]) : white);
  return (
    <View
      style={[centered, { width: size, height: size, borderRadius: size, backgroundColor }]}
      {...viewProps}
    >
      {loading ? <ProgressIndicator size="small" color={color} /> : <CompatIcon kind={icon} color={color} />}
    </View>
  );
}
