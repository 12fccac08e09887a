import { View, type ViewProps } from 'react-native';
import { CompatIcon, createViewStyle, type IconKind, ProgressIndicator } from '@/design-system';
import { useSymbolColor } from '../color/useSymbolColor';

export interface CircleIconProps extends ViewProps {
  icon: IconKind;
  size?: number;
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
  const symbolColor = useSymbolColor(backgroundColor);
  const color = iconColor ?? symbolColor;
  return (
    <View
      style={[centered, { width: size, height: size, borderRadius: size, backgroundColor }]}
      {...viewProps}
    >
      {loading ? <ProgressIndicator size="small" color={color} /> : <CompatIcon kind={icon} color={color} />}
    </View>
  );
}
