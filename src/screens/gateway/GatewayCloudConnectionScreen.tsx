/*
 * Explains that the gateway needs a login and sends the user to the cloud pages. It hands them the
 * page to continue with, so that the linking goes on for the same gateway afterwards.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useGatewayNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { GatewayStepView } from './GatewayStepView';
import { gatewayPage } from './gatewayPage';

const texts = tk.gateway.not_logged_in;

/** The gateway has a place in the cloud only beside its owner's account. */
export const GatewayCloudConnectionScreen = gatewayPage(
  'GatewayCloudConnectionScreen',
  ({ gateway: { id: gatewayId } }) => {
    const { t } = useTranslation();
    const { navigate } = useGatewayNavigation();
    // Nothing is opened here; the value travels along as onLoginResetState. The outer params pick
    // the page inside the gateway's flow, the inner ones tell it the gateway. "as const" keeps the
    // page names as literal types.
    const next = {
      name: 'RootGatewayConfigScreen',
      params: { screen: 'GatewayConfiguringScreen', params: { gatewayId } },
    } as const;
    return (
      <GatewayStepView
        title={t(texts.title)}
        info={t(texts.info)}
        button={t(texts.button)}
        testID={testIds.device.gateway.connect}
        onPress={() =>
          navigate('RootCloudScreen', { screen: 'CloudInfoScreen', params: { onLoginResetState: [next] } })
        }
      />
    );
  },
);
