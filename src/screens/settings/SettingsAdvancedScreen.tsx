import { observer } from 'mobx-react-lite';
import { resetApp } from '@/cloud/resetApp';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, IconButton } from '@/design-system';
import { BleAdapterState } from '@/link/phone/BleAdapterState';
import { hasFirmware } from '@/mesh/nodes/firmwareNeeds';
import type { Network } from '@/network/networks/Network';
import { AsyncButton } from '@/ui/buttons/AsyncButton';
import { useOperation } from '@/ui/buttons/useOperation';
import { ResetActionOnboarding } from '@/ui/navigation/resetActions';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useAlert } from '@/ui/screen/useAlert';
import { useSave } from '@/ui/screen/useSave';
import { type SettingsGroup, SettingsPage } from '@/ui/settings/SettingsPage';
import { useActiveNetwork, useBleAdapterStore, useCloudStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

const { global: all, gateway, reset, ota, expert, provisioner, update_devices_header } = tk.advanced_settings;

const box = createViewStyle({ margin: 16 });

/** For professionals: what can make a network fail, and what helps when it does. */
export const SettingsAdvancedScreen = observer(function SettingsAdvancedScreen() {
  const network = useActiveNetwork();
  return network ? <ExpertSettings network={network} /> : null;
});

const ExpertSettings = observer(function ExpertSettings({ network }: { network: Network }) {
  const { t } = useTranslation();
  const { navigate, dispatch } = useRootSettingsNavigation();
  const alert = useAlert();
  const networkStore = useNetworkStore();
  const cloudStore = useCloudStore();
  const { adapterState } = useBleAdapterStore();
  const { isAdvancedMode, isDebugMode } = networkStore.debug;
  const gatewayWifi = useOperation(() => network.settings.toggleIsGatewayWifiEnabled());
  const { isSaving, save } = useSave();

  const askToChangeAddress = () =>
    alert({
      title: t(provisioner.alert.title),
      message: t(provisioner.alert.description),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        {
          text: t(provisioner.alert.change),
          style: 'destructive',
          onPress: () => void save(() => network.numbers.changeProvisionerAddress()),
        },
      ],
      options: { cancelable: true },
    });
  const askToReset = () => {
    const { title, description } = tk.network_manager.reset.alert;
    alert({
      title: t(title),
      message: t(description),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        {
          text: t(tk.common.reset),
          style: 'destructive',
          onPress: () => resetApp(networkStore, cloudStore).then(() => dispatch(ResetActionOnboarding())),
        },
      ],
    });
  };

  const expertGroups: SettingsGroup[] = [
    {
      title: t(all.parameter_header),
      rows: [
        {
          icon: 'ui/levels',
          title: t(all.network_paramerters.header),
          text: t(all.network_paramerters.description),
          onPress: () => navigate('SettingsAdvancedConnectionScreen'),
        },
      ],
    },
    {
      title: t(gateway.title),
      rows: [
        {
          icon: 'ui/connectionWifiStrong',
          title: t(gateway.wifi.title),
          text: t(gateway.wifi.subtitle),
          isOn: network.settings.isGatewayWifiEnabled,
          disabled: gatewayWifi.isRunning,
          testID: testIds.settings.expert.gatewayWifi,
          onPress: gatewayWifi.run,
        },
      ],
    },
  ];
  const resetGroup: SettingsGroup = {
    title: t(reset.header),
    rows: [
      {
        icon: 'ui/reset',
        title: t(reset.title),
        text: t(reset.description),
        onPress: () => navigate('SettingsResetScreen'),
      },
      ...(hasFirmware()
        ? [
            {
              icon: 'ui/installUpdate' as const,
              title: t(ota.item.title),
              text: t(ota.item.description),
              onPress: () => navigate('SettingsOtaScreen'),
            },
          ]
        : []),
    ],
  };
  const updateGroup: SettingsGroup = {
    title: t(update_devices_header),
    rows: [
      {
        icon: 'ui/update',
        title: t(update_devices_header),
        text: t(tk.network_settings.manual.update_title),
        disabled: adapterState !== BleAdapterState.poweredOn,
        onPress: () => navigate('RootOTAScreen'),
      },
    ],
  };
  const deviceGroups: SettingsGroup[] = [
    ...(hasFirmware() ? [updateGroup] : []),
    {
      title: t(provisioner.title),
      rows: [
        {
          title: t(provisioner.address),
          text: network.numbers.provisionerMeshAddress.asString,
          detail: (
            <IconButton
              icon="ui/reset"
              aria-label={t(provisioner.alert.change)}
              disabled={isSaving}
              onPress={askToChangeAddress}
            />
          ),
        },
      ],
    },
  ];
  return (
    <SettingsPage
      title={t(tk.settings.item.expert)}
      testID={testIds.settings.expert.container}
      ScreenFooterComponent={
        <WarningButton onPress={askToReset}>{t(tk.network_manager.reset.button_label)}</WarningButton>
      }
      groups={[
        {
          rows: [
            {
              title: t(expert.activate),
              isOn: isAdvancedMode,
              onPress: () => networkStore.debug.onToggleAdvancedMode(),
            },
          ],
        },
        ...(isAdvancedMode ? expertGroups : []),
        resetGroup,
        ...(isAdvancedMode ? deviceGroups : []),
      ]}
      end={
        isDebugMode ? (
          <AsyncButton variant="filled" onPress={network.saveNetworkToPublicDisk} style={box}>
            Export to download folder
          </AsyncButton>
        ) : null
      }
    />
  );
});
