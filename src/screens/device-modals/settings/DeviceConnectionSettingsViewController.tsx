/*
 * Shows in one settings row whether the phone is connected to a device, with a button to change
 * that. State and actions both come from device.reach, so a press changes nothing here directly
 * and the row follows what reach reports.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { WarningTextButton } from '@/ui/buttons/WarningTextButton';
import { SectionCell, SectionIcon } from '@/ui/lists/settingsSections';

/** Has the phone reach the network through this device, or lets go of it. */
export const DeviceConnectionSettingsViewController = observerFC<{ device: Device }>(
  'DeviceConnectionSettingsVC',
  ({ device }) => {
    const { t } = useTranslation();
    // isConnected picks the icon, the text and which of the two buttons is there. isConnecting
    // disables whichever button is shown, so a second request can't be started from here while one
    // is under way.
    const { isConnected, isConnecting } = device.reach;
    const texts = tk.device_settings.settings.ble;
    return (
      <SectionCell
        enabled={false}
        leftDetail={<SectionIcon kind={isConnected ? 'ui/bluetoothConnected' : 'ui/noBluetooth'} />}
        primary={t(texts.title)}
        secondary={t(isConnected ? texts.connected : texts.not_connected)}
        rightDetail={
          isConnected ? (
            <WarningTextButton disabled={isConnecting} onPress={device.reach.onPressDisconnect}>
              {t(texts.disconnect)}
            </WarningTextButton>
          ) : (
            <Button disabled={isConnecting} onPress={device.reach.onPressConnect}>
              {t(texts.connect)}
            </Button>
          )
        }
      />
    );
  },
);
