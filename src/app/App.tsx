import { Text, View } from 'react-native';

export function App() {
  return (
    <View>
      <Text>Orvanta Linvo Mesh</Text>
    </View>
  );
}
