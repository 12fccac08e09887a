import type { ViewStyle } from 'react-native';
import { useSettled } from '../navigation/useSettled';

/** Pages have their buttons in one place: the second tap on the last page must not press those of this one. */
export const useTouchesOfThisPage = (): Pick<ViewStyle, 'pointerEvents'> => ({
  pointerEvents: useSettled(true) ? 'auto' : 'none',
});
