import debounce from 'lodash/debounce';
import isEqual from 'lodash/isEqual';
import pick from 'lodash/pick';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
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
import { useSave } from '@/ui/screen/useSave';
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
          disabled={!network.link.isConnected}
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
  const { isDebugMode } = useNetworkStore().debug;
  const { includeDisableGroupPublishingToggle } = useEnv().featureFlags;
  useSaveChanges(network);
  const { preset } = tk.advanced_settings.parameter;
  const [usual, small] = [t(preset.default), t(preset.small)];
  const applyPreset = (label: string) => {
    const values = label === small ? legacyNetworkConfig : defaultNetworkConfig;
    network.settings.setDefaultNetworkTransmissionCount(values.networkTransmitCount);
    network.settings.setDefaultNetworkTransmissionInterval(values.networkTransmitInterval);
    network.settings.setDefaultRelayCount(values.relayCount);
    network.settings.setDefaultRelayInterval(values.relayInterval);
  };
  return (
    <SettingsAdvancedConnectionView
      isDebugMode={isDebugMode}
      includeDisableGroupPublishingToggle={includeDisableGroupPublishingToggle}
      shouldAllPublishStatusToGroups={network.settings.shouldAllPublishStatusToGroups}
      setShouldAllPublishStatusToGroups={(isOn) => network.settings.setShouldAllPublishStatusToGroups(isOn)}
      toggleShouldAllPublishStatusToGroups={() => network.settings.toggleShouldAllPublishStatusToGroups()}
      defaultNetworkTransmissionCount={network.settings.defaultNetworkTransmissionCount}
      setDefaultNetworkTransmissionCount={(count) =>
        network.settings.setDefaultNetworkTransmissionCount(count)
      }
      defaultNetworkTransmissionIntervalValue={toMilliseconds(
        network.settings.defaultNetworkTransmissionInterval,
      )}
      onChangeNetworkInterval={(time) =>
        network.settings.setDefaultNetworkTransmissionInterval(toSteps(time))
      }
      defaultRelayCount={network.settings.defaultRelayCount}
      setDefaultRelayCount={(count) => network.settings.setDefaultRelayCount(count)}
      defaultRelayIntervalValue={toMilliseconds(network.settings.defaultRelayInterval)}
      onChangeRelayInterval={(time) => network.settings.setDefaultRelayInterval(toSteps(time))}
      defaultTimeClientTTL={network.settings.defaultTimeClientTTL}
      onChangeTimeClientTTL={(ttl) => network.settings.setDefaultTimeClientTTL(ttl)}
      toggleTimeClientPublish={() => network.settings.toggleTimeClientPublish()}
      chips={[usual, small]}
      onPressPreset={applyPreset}
    />
  );
});

const parametersOf = ({ record }: Network) =>
  pick(
    record,
    'defaultNetworkTransmissionCount',
    'defaultNetworkTransmissionInterval',
    'defaultRelayCount',
    'defaultRelayInterval',
  );

/** Sliders report each value that they pass; the network is saved when they rest. */
function useSaveChanges(network: Network): void {
  const { save } = useSave();
  const latestSave = useRef(save);
  latestSave.current = save;
  useEffect(() => {
    let stored = parametersOf(network);
    const store = debounce(() => {
      const changed = parametersOf(network);
      if (isEqual(changed, stored)) return;
      network.update(stored);
      void latestSave.current(
        () => network.change(changed),
        () => {
          stored = changed;
        },
      );
    }, 500);
    const stop = reaction(() => parametersOf(network), store);
    return () => {
      stop();
      store.flush();
    };
  }, [network]);
}
