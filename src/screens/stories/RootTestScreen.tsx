import {
  createNavigationContainerRef,
  DarkTheme,
  NavigationContainer,
  NavigationIndependentTree,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { nextThemeDark } from '@/design-system';
import { launchScreen } from '@/platform/launchScreen';
import { useBackKey } from '@/ui/navigation/useBackKey';
import { TestScreen } from './TestScreen';

const container = createNavigationContainerRef();
const { tokens } = nextThemeDark;

const theme = {
  ...DarkTheme,
  colors: {
    ...DarkTheme.colors,
    primary: tokens['md.sys.color.primary'],
    border: tokens['md.sys.color.outline'],
    text: tokens['md.sys.color.on-surface'],
    background: 'transparent',
  },
};

/** The stories in place of the app. */
export function RootTestScreen() {
  useBackKey(container);
  useEffect(() => launchScreen.end(), []);
  return (
    <NavigationIndependentTree>
      <NavigationContainer ref={container} theme={theme} documentTitle={{ enabled: false }}>
        <TestScreen />
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
