import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ObstacleToast } from '@/ui/feedback/ObstacleToast';
import { ResetAction } from '@/ui/navigation/resetActions';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { BottomButton } from '@/ui/screen/BottomButton';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { connectedPage } from './connectedPage';
import { GatewayProgressView } from './GatewayProgressView';
import { gatewayPage } from './gatewayPage';

const { connection, timeout } = tk.gateway.wifi;

/** Hands the Wi-Fi to the gateway, and waits for it to get there. */
export const GatewayWifiConnectionScreen = gatewayPage(
  'GatewayWifiConnectionScreen',
  ({ gateway: { own, id: gatewayId } }) => {
    const { t } = useTranslation();
    const navigation = useNavigation();
    const cloudStore = useCloudStore();
    const [seemsFailed, setSeemsFailed] = useState(false);
    useEffect(() => {
      // Nobody wants to go back to a password that was right.
      const goOn = () => {
        const params = { screen: connectedPage(cloudStore.isLoggedIn), params: { gatewayId } } as const;
        navigation
          .getParent()
          ?.dispatch(ResetAction('TabGroups', [{ name: 'RootGatewayConfigScreen', params }]));
      };
      const joining = own.joinWifi(goOn, () => setSeemsFailed(true));
      return () => joining.unsubscribe();
    }, [own, gatewayId, cloudStore, navigation]);
    if (!seemsFailed) {
      return (
        <GatewayProgressView title={t(connection.title)} info={t(connection.info)} state="provisioned" />
      );
    }
    return (
      <ScreenErrorView
        // It may be the phone's own fault.
        ScreenOverlayContent={<ObstacleToast />}
        ErrorPlaceholderComponent={
          <ErrorPlaceholder title={t(timeout.title)} subtitle={t(timeout.subtitle)} />
        }
        ScreenFooterComponent={
          <BottomButton
            justifyContent="center"
            testID={testIds.button.retry}
            onPress={() => navigation.goBack()}
          >
            {t(timeout.retry)}
          </BottomButton>
        }
      />
    );
  },
);
