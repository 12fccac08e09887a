/*
 * Adds a repair notice to the plain on/off page. The notice is handed over as the overlay and
 * decides by itself whether it shows, so the page below needs to know nothing of the
 * configuration.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { DeviceDetailOnOff } from './DeviceDetailOnOff';

/** A socket that the network may have to set up once more. */
export const DeviceDetailJungSocket = ({ device }: { device: Device }) => (
  <DeviceDetailOnOff device={device} overlay={<MissingConfiguration device={device} />} />
);

const MissingConfiguration = observerFC<{ device: Device }>('MissingConfiguration', ({ device }) => {
  const { t } = useTranslation();
  // The method is handed over as a bare function, so it must not rely on being called on
  // device.setup.
  const repair = useMigrationCheck(device.setup.onPressRepairConfiguration);
  // Returns only after the hooks, because needsConfiguration can change between two renders. While
  // the device is being configured the notice stays, but its action is disabled.
  if (!device.setup.needsConfiguration) return null;
  const { title, description } = tk.device_settings.quendra.no_config;
  return (
    <SnackBarWrapped
      label={t(title)}
      loading={device.isConfiguring}
      action={{ label: t(description), disabled: device.isConfiguring, onPress: () => repair() }}
    />
  );
});
