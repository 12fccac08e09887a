/*
 * Shows the active network's settings as one group of rows, with a button below to forget the
 * network. The outer component waits for both the network and its overview, so the inner one can
 * read them without null checks. Presets and power settings open through the admin permission
 * hook, while the name and the rooms navigate directly.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { Network } from '@/network/networks/Network';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { SettingsPage, type SettingsRow } from '@/ui/settings/SettingsPage';
import { useActiveNetwork, useAppStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useForgetNetworkDialog } from './manager/useForgetNetworkDialog';

/**
 * The keys are the values of powerManagementDefault, which the power row uses to look up its text:
 * 'lastState' gives the remember title. A new value needs an entry here, or the row has no key to
 * translate.
 */
const powerSettings = {
  defaultValues: tk.power_settings.default.title,
  lastState: tk.power_settings.remember.title,
  turnOff: tk.power_settings.turn.off.title,
};

/** The settings of the network itself. */
export const NetworkScreen = observer(function NetworkScreen() {
  const network = useActiveNetwork();
  const overview = network?.networkOverview;
  return network && overview ? <NetworkSettings network={network} overview={overview} /> : null;
});

const NetworkSettings = observer(function NetworkSettings({
  network,
  overview,
}: {
  network: Network;
  overview: NetworkOverviewModel;
}) {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  const { appMode } = useAppStore();
  // This hook needs an overview, and hooks can't be called conditionally. That is why the null
  // check sits in a component of its own above.
  const forget = useForgetNetworkDialog(overview);
  const openPresets = useWithAdminPermissionsCallback(() => navigate('PresetsScreen'));
  const openPowerSettings = useWithAdminPermissionsCallback(() => navigate('SettingsPowerManagementScreen'));
  const { item, presets } = tk.settings;
  const { rooms: roomTexts } = tk.setup.title;
  // Exactly 1 room takes the singular text. With 0 or 5 rooms the other text is used, with the
  // count filled in.
  const roomCount = network.groupStore.roomGroups.length;
  // Outside project mode the rooms entry is false, and the filter at the end removes it. The page
  // then has three rows instead of four.
  const rows: (SettingsRow | false)[] = [
    {
      icon: 'ui/edit',
      title: t(tk.network_settings.input.name_label),
      text: network.name,
      testID: testIds.network.networkDetail.edit,
      onPress: () => navigate('NetworkRenamingScreen'),
    },
    appMode === 'project' && {
      icon: 'rooms/defaultroom',
      title: t(item.rooms),
      text: roomCount === 1 ? t(roomTexts.one) : t(roomTexts.other, { roomCount }),
      testID: testIds.settings.roomManager,
      onPress: () => navigate('RoomManagerScreen'),
    },
    {
      icon: 'ui/details',
      title: t(presets.title),
      text: t(presets.description),
      testID: testIds.settings.presets,
      onPress: () => openPresets(),
    },
    {
      icon: 'modules/electricity',
      title: t(item.power_settings),
      text: t(powerSettings[network.settings.powerManagementDefault]),
      testID: testIds.settings.powerSettings.button,
      onPress: () => openPowerSettings(),
    },
  ];
  return (
    <SettingsPage
      title={t(item.network_settings)}
      testID={testIds.network.networkDetail.container}
      variant="center-aligned"
      ScreenFooterComponent={
        <WarningButton testID={testIds.network.networkDetail.forget} onPress={() => forget()}>
          {t(tk.network_settings.forget_button)}
        </WarningButton>
      }
      groups={[{ rows: rows.filter((row) => row !== false) }]}
    />
  );
});
