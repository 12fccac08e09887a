import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, InfoBox } from '@/design-system';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { PowerManagementListItem } from '@/ui/lists/PowerManagementListItem';
import { SectionCell, SettingsSection } from '@/ui/lists/settingsSections';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { BottomButton } from '@/ui/screen/BottomButton';
import { useAlertUpdatePowerSettings } from '@/ui/screen/useAlertUpdatePowerSettings';
import { useSave } from '@/ui/screen/useSave';
import { useTouchesOfThisPage } from '@/ui/screen/useTouchesOfThisPage';
import { SettingsPage } from '@/ui/settings/SettingsPage';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

const texts = tk.power_settings;
const options = [
  ['turnOff', texts.turn.off],
  ['lastState', texts.remember],
] as const;
const box = createViewStyle({ marginTop: 16, marginHorizontal: 16 });
const roomy = createViewStyle({ paddingVertical: 8 });

/** What lights do after a power outage, unless they have a setting of their own. */
export const SettingsPowerManagementScreen = observer(function SettingsPowerManagementScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  const network = useActiveNetwork();
  const askWhen = useAlertUpdatePowerSettings();
  const { save } = useSave();

  const tellDevices = () => {
    if (!network) return;
    network.deviceStore.networkWide.configureAllPowerSettings();
    navigate('SettingsPowerManagementProcessScreen');
  };
  const choose = (setting: PowerManagementDefault) => {
    if (!network) return;
    void save(
      () => network.settings.setPowerManagementDefault(setting),
      () => askWhen({ ok: tellDevices, cancel: network.deviceStore.networkWide.updateAllPowerSettings }),
    );
  };
  return (
    <SettingsPage
      title={t(texts.header)}
      testID={testIds.settings.powerSettings.container}
      ScreenOverlayContent={<NetworkToastViewController />}
      ScreenFooterComponent={
        <BottomButton justifyContent="center" disabled={!network?.link.isConnected} onPress={tellDevices}>
          {t(tk.advanced_settings.parameter.set_all)}
        </BottomButton>
      }
    >
      <InfoBox title={t(texts.info.title)} description={t(texts.info.description)} style={box} />
      <View style={useTouchesOfThisPage()}>
        <SettingsSection>
          {options.map(([setting, { title, description }]) => (
            <PowerManagementListItem
              key={setting}
              title={t(title)}
              subtitle={t(description)}
              isSelected={(network?.settings.powerManagementDefault ?? 'lastState') === setting}
              disabled={!network?.link.isConnected}
              onPress={() => choose(setting)}
            />
          ))}
          <SectionCell
            enabled={false}
            primary={t(texts.default.description.title)}
            secondary={t(texts.default.description.description)}
            secondaryProps={{ numberOfLines: 5 }}
            style={roomy}
            testID={testIds.settings.powerSettings.remember}
          />
        </SettingsSection>
      </View>
    </SettingsPage>
  );
});
