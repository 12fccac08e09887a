import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  AnimatedBottomContainer,
  Button,
  HStack,
  isAndroid,
  isIOS,
  shrinking,
  useTheme,
} from '@/design-system';
import { WarningTextButton } from '@/ui/buttons/WarningTextButton';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { Screen } from '@/ui/screen/Screen';
import { useAskToDelete } from '@/ui/screen/useAskToDelete';
import { useForget } from '@/ui/screen/useForget';
import { testIds } from '@/ui/testIds';
import { gatewayPage } from '../gatewayPage';
import { GatewayMqttForm } from './GatewayMqttForm';

const texts = tk.gateway.mqtt;
const ids = testIds.device.gateway.mqtt.button;

/** Where the gateway publishes the network, besides the maker's cloud. */
export const GatewayMqttSettingsScreen = gatewayPage('GatewayMqttSettingsScreen', ({ gateway }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { navigate } = useRootNavigation();
  const { mqtt } = gateway.own;
  useForget(mqtt.forgetPassword);
  const save = () => {
    mqtt.saveSettingsTask.runPromise();
    navigate('GatewayMqttLoadingScreen', { deviceId: gateway.id });
  };
  const disabled = !mqtt.isSendable;
  const askToDelete = useAskToDelete({ title: t(texts.delete.title), message: t(texts.delete.text) }, () => {
    mqtt.deleteSettings().catch((error) => gateway.logger.error('could not save the gateway', error));
  });
  return (
    <Screen
      variant="center-aligned"
      title={t(texts.title)}
      backButton="close"
      modal={isIOS}
      confirm={{ label: t(tk.common.save), testID: ids.save, disabled, onPress: save }}
      ScreenFooterComponent={
        <AnimatedBottomContainer>
          <HStack justifyContent="space-between" alignItems="center" margin={spacing(3)}>
            <WarningTextButton
              icon="ui/bin"
              style={shrinking}
              testID={ids.deleteSettings}
              onPress={askToDelete}
            >
              {t(texts.delete_settings)}
            </WarningTextButton>
            {isAndroid ? (
              <Button variant="filled" testID={ids.save} disabled={disabled} onPress={save}>
                {t(tk.common.save)}
              </Button>
            ) : null}
          </HStack>
        </AnimatedBottomContainer>
      }
    >
      <KeyboardAwareScreenScrollView>
        <GatewayMqttForm gateway={gateway} />
      </KeyboardAwareScreenScrollView>
    </Screen>
  );
});
