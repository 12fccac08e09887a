import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { when } from 'mobx';
import { useEffect } from 'react';
import { idleService } from '@/core/services/IdleService';
import { linkingService } from '@/core/services/LinkingService';
import type { RootRoutes } from '@/ui/navigation/RootRoutes';
import { whenIdle } from '@/ui/navigation/whenIdle';
import { useLogger } from '@/ui/screen/useLogger';
import { useStores } from '@/ui/stores/StoreContext';
import { cloudLink } from './cloudLink';
import { isFileLink } from './isFileLink';

/** Opens what a link asks for while the app runs. Answers the function for the link that started the app. */
export function useIncomingLinks(container: NavigationContainerRefWithCurrent<RootRoutes>): () => void {
  const { networkStore, env } = useStores();
  const logger = useLogger('RootScreen');

  useEffect(() => {
    const isImporting = () => ['loading', 'error'].includes(networkStore.imports.importStatus.type);
    let stopWaiting = () => {};
    const openFile = (url: string) => {
      networkStore.setAppStartUrl(url);
      if (container.isReady()) container.navigate('LaunchImportLoadingScreen', undefined, { pop: true });
    };
    logger.debug('subscribing to linking events');
    const subscription = linkingService.addEventListener(({ url }) => {
      // Queries hold the codes of a login.
      logger.debug('linking event', url?.split(/[?#]/)[0]);
      if (!isFileLink(url)) {
        openCloudLink(container, url, env.cloudBaseUrl);
      } else if (!isImporting()) {
        stopWaiting();
        if (!idleService.isWorkUnderWay) return openFile(url);
        // The network of a device that is being added or updated has to stay open.
        stopWaiting = when(
          () => !idleService.isWorkUnderWay,
          () => whenIdle().then(() => openFile(url)),
        );
      }
    });
    return () => {
      logger.debug('unsubscribing from linking events');
      stopWaiting();
      subscription.remove();
    };
  }, [container, networkStore, env, logger]);

  return () => openCloudLink(container, networkStore.appStartUrl, env.cloudBaseUrl);
}

function openCloudLink(
  container: NavigationContainerRefWithCurrent<RootRoutes>,
  url: string | null,
  cloudBaseUrl: string,
): void {
  const params = cloudLink(url, cloudBaseUrl);
  if (params && container.isReady()) container.navigate('RootCloudScreen', params, { pop: true });
}
