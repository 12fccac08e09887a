import debounce from 'lodash/debounce';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { defaultNetworkConfig, legacyNetworkConfig } from '@/catalogue/networkConfig';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import type { Network } from '@/network/networks/Network';
import { SettingsAdvancedConnectionView } from '@/ui/connection-settings/SettingsAdvancedConnectionView';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { BottomButton } from '@/ui/screen/BottomButton';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { Screen } from '@/ui/screen/Screen';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useActiveNetwork, useEnv, useNetworkStore } from '@/ui/stores/storeHooks';

/** How the devices of the network send messages and pass them on. */
export const SettingsAdvancedConnectionScreen = observer(function SettingsAdvancedConnectionScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  const network = useActiveNetwork();
  const tellDevices = useWithAdminPermissionsCallback(() => {
    network?.deviceStore.networkWide.configureAllConnectionParameters();
    navigate('SettingsNetworkParameterProcessScreen');
  });
  if (!network) return <ErrorFatalScreenView />;
  return (
    <Screen
      title={t(tk.advanced_settings.global.parameter_header)}
      modal={isIOS}
      ScreenFooterComponent={
        <BottomButton
          justifyContent="center"
          disabled={!network.isNetworkConnected}
          onPress={() => tellDevices()}
        >
          {t(tk.advanced_settings.parameter.set_all)}
        </BottomButton>
      }
    >
      <KeyboardAwareScreenScrollView>
        <SettingsAdvancedConnectionViewController network={network} />
      </KeyboardAwareScreenScrollView>
    </Screen>
  );
});

const STEP_MS = 10;
const toMilliseconds = (steps: number) => (steps + 1) * STEP_MS;
const toSteps = (milliseconds: number) => Math.max(Math.floor(milliseconds / STEP_MS) - 1, 0);

const SettingsAdvancedConnectionViewController = observer(function SettingsAdvancedConnectionViewController({
  network,
}: {
  network: Network;
}) {
  const { t } = useTranslation();
  const { isDebugMode } = useNetworkStore();
  const { includeDisableGroupPublishingToggle } = useEnv().featureFlags;
  useSaveChanges(network);
  const { preset } = tk.advanced_settings.parameter;
  const [usual, small] = [t(preset.default), t(preset.small)];
  const applyPreset = (label: string) => {
    const values = label === small ? legacyNetworkConfig : defaultNetworkConfig;
    network.setDefaultNetworkTransmissionCount(values.networkTransmitCount);
    network.setDefaultNetworkTransmissionInterval(values.networkTransmitInterval);
    network.setDefaultRelayCount(values.relayCount);
    network.setDefaultRelayInterval(values.relayInterval);
  };
  return (
    <SettingsAdvancedConnectionView
      isDebugMode={isDebugMode}
      includeDisableGroupPublishingToggle={includeDisableGroupPublishingToggle}
      shouldAllPublishStatusToGroups={network.shouldAllPublishStatusToGroups}
      setShouldAllPublishStatusToGroups={(isOn) => network.setShouldAllPublishStatusToGroups(isOn)}
      toggleShouldAllPublishStatusToGroups={() => network.toggleShouldAllPublishStatusToGroups()}
      defaultNetworkTransmissionCount={network.defaultNetworkTransmissionCount}
      setDefaultNetworkTransmissionCount={(count) => network.setDefaultNetworkTransmissionCount(count)}
      defaultNetworkTransmissionIntervalValue={toMilliseconds(network.defaultNetworkTransmissionInterval)}
      onChangeNetworkInterval={(time) => network.setDefaultNetworkTransmissionInterval(toSteps(time))}
      defaultRelayCount={network.defaultRelayCount}
      setDefaultRelayCount={(count) => network.setDefaultRelayCount(count)}
      defaultRelayIntervalValue={toMilliseconds(network.defaultRelayInterval)}
      onChangeRelayInterval={(time) => network.setDefaultRelayInterval(toSteps(time))}
      defaultTimeClientTTL={network.defaultTimeClientTTL}
      onChangeTimeClientTTL={(ttl) => network.setDefaultTimeClientTTL(ttl)}
      toggleTimeClientPublish={() => network.toggleTimeClientPublish()}
      chips={[usual, small]}
      onPressPreset={applyPreset}
    />
  );
});

/** Sliders report each value that they pass; the network is saved when they rest. */
function useSaveChanges(network: Network): void {
  useEffect(() => {
    const save = debounce(() => void network.save(), 500);
    const stop = reaction(
      () => [
        network.defaultNetworkTransmissionCount,
        network.defaultNetworkTransmissionInterval,
        network.defaultRelayCount,
        network.defaultRelayInterval,
      ],
      save,
    );
    return () => {
      stop();
      save.flush();
    };
  }, [network]);
}
