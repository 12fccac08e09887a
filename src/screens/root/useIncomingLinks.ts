import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { when } from 'mobx';
import { useCallback, useEffect } from 'react';
import { idleService } from '@/core/services/IdleService';
import { linkingService } from '@/core/services/LinkingService';
import { useDialogs, useSetMenu } from '@/design-system';
import type { RootRoutes } from '@/ui/navigation/RootRoutes';
import { whenIdle } from '@/ui/navigation/whenIdle';
import { useLogger } from '@/ui/screen/useLogger';
import { useStores } from '@/ui/stores/StoreContext';
import { cloudLink } from './cloudLink';
import { isFileLink } from './isFileLink';

/** Browsers may find no idle moment for as long as something moves, and somebody waits for the page. */
const SOON = { timeout: 200 };

/** Opens a link on the pages that were drawn last. */
let openLatest = (_url: string): void => {};

/** Opens what a link asks for while the app runs. Answers the function for the link that started the app. */
export function useIncomingLinks(container: NavigationContainerRefWithCurrent<RootRoutes>): () => void {
  const { networkStore, env } = useStores();
  const logger = useLogger('RootScreen');
  const dialogs = useDialogs();
  const setMenu = useSetMenu();

  /** What is open above the pages belongs to the one that the link leaves. */
  const closeOverlays = useCallback(() => {
    dialogs.hideAll();
    setMenu(undefined);
  }, [dialogs, setMenu]);
  const openCloudLink = useCallback(
    (url: string | null) => {
      const params = cloudLink(url, env.cloudBaseUrl);
      if (!params || !container.isReady()) return;
      closeOverlays();
      container.navigate('RootCloudScreen', params, { pop: true });
    },
    [container, closeOverlays, env.cloudBaseUrl],
  );

  useEffect(() => {
    const isImporting = () => {
      const { isAtWork, importStatus: status } = networkStore.imports;
      return isAtWork || (status.type === 'error' && status.reason === 'duplicate');
    };
    let stopWaiting = () => {};
    const openFile = (url: string) => {
      networkStore.setAppStartUrl(url);
      if (!container.isReady()) return;
      closeOverlays();
      container.navigate('LaunchImportLoadingScreen', undefined, { pop: true });
    };
    const open = (url: string) => {
      if (!isFileLink(url)) {
        openCloudLink(url);
      } else if (!isImporting()) {
        stopWaiting();
        if (!idleService.isIdleTimerDisabled) return openFile(url);
        // The network of a device that is being added or updated has to stay open.
        stopWaiting = when(
          () => !idleService.isIdleTimerDisabled,
          () => whenIdle(SOON).then(() => openFile(url)),
        );
      }
    };
    openLatest = open;
    logger.debug('subscribing to linking events');
    const subscription = linkingService.addEventListener(({ url }) => {
      // Queries hold the codes of a login.
      logger.debug('linking event', url?.split(/[?#]/)[0]);
      // Android may be about to draw all pages anew, and then these go away with what they open.
      if (open === openLatest) void whenIdle(SOON).then(() => openLatest(url));
    });
    return () => {
      logger.debug('unsubscribing from linking events');
      stopWaiting();
      subscription.remove();
    };
  }, [container, closeOverlays, openCloudLink, networkStore, logger]);

  return () => {
    const { appStartUrl } = networkStore;
    if (isFileLink(appStartUrl)) return;
    // Android may draw the whole app anew, as after a change of the letters' size.
    networkStore.setAppStartUrl(null);
    openCloudLink(appStartUrl);
  };
}
