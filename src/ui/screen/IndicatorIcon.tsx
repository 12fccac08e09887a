/*
 * Draws a filled circle in the primary colour; its radius equals its full width, more than the
 * half that a circle needs, so it is round at any size.
 */
import { View, type ViewProps } from 'react-native';
import { useDrawnColors } from '@/design-system';

/** A dot that says "there is something". */
export function IndicatorIcon({ size = 8, style, ...viewProps }: ViewProps & { size?: number }) {
  const tokens = useDrawnColors();
  return (
    <View
      style={[
        { width: size, height: size, borderRadius: size, backgroundColor: tokens['md.sys.color.primary'] },
        style,
      ]}
      {...viewProps}
    />
  );
}
