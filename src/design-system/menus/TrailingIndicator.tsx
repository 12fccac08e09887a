import { View } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';

const dot = createViewStyle({ width: 6, height: 6, borderRadius: 6 });

/** A dot that marks something new. */
export function TrailingIndicator() {
  const { tokens } = useTheme();
  return <View style={[dot, { backgroundColor: tokens['md.sys.color.primary'] }]} />;
}
TrailingIndicator.displayName = 'TrailingIndicator';
