import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { NavigationBar } from 'expo-navigation-bar';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import {
  DialogProvider,
  MenuProvider,
  noteTouch,
  type Theme,
  ThemeProvider,
  ToastContextProvider,
} from '@/design-system';
import { KeyboardProvider } from '@/platform/keyboardMotion';
import { SafeAreaProvider } from '@/platform/SafeAreaProvider';

/** Everything that a screen expects above it. */
export const ComposedProviders = observer(function ComposedProviders({
  theme,
  children,
}: PropsWithChildren<{ theme: Theme }>) {
  return (
    <View
      testID="root"
      style={{ flex: 1, backgroundColor: theme.tokens['md.sys.color.background'] }}
      onTouchStartCapture={noteTouch}
    >
      <NavigationBar style={theme.dark ? 'light' : 'dark'} />
      <SafeAreaProvider>
        <ThemeProvider value={theme}>
          <KeyboardProvider statusBarTranslucent navigationBarTranslucent>
            <ActionSheetProvider>
              <ToastContextProvider>
                <DialogProvider>
                  <MenuProvider>{children}</MenuProvider>
                </DialogProvider>
              </ToastContextProvider>
            </ActionSheetProvider>
          </KeyboardProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </View>
  );
});
