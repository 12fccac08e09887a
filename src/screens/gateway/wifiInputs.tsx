import { type ComponentRef, useRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { TextInput, useTheme, VStack } from '@/design-system';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { useGatewayNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenWithInput } from '@/ui/screen/ScreenWithInput';
import { useForget } from '@/ui/screen/useForget';
import { testIds } from '@/ui/testIds';
import { type GatewayPageProps, gatewayPage } from './gatewayPage';

const { custom, password } = tk.gateway.wifi;
const ids = testIds.device.gateway.wifi;

/** What both pages do in the end. */
function useConnect({ own, id: gatewayId }: GatewayPageProps['gateway']) {
  const { t } = useTranslation();
  const { navigate } = useGatewayNavigation();
  useForget(own.forgetWifi);
  const isComplete = own.gatewaySsid !== '' && own.gatewayPassword !== '';
  const connect = () => {
    if (isComplete) navigate('GatewayWifiConnectionScreen', { gatewayId });
  };
  const confirm = {
    label: t(password.button_connect),
    ios: { label: t(tk.common.next) },
    testID: ids.connect,
    disabled: !isComplete,
    onPress: connect,
  };
  return { connect, confirm };
}

/** Of the Wi-Fi that was chosen. */
export const GatewayWifiPasswordScreen = gatewayPage('GatewayWifiPasswordScreen', ({ gateway }) => {
  const { t } = useTranslation();
  const { connect, confirm } = useConnect(gateway);
  return (
    <ScreenWithInput title={t(password.title)} confirm={confirm}>
      <PasswordInput
        aria-label={t(password.placeholder)}
        placeholder={t(password.placeholder)}
        value={gateway.own.gatewayPassword}
        onChangeText={gateway.own.onSetPassword}
        returnKeyType="go"
        onSubmitEditing={connect}
        testID={ids.password}
      />
    </ScreenWithInput>
  );
});

/** For a Wi-Fi that the phone isn't on. */
export const GatewayWifiCustomScreen = gatewayPage('GatewayWifiCustomScreen', ({ gateway }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { connect, confirm } = useConnect(gateway);
  const { gatewaySsid, gatewayPassword, onSetSsid, onSetPassword } = gateway.own;
  const passwordField = useRef<ComponentRef<typeof NativeTextInput>>(null);
  return (
    <ScreenWithInput title={t(custom.title)} confirm={confirm}>
      <VStack spacing={spacing(2)}>
        <TextInput
          variant="filled"
          autoFocus
          autoComplete="off"
          autoCapitalize="none"
          autoCorrect={false}
          aria-label={t(custom.ssid_placeholder)}
          placeholder={t(custom.ssid_placeholder)}
          value={gatewaySsid}
          onChangeText={onSetSsid}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
          testID={ids.name}
        />
        <PasswordInput
          ref={passwordField}
          autoFocus={false}
          autoComplete="password"
          aria-label={t(password.placeholder)}
          placeholder={t(password.placeholder)}
          value={gatewayPassword}
          onChangeText={onSetPassword}
          returnKeyType="go"
          onSubmitEditing={connect}
          testID={ids.password}
        />
      </VStack>
    </ScreenWithInput>
  );
});
