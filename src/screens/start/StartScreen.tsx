import { Text, View } from 'react-native';
import { useTheme } from '@/design-system/theme';

/** The first page. */
export function StartScreen() {
  const { tokens } = useTheme();
  return (
    <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center' }}>
      <Text style={{ color: tokens['md.sys.color.on-background'], fontSize: 24 }}>Orvanta Linvo Mesh</Text>
    </View>
  );
}
