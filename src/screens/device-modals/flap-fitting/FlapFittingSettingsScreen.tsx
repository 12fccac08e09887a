import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { SettingsRanges } from '@/devices/families/actuators/FlapFitting';
import { type DeviceOfKind, isOfKind } from '@/devices/families/DeviceOfKind';
import { useDeviceAttention } from '@/ui/attention/useDeviceAttention';
import { SliderSetting } from '@/ui/lists/SliderSetting';
import { DeviceSettingsSheet } from '@/ui/settings/DeviceSettingsSheet';
import { useDeviceSelection } from '@/ui/stores/storeHooks';

export const FlapFittingSettingsScreen = observerFC('FlapFittingSettingsScreen', () => {
  const device = useDeviceSelection();
  return device && isOfKind(device, 'flapFitting') ? <FlapFittingSettings device={device} /> : null;
});

/** How long the fitting holds its flap. */
const FlapFittingSettings = observerFC<{ device: DeviceOfKind<'flapFitting'> }>(
  'FlapFittingSettings',
  ({ device }) => {
    const { t } = useTranslation();
    const isAwake = useDeviceAttention(device);
    const { title, blocking_time, hold_open_time } = tk.device_settings.flap_fitting.settings;
    return (
      <DeviceSettingsSheet
        title={t(title)}
        canSave={device.own.isDirty && isAwake}
        write={device.own.writeSettings}
      >
        <SliderSetting
          icon="ui/stop"
          title={t(blocking_time.title)}
          description={t(blocking_time.description)}
          range={SettingsRanges.blockingTime}
          unit="s"
          value={device.own.uiBlockingTime}
          onValueChange={device.own.setUiBlockingTime}
        />
        <SliderSetting
          icon="devices/plindoOpened"
          title={t(hold_open_time.title)}
          description={t(hold_open_time.description)}
          range={SettingsRanges.holdOpenTime}
          unit="s"
          value={device.own.uiHoldOpenTime}
          onValueChange={device.own.setUiHoldOpenTime}
        />
      </DeviceSettingsSheet>
    );
  },
);
