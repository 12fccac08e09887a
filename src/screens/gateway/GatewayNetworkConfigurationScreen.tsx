/*
 * Waits for the gateway's connection while the page has focus and then replaces itself with the
 * page that connectedPage picks by the login. If Wi-Fi is an option, a button in the footer leads
 * to the choice of a network instead.
 */
import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useGatewayNavigation } from '@/ui/navigation/useRootNavigation';
import { BottomButton } from '@/ui/screen/BottomButton';
import { useActiveNetwork, useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { connectedPage } from './connectedPage';
import { GatewayProgressView } from './GatewayProgressView';
import { gatewayPage } from './gatewayPage';

const texts = tk.gateway.network_configuration;

/** Waits until somebody has plugged in the network cable. */
export const GatewayNetworkConfigurationScreen = gatewayPage(
  'GatewayNetworkConfigurationScreen',
  ({ gateway: { own, id: gatewayId } }) => {
    const { t } = useTranslation();
    const navigation = useNavigation();
    const { navigate } = useGatewayNavigation();
    const { isLoggedIn } = useCloudStore();
    // One of the two is enough. Without an active network the left side is undefined, and what the
    // gateway knows decides alone.
    const offersWifi = useActiveNetwork()?.settings.isGatewayWifiEnabled || own.knowsWifi;
    // Opening the Wi-Fi page takes the focus away and so ends the waiting; coming back starts it
    // anew. A changed login also subscribes again, so that goOn leads to the right page.
    useFocusEffect(
      useCallback(() => {
        // Replacing takes this page off the stack, so that going back later doesn't end up waiting
        // for the cable again.
        const goOn = () =>
          navigation.dispatch(StackActions.replace(connectedPage(isLoggedIn), { gatewayId }));
        const waiting = own.awaitConnection(goOn);
        return () => waiting.unsubscribe();
      }, [own, gatewayId, isLoggedIn, navigation]),
    );
    return (
      <GatewayProgressView
        title={t(texts.title)}
        info={t(texts.info)}
        state="provisioned"
        ScreenFooterComponent={
          offersWifi && (
            <BottomButton
              justifyContent="center"
              variant="text"
              testID={testIds.device.gateway.wifi.use}
              onPress={() => navigate('GatewayWifiSelectionScreen', { gatewayId })}
            >
              {t(texts.use_wifi)}
            </BottomButton>
          )
        }
      />
    );
  },
);
