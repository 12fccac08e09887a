import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { type IconKind, VStack } from '@/design-system';
import { SettingsRanges } from '@/devices/families/actuators/FlapFitting';
import { useDeviceAttention } from '@/ui/attention/useDeviceAttention';
import { ListItemSliderWithRange } from '@/ui/lists/ListItemSliderWithRange';
import { SliderSettingHeader } from '@/ui/lists/SliderSettingHeader';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { DeviceSettingsSheet } from '@/ui/settings/DeviceSettingsSheet';

/** How long the fitting holds its flap. */
export const FlapFittingSettingsScreen = devicePage(
  'FlapFittingSettingsScreen',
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
        <DurationSlider
          icon="ui/stop"
          title={t(blocking_time.title)}
          description={t(blocking_time.description)}
          range={SettingsRanges.blockingTime}
          seconds={device.own.uiBlockingTime}
          onChange={device.own.setUiBlockingTime}
        />
        <DurationSlider
          icon="devices/plindoOpened"
          title={t(hold_open_time.title)}
          description={t(hold_open_time.description)}
          range={SettingsRanges.holdOpenTime}
          seconds={device.own.uiHoldOpenTime}
          onChange={device.own.setUiHoldOpenTime}
        />
      </DeviceSettingsSheet>
    );
  },
  'flapFitting',
);

interface DurationSliderProps {
  icon: IconKind;
  title: string;
  description: string;
  range: readonly number[];
  seconds: number;
  onChange: (seconds: number) => void;
}

function DurationSlider({ icon, title, description, range, seconds, onChange }: DurationSliderProps) {
  return (
    <VStack>
      <SliderSettingHeader icon={icon} title={title} description={description} />
      <ListItemSliderWithRange
        aria-label={title}
        range={range}
        step={0.1}
        unit="s"
        value={seconds}
        onValueChange={onChange}
      />
    </VStack>
  );
}
