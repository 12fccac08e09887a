import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, MaterialListContainer, MaterialListItem } from '@/design-system';
import type { Network } from '@/network/networks/Network';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import { LeadingIcon } from '@/ui/lists/CardListItemIcon';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { WarningButton } from '@/ui/screen/footerButtons';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useActiveNetwork, useAppStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useForgetNetworkDialog } from './manager/useForgetNetworkDialog';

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
  const forget = useForgetNetworkDialog(overview);
  const openPresets = useWithAdminPermissionsCallback(() => navigate('PresetsScreen'));
  const openPowerSettings = useWithAdminPermissionsCallback(() => navigate('SettingsPowerManagementScreen'));
  const { item, presets } = tk.settings;
  const { rooms } = tk.setup.title;
  const roomCount = network.groupStore.roomGroups.length;
  return (
    <Screen
      title={t(item.network_settings)}
      testID={testIds.network.networkDetail.container}
      variant="center-aligned"
      modal={isIOS}
      ScreenFooterComponent={
        <WarningButton
          testID={testIds.network.networkDetail.forget}
          disabled={!network.uiIsForgetEnabled}
          onPress={() => forget()}
        >
          {t(tk.network_settings.forget_button)}
        </WarningButton>
      }
    >
      <ScreenScrollView>
        <MaterialListContainer>
          <MaterialListItem
            leftDetail={<LeadingIcon kind="ui/edit" />}
            primary={t(tk.network_settings.input.name_label)}
            secondary={network.name}
            onPress={() => {
              network.resetUIName();
              navigate('NetworkRenamingScreen');
            }}
          />
          {appMode === 'project' ? (
            <MaterialListItem
              leftDetail={<LeadingIcon kind="rooms/defaultroom" />}
              primary={t(item.rooms)}
              secondary={roomCount === 1 ? t(rooms.one) : t(rooms.other, { roomCount })}
              testID={testIds.settings.roomManager}
              onPress={() => navigate('RoomManagerScreen')}
            />
          ) : null}
          <MaterialListItem
            leftDetail={<LeadingIcon kind="ui/details" />}
            primary={t(presets.title)}
            secondary={t(presets.description)}
            testID={testIds.settings.presets}
            onPress={() => openPresets()}
          />
          <MaterialListItem
            leftDetail={<LeadingIcon kind="modules/electricity" />}
            primary={t(item.power_settings)}
            secondary={t(powerSettings[network.powerManagementDefault])}
            testID={testIds.settings.powerSettings.button}
            onPress={() => openPowerSettings()}
          />
        </MaterialListContainer>
      </ScreenScrollView>
    </Screen>
  );
});
