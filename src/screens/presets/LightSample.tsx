import { View } from 'react-native';
import { createViewStyle, useDrawnColors } from '@/design-system';

const disc = createViewStyle({ width: 24, height: 24, borderRadius: 12, borderWidth: 1 });

/** What a light looks like. White needs the line around it. */
export function LightSample({ color }: { color: string }) {
  const borderColor = useDrawnColors()['md.sys.color.outline-variant'];
  return <View style={[disc, { backgroundColor: color, borderColor }]} />;
}
