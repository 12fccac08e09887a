import { vendorUtils } from '@/catalogue/vendorUtils';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, observerFC } from '@/design-system';
import { useIsDeviceUpdateAvailable } from '@/screens/device/frame/useIsDeviceUpdateAvailable';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { SectionCell, SectionChevron, SectionIcon, SettingsSection } from '@/ui/lists/settingsSections';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { OverlayIndicatorIcon } from '@/ui/screen/OverlayIndicatorIcon';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useDeviceSelection } from '@/ui/stores/storeHooks';
import { DeviceConnectionSettingsViewController } from './DeviceConnectionSettingsViewController';
import { usePowerSettingsDescription } from './usePowerSettingsDescription';

/** What is rarely changed of a device, and what there is to know about it. */
export const DeviceSettingsScreen = observerFC('DeviceSettingsScreen', () => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const device = useDeviceSelection();
  const isUpdateAvailable = useIsDeviceUpdateAvailable();
  const powerDescription = usePowerSettingsDescription(device);
  const deviceId = device?.id ?? '';
  const openPowerSettings = useMigrationCheck(() => navigate('DevicePowerSettingsScreen', { deviceId }));
  const openInformation = () => navigate('DeviceInformationScreen', { deviceId });
  const { title, settings_section, information_section, limits } = tk.device_settings.settings;
  return (
    <Screen
      variant="center-aligned"
      title={t(title)}
      modal={isIOS}
      ScreenOverlayContent={<NetworkToastViewController />}
    >
      <ScreenScrollView>
        {device && (device.isPowerManagementSupported || device.isRealDevice) ? (
          <SettingsSection title={t(settings_section)}>
            {device.isPowerManagementSupported ? (
              <SectionCell
                leftDetail={<SectionIcon kind="modules/electricity" />}
                primary={t(tk.power_settings.header)}
                secondary={powerDescription}
                rightDetail={<SectionChevron />}
                onPress={() => openPowerSettings()}
              />
            ) : null}
            {device.isRealDevice ? <DeviceConnectionSettingsViewController device={device} /> : null}
          </SettingsSection>
        ) : null}
        <SettingsSection title={t(information_section)}>
          {vendorUtils.isActuator(device?.type) ? (
            <SectionCell
              leftDetail={<SectionIcon kind="ui/max" />}
              primary={t(limits.title)}
              rightDetail={<SectionChevron />}
              onPress={() => navigate('DeviceLimitsScreen', { deviceId })}
            />
          ) : null}
          <SectionCell
            leftDetail={
              <OverlayIndicatorIcon isIndicatorShown={isUpdateAvailable}>
                <SectionIcon kind="ui/information" />
              </OverlayIndicatorIcon>
            }
            primary={t(tk.network_settings.firmware_section.title)}
            secondary={device?.firmwareVersion ?? undefined}
            rightDetail={
              isUpdateAvailable ? (
                <Button onPress={openInformation}>{t(tk.common.update)}</Button>
              ) : (
                <SectionChevron />
              )
            }
            onPress={openInformation}
          />
        </SettingsSection>
      </ScreenScrollView>
    </Screen>
  );
});
