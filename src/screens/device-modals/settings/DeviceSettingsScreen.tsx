/*
 * Gathers a device's settings and facts into groups of rows and leads on to the pages for power,
 * limits and information. Which rows appear depends on the device: power management, being a real
 * device and being an actuator are checked separately. Rows and groups that don't apply are left
 * as false and filtered out before they reach the page.
 */
import { isActuator } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button } from '@/design-system';
import { useIsDeviceUpdateAvailable } from '@/screens/device/frame/useIsDeviceUpdateAvailable';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { type SettingsGroup, SettingsPage, type SettingsRow } from '@/ui/settings/SettingsPage';
import { DeviceConnectionSettingsViewController } from './DeviceConnectionSettingsViewController';
import { usePowerSettingsDescription } from './usePowerSettingsDescription';

/** What is rarely changed of a device, and what there is to know about it. */
export const DeviceSettingsScreen = devicePage('DeviceSettingsScreen', ({ device }) => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const isUpdateAvailable = useIsDeviceUpdateAvailable();
  // Called for every device, as hooks can't depend on a condition, though its text is used only in
  // the power row below.
  const powerDescription = usePowerSettingsDescription(device);
  const { id: deviceId } = device;
  // Navigation to the power page goes through the migration check, unlike the other two pages,
  // which open directly.
  const openPowerSettings = useMigrationCheck(() => navigate('DevicePowerSettingsScreen', { deviceId }));
  const openInformation = () => navigate('DeviceInformationScreen', { deviceId });
  const { title, settings_section, information_section, limits } = tk.device_settings.settings;

  const settings: SettingsRow[] = device.isPowerManagementSupported
    ? [
        {
          icon: 'modules/electricity',
          title: t(tk.power_settings.header),
          text: powerDescription,
          // The wrapper keeps the arguments of the press from being passed to openPowerSettings.
          onPress: () => openPowerSettings(),
        },
      ]
    : [];
  // The firmware row is there for every device, while the limits row needs an actuator. With an
  // update available, the row and its button both open the information page.
  const information: (SettingsRow | false)[] = [
    isActuator(device.type) && {
      icon: 'ui/max',
      title: t(limits.title),
      onPress: () => navigate('DeviceLimitsScreen', { deviceId }),
    },
    {
      icon: 'ui/information',
      hasNews: isUpdateAvailable,
      title: t(tk.network_settings.firmware_section.title),
      text: device.firmwareVersion ?? undefined,
      detail: isUpdateAvailable ? (
        <Button onPress={openInformation}>{t(tk.common.update)}</Button>
      ) : undefined,
      onPress: openInformation,
    },
  ];
  // The settings group stays if either condition holds. A real device without power management
  // gets an empty list of rows and just the connection cell; one with power management that isn't
  // real gets the row without the cell. If neither holds, the information group stands alone.
  const groups: (SettingsGroup | false)[] = [
    (device.isPowerManagementSupported || device.isRealDevice) && {
      title: t(settings_section),
      rows: settings,
      children: device.isRealDevice ? <DeviceConnectionSettingsViewController device={device} /> : null,
    },
    { title: t(information_section), rows: information.filter((row) => row !== false) },
  ];
  return (
    <SettingsPage
      variant="center-aligned"
      title={t(title)}
      ScreenOverlayContent={<NetworkToastViewController />}
      groups={groups.filter((group) => group !== false)}
    />
  );
});
