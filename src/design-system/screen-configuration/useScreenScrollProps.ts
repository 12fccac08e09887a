/*
 * Combines the screen's configuration with the bottom safe-area inset to get the layout props. The
 * shared scroll view props are spread last, so they win where both set the same one.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSharedScrollViewValueChangeProps } from '../animated/sharedScrollViewProps';
import { useScreenConfiguration } from './ScreenConfigurationContext';
import { screenScrollLayout } from './screenScrollLayout';

/** The props of a screen's main scroll view. */
export function useScreenScrollProps(debug = false, flexGrow = true) {
  const { bottom } = useSafeAreaInsets();
  return {
    ...screenScrollLayout(useScreenConfiguration(), bottom, { debug, flexGrow }),
    ...useSharedScrollViewValueChangeProps(),
  };
}
