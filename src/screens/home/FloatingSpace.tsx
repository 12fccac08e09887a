import { View } from 'react-native';
import { selectAndroidOrIOS } from '@/design-system';

/** As high as what floats above the tab bar: on Android a button, on both a toast. */
const HEIGHT = selectAndroidOrIOS(144, 72);

/** Ends the content of a tab, so that its last rows can be moved out from below what floats there. */
export const FloatingSpace = () => <View style={{ height: HEIGHT }} />;
