import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { type Theme, ThemeProvider } from '@/design-system/theme';
import { KeyboardProvider } from '@/platform/keyboardMotion';
import { SafeAreaProvider } from '@/platform/SafeAreaProvider';

/** Everything that a screen expects above it. */
export const ComposedProviders = observer(function ComposedProviders({
  theme,
  children,
}: PropsWithChildren<{ theme: Theme }>) {
  return (
    <View testID="root" style={{ flex: 1, backgroundColor: theme.tokens['md.sys.color.background'] }}>
      <SafeAreaProvider>
        <ThemeProvider value={theme}>
          <KeyboardProvider statusBarTranslucent navigationBarTranslucent>
            <ActionSheetProvider>
              <View style={{ flex: 1 }}>{children}</View>
            </ActionSheetProvider>
          </KeyboardProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </View>
  );
});
