import { registerRootComponent } from 'expo';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Text, View } from 'react-native';

const state = observable({ text: 'Bare page' });

/** The least that a page can do with React, its browser form and MobX: so much of a start isn't the app's doing. */
const BarePage = observer(() => (
  <View style={{ flex: 1 }}>
    <Text>{state.text}</Text>
  </View>
));

registerRootComponent(BarePage);
