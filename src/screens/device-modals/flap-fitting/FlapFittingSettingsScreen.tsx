/*
 * Edits two times of a flap fitting, in seconds, on a sheet that writes them together. The sliders
 * read and set values on device.own, so this component has no state of its own, and their limits
 * come from SettingsRanges. Saving needs both a changed value and a device that is awake.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { SettingsRanges } from '@/devices/families/actuators/FlapFitting';
import { useDeviceAttention } from '@/ui/attention/useDeviceAttention';
import { SliderSetting } from '@/ui/lists/SliderSetting';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useForget } from '@/ui/screen/useForget';
import { DeviceSettingsSheet } from '@/ui/settings/DeviceSettingsSheet';

/** How long the fitting holds its flap. */
export const FlapFittingSettingsScreen = devicePage(
  'FlapFittingSettingsScreen',
  ({ device }) => {
    const { t } = useTranslation();
    // A changed slider isn't enough to save: with isDirty true and isAwake false, canSave is
    // false.
    const isAwake = useDeviceAttention(device);
    // Handed over as a bare function, like writeSettings and the two setters below, so it has to
    // work without being called on its object.
    useForget(device.own.draft.forget);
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
  'flapFitting',
);
