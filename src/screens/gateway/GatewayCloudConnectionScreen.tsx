import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { useGatewayNavigation } from '@/ui/navigation/useRootNavigation';
import { GatewayTitledIllustration } from '@/ui/pictures/GatewayIllustration';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';
import { gatewayPage } from './gatewayPage';

const texts = tk.gateway.not_logged_in;

/** The gateway has a place in the cloud only beside its owner's account. */
export const GatewayCloudConnectionScreen = gatewayPage(
  'GatewayCloudConnectionScreen',
  ({ gateway: { id: gatewayId } }) => {
    const { t } = useTranslation();
    const { navigate } = useGatewayNavigation();
    const next = {
      name: 'RootGatewayConfigScreen',
      params: { screen: 'GatewayConfiguringScreen', params: { gatewayId } },
    } as const;
    return (
      <Screen
        title={t(texts.title)}
        modal={isIOS}
        ScreenFooterComponent={
          <BottomButton
            justifyContent="flex-end"
            testID={testIds.device.gateway.connect}
            onPress={() =>
              navigate('RootCloudScreen', {
                screen: 'CloudInfoScreen',
                params: { onLoginResetState: [next] },
              })
            }
          >
            {t(texts.button)}
          </BottomButton>
        }
      >
        <ScreenScrollView>
          <GatewayTitledIllustration state="disconnected" title={t(texts.info)} />
        </ScreenScrollView>
      </Screen>
    );
  },
);
