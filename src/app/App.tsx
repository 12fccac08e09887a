import { Text, View } from 'react-native';

export function App() {
  return (
    <View testID="root">
      <Text>Orvanta Linvo Mesh</Text>
    </View>
  );
}
