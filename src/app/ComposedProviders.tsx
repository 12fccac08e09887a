import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { NavigationBar } from 'expo-navigation-bar';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import { View } from 'react-native';
import {
  DialogProvider,
  MenuProvider,
  type Theme,
  ThemeProvider,
  ToastContextProvider,
} from '@/design-system';
import { noteNewActivity } from '@/platform/colorScheme';
import { KeyboardProvider } from '@/platform/keyboardMotion';
import { SafeAreaProvider } from '@/platform/SafeAreaProvider';

/** Everything that a screen expects above it. */
export const ComposedProviders = observer(function ComposedProviders({
  theme,
  children,
}: PropsWithChildren<{ theme: Theme }>) {
  useEffect(noteNewActivity, []);
  return (
    <View testID="root" style={{ flex: 1, backgroundColor: theme.tokens['md.sys.color.background'] }}>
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
