/*
 * Shows a snackbar while the device has a battery warning that has not been marked as read. Its
 * action writes the read flag through `device.note`, and the observed component then renders
 * nothing.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, observerFC, useDrawnColors } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';

/** Warns of a battery that is nearly empty until it is dismissed, or the device reports again. */
export const BatteryDeviceSnackbar = observerFC<{ device: Device }>('BatteryDeviceSnackbar', ({ device }) => {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  // Both facts are needed: a warning with `isBatteryWarningRead` set stays hidden, although the
  // battery is still low.
  if (!device.hasBatteryWarning || device.flags.isBatteryWarningRead) return null;
  return (
    <SnackBarWrapped
      detailLeft={<CompatIcon kind="ui/batteryAlert" color={tokens['md.sys.color.error']} />}
      label={t(tk.device_settings.battery_powered.warning)}
      action={{ label: t(tk.alert.dismiss), onPress: () => device.note({ isBatteryWarningRead: true }) }}
    />
  );
});
