/*
 * Sets up the navigation of the app and holds its pages back until the network store has loaded.
 * The hooks for links, the back key and the task scheduler get the container's ref before that,
 * while only the loader is drawn. The link that started the app waits for onReady.
 */
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { loadPagesInIdleMoments } from '@/ui/navigation/LatePage';
import { PageLoader } from '@/ui/navigation/PageLoader';
import { pageStack } from '@/ui/navigation/pageStack';
import type { RootRoutes } from '@/ui/navigation/RootRoutes';
import { useBackKey } from '@/ui/navigation/useBackKey';
import { useNavigationTheme } from '@/ui/navigation/useNavigationTheme';
import { useStores } from '@/ui/stores/StoreContext';
import { rootPages } from './rootPages';
import { startRoute } from './startRoute';
import { useIncomingLinks } from './useIncomingLinks';
import { useTaskScheduler } from './useTaskScheduler';

/**
 * Built once, outside the component: a stack made while drawing would be a new type each time and
 * lose its pages.
 */
const RootStack = pageStack(rootPages, 'Root');

/** Every page of the app, from the one that it starts with. */
export const RootScreen = observer(function RootScreen() {
  const { networkStore, env } = useStores();
  const theme = useNavigationTheme();
  const container = useNavigationContainerRef<RootRoutes>();
  const openLaunchLink = useIncomingLinks(container);
  useBackKey(container);
  useTaskScheduler(container);

  // Has to stay below the hooks, and above startRoute, which reads what the store has loaded.
  if (!networkStore.isLoadingAppComplete) return <PageLoader />;
  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={() => {
        // The container must be ready by now: the function clears the start link before it checks
        // for that, so an earlier call would lose the link.
        openLaunchLink();
        loadPagesInIdleMoments();
      }}
    >
      <RootStack firstPage={startRoute(networkStore, env.featureFlags)} />
    </NavigationContainer>
  );
});
