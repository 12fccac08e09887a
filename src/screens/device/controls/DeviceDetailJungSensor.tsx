/*
 * Draws the page of a presence detector, with a row to its advanced settings and, when connected,
 * a button that clears its target. Clearing goes through the module: null is chosen, the
 * configuration is started, and the module is then handed on to be followed. Both the permission
 * and the migration wrapper lie around these steps.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { WarningTextButton } from '@/ui/buttons/WarningTextButton';
import { SettingsListItem } from '@/ui/lists/SettingsListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { useFollowConfiguration } from '../../switch-config/useFollowConfiguration';
import { SensorDetail } from './SensorDetail';

/** A presence detector, which has settings of its own. */
export const DeviceDetailJungSensor = observerFC<{ device: DeviceOfKind<'jungMotionSensor'> }>(
  'DeviceDetailJungSensor',
  ({ device }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    return (
      <SensorDetail kind="jungSensor" device={device} whenConnected={<ResetButton device={device} />}>
        <SettingsSection title={t(tk.device_settings.settings.settings_section)}>
          <SettingsListItem
            icon="ui/levels"
            title={t(tk.advanced_device_settings.header)}
            onPress={() => navigate('JungSensorSettingsScreen', { deviceId: device.id })}
          />
        </SettingsSection>
      </SensorDetail>
    );
  },
);

/** Has the detector act on nothing again. */
const ResetButton = observerFC<{ device: DeviceOfKind<'jungMotionSensor'> }>('ResetButton', ({ device }) => {
  const { t } = useTranslation();
  const follow = useFollowConfiguration();
  const isConnected = useIsNetworkConnected() ?? false;
  // The permission wrapper is the outer one, so a press meets it before the migration check.
  const reset = useWithAdminPermissionsCallback(
    useMigrationCheck(() => {
      // The module is read when the reset runs, not at render, and nothing happens if there is
      // none. The choice of null has to come before the start, because onPressStartConfiguration
      // takes no argument and can only go by what the module holds at that moment.
      const { module } = device.controls;
      if (!module) return;
      module.choose(null);
      module.onPressStartConfiguration();
      follow(module);
    }),
  );
  return (
    <WarningTextButton disabled={!isConnected} onPress={() => reset()}>
      {t(tk.device.furnitureSwitch.reset)}
    </WarningTextButton>
  );
});
