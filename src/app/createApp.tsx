import { observer } from 'mobx-react-lite';
import { type ComponentType, lazy, Suspense } from 'react';
import { LogBox } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { computeEnv } from '@/core/environment/computeEnv';
import { defaultEnv } from '@/core/environment/Env';
import { logSettings } from '@/core/logger/Logger';
import { metricsService } from '@/core/metrics/metricsService';
import { nextThemeDark, nextThemeLight, orvantaThemeDark, orvantaThemeLight } from '@/design-system';
import { crashReports } from '@/platform/crashReports';
import { freezeScreens } from '@/platform/freezeScreens';
import { launchScreen } from '@/platform/launchScreen';
import { RootScreen } from '@/screens/root/RootScreen';
import { StoreContext } from '@/ui/stores/StoreContext';
import { ComposedProviders } from './ComposedProviders';
import { developmentPages } from './developmentPages';
import { ErrorBoundary } from './ErrorBoundary';
import { type Stores, stores } from './stores';
import { useAppTheme } from './useAppTheme';

export interface Entry {
  variant: string;
  processesCrashReports: boolean;
}

const RootTestScreen = lazy(async () => {
  const { RootTestScreen } = await import('@/screens/stories/RootTestScreen');
  return { default: RootTestScreen };
});

function contentOf(appStores: Stores) {
  if (appStores.env.featureFlags.showTestScreenOnly) return <RootTestScreen />;
  const { DevelopmentScreen } = developmentPages();
  return DevelopmentScreen ? <DevelopmentScreen stores={appStores} /> : <RootScreen />;
}

/** Prepares the process, builds every store and answers the root component. Each entry calls it once. */
export function createApp({ variant, processesCrashReports }: Entry): ComponentType {
  freezeScreens();
  const env = computeEnv(defaultEnv, {
    variant,
    featureFlags: { includeDisableGroupPublishingToggle: true },
  });
  logSettings.minimumLevel = 'trace';
  logSettings.stackSize = 0;
  const [light, dark] = env.featureFlags.isMireloTheme
    ? [nextThemeLight, nextThemeDark]
    : [orvantaThemeLight, orvantaThemeDark];
  LogBox.ignoreAllLogs();
  crashReports.start(() => processesCrashReports);
  if (env.isPrerelease) {
    metricsService.enableAnalytics().then(metricsService.trackAppStart, () => {});
  }
  const appStores = stores(env);
  const { Catalogue } = developmentPages();
  if (Catalogue) return Catalogue;
  launchScreen.keep();

  const ThemedApp = observer(function ThemedApp() {
    return (
      <ComposedProviders theme={useAppTheme(light, dark)}>
        <ErrorBoundary>
          <Suspense>{contentOf(appStores)}</Suspense>
        </ErrorBoundary>
      </ComposedProviders>
    );
  });

  return observer(function App() {
    // Views don't change their language while they are shown.
    if (!appStores.translationService.t) return null;
    return (
      <GestureHandlerRootView style={{ flex: 1 }}>
        <StoreContext.Provider value={appStores}>
          <ThemedApp />
        </StoreContext.Provider>
      </GestureHandlerRootView>
    );
  });
}
