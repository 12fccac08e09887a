/*
 * Starts linking the gateway when the page gets focus and then draws what own.configState calls
 * for: success, the offer to take over, an error with a retry, or progress. Without a login it
 * gives way to the page that connectedPage(false) names. The buttons for taking over and for
 * retrying go through the same configure function as the start.
 */
import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ObstacleToast } from '@/ui/feedback/ObstacleToast';
import { ResetAction } from '@/ui/navigation/resetActions';
import { illustrations } from '@/ui/pictures/illustrations';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useActiveNetwork, useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { connectedPage } from './connectedPage';
import { GatewayProgressView } from './GatewayProgressView';
import { GatewayStepView } from './GatewayStepView';
import { gatewayPage } from './gatewayPage';
import { linkingFailureText } from './linkingFailureText';

const { configuring, configuration_success: success, not_logged_in, elsewhere } = tk.gateway;
const { configuration_error: failure, error_retry_button } = tk.provisioning;

/** Links the gateway with the cloud. */
export const GatewayConfiguringScreen = gatewayPage('GatewayConfiguringScreen', ({ gateway }) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const network = useActiveNetwork();
  const cloudStore = useCloudStore();
  const { isLoggedIn } = cloudStore;
  const { own, id: gatewayId } = gateway;
  // Does nothing without an active network or a login. The function must keep its identity between
  // renders: the focus effect depends on it, and a new one each time would start the linking again
  // with every render.
  const configure = useCallback(
    (takesOver = false) => {
      if (network && isLoggedIn) own.configure(network, cloudStore, takesOver);
    },
    [own, network, cloudStore, isLoggedIn],
  );
  // Also runs again when a dependency changes while the page is in front. If the network turns up
  // late, configure changes and the linking starts then; if the login ends, the page is replaced.
  useFocusEffect(
    useCallback(() => {
      // The cloud may have ended the session meanwhile.
      if (isLoggedIn) configure();
      else navigation.dispatch(StackActions.replace(connectedPage(false), { gatewayId }));
    }, [configure, isLoggedIn, gatewayId, navigation]),
  );

  const { configState } = own;
  // The button and the way back share showGateway, so that neither returns to the setup. The reset
  // goes to the parent navigator, and without a parent nothing happens.
  if (configState.state === 'done') {
    const showGateway = () =>
      navigation
        .getParent()
        ?.dispatch(ResetAction('TabGroups', [{ name: 'DeviceScreen', params: { deviceId: gatewayId } }]));
    return (
      <ScreenSuccessView
        title={t(success.title)}
        subtitle={t(success.info)}
        illustration={illustrations.gateway.online}
        onPressSuccess={showGateway}
        onBack={showGateway}
      />
    );
  }
  // Only a press on this button passes true for takesOver. The automatic start and the retry after
  // an error leave it false, so a takeover is never begun without being asked for.
  if (configState.state === 'elsewhere') {
    return (
      <GatewayStepView
        title={t(not_logged_in.title)}
        info={t(elsewhere)}
        button={t(not_logged_in.button)}
        testID={testIds.device.gateway.connect}
        onPress={() => configure(true)}
      />
    );
  }
  // The retry is wrapped in a function of its own. Given to onPress directly, configure could take
  // the press event for takesOver, and an object counts as true.
  if (configState.state === 'error') {
    return (
      <ScreenErrorView
        // It may be the phone's own fault.
        ScreenOverlayContent={<ObstacleToast />}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder title={t(failure.title)} subtitle={t(linkingFailureText(configState.error))} />
        }
        ScreenFooterComponent={
          <WarningButton onPress={() => configure()}>{t(error_retry_button)}</WarningButton>
        }
      />
    );
  }
  // Covers every state not handled above, so also the time before the linking has begun.
  return <GatewayProgressView title={t(configuring.title)} info={t(configuring.info)} state="disconnected" />;
});
