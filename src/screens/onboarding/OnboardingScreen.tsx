import { NavigationBar } from 'expo-navigation-bar';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { nextThemeDark, ThemeProvider } from '@/design-system';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { OnboardingViewController } from './OnboardingViewController';

/** Welcomes a new user, always in the dark theme. Once it has gone it doesn't come back. */
export const OnboardingScreen = observer(function OnboardingScreen() {
  const { onboardingUIController } = useNetworkStore();
  useEffect(() => () => onboardingUIController.finish(), [onboardingUIController]);
  return (
    <ThemeProvider value={nextThemeDark}>
      <NavigationBar style="light" />
      <OnboardingViewController />
    </ThemeProvider>
  );
});
