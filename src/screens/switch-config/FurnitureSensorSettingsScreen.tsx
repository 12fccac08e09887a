import { tk } from '@/core/translation';
import { percentText } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import {
  ListItemChips,
  ListItemSliderInput,
  observerFC,
  type SliderUnit,
  Switch,
  VStack,
} from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { SensorRanges } from '@/devices/families/sensors/furnitureSensorSettings';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { useDeviceAttention } from '@/ui/attention/useDeviceAttention';
import { SliderSetting } from '@/ui/lists/SliderSetting';
import { SliderSettingHeader } from '@/ui/lists/SliderSettingHeader';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useForget } from '@/ui/screen/useForget';
import { DeviceSettingsSheet } from '@/ui/settings/DeviceSettingsSheet';
import { bandOf, brightnessBands } from './brightnessBands';

interface SensorProps {
  device: DeviceOfKind<'furnitureSensor'>;
}

const texts = tk.device_settings.furniture_sensor;

export const FurnitureSensorSettingsScreen = devicePage(
  'FurnitureSensorSettingsScreen',
  ({ device }) => {
    const { t } = useTranslation();
    const isAwake = useDeviceAttention(device);
    useForget(device.controls.updateViewValues);
    if (!isAwake) {
      return (
        <BatteryAwaitAttentionScreenView
          isMember
          showConnectionToast
          deviceType={device.type}
          deviceName={device.nameLabel}
        />
      );
    }
    return (
      <DeviceSettingsSheet
        title={t(texts.settings_section_label)}
        canSave={device.controls.isDirty}
        write={device.controls.writeSettings}
      >
        <BrightnessThreshold device={device} />
        <SliderSetting
          icon="ui/time"
          title={t(texts.runtime.title)}
          description={t(texts.runtime.description)}
          range={SensorRanges.followUpRange}
          unit={unitOfMinutes(device.controls.followUpTime)}
          value={device.controls.followUpTime}
          onValueChange={device.controls.setFollowUpTime}
        />
        <SliderSetting
          icon="devices/genericDimmer"
          title={t(texts.fadeOff.title)}
          description={t(texts.fadeOff.description)}
          range={SensorRanges.offDimmingDelay}
          unit="s"
          value={device.controls.offDimming}
          onValueChange={device.controls.setOffDimming}
        />
        <SliderSetting
          icon="ui/timeForward"
          title={t(texts.onDelay.title)}
          description={t(texts.onDelay.description)}
          range={SensorRanges.switchOnDelayRange}
          unit={unitOfMinutes(device.controls.switchOnDelay)}
          value={device.controls.switchOnDelay}
          onValueChange={device.controls.setSwitchOnDelay}
        />
      </DeviceSettingsSheet>
    );
  },
  'furnitureSensor',
  'batteryFurnitureSensor',
);

const NO_THRESHOLD = 100;
const FIRST_THRESHOLD = 60;

/** How dark it has to be for the sensor to switch lights on, unless it always does. */
const BrightnessThreshold = observerFC<SensorProps>('BrightnessThreshold', ({ device }) => {
  const { t } = useTranslation();
  const { maxBrightness, setMaxBrightness } = device.controls;
  const isLimited = maxBrightness < NO_THRESHOLD;
  const toggle = () => setMaxBrightness(isLimited ? NO_THRESHOLD : FIRST_THRESHOLD);
  const { title, subtitle_active, subtitle_inactive } = texts.brightness;
  const band = bandOf(maxBrightness);
  return (
    <VStack>
      <SliderSettingHeader
        icon="modules/brightness"
        title={t(title)}
        description={t(isLimited ? subtitle_active : subtitle_inactive)}
        rightDetail={<Switch value={isLimited} onValueChange={toggle} />}
        onPress={toggle}
      />
      {isLimited ? (
        <>
          <ListItemSliderInput
            aria-label={t(title)}
            minimumValue={0}
            maximumValue={NO_THRESHOLD - 1}
            step={1}
            label={percentText(maxBrightness / 100, t)}
            value={Math.round(maxBrightness)}
            onValueChange={setMaxBrightness}
          />
          <ListItemChips
            selectable={brightnessBands.map(({ value, label }) => ({ value, label: t(label) }))}
            selected={band.value}
            onSelect={(value) => {
              const chosen = brightnessBands.find((option) => option.value === value);
              if (chosen && chosen !== band) setMaxBrightness(chosen.brightness);
            }}
          />
        </>
      ) : null}
    </VStack>
  );
});

/** Nobody counts in tenths of a minute. */
const unitOfMinutes = (minutes: number): SliderUnit =>
  minutes > 0 && minutes < 1 ? { text: 's', size: 1 / 60 } : { text: 'min', size: 1 };
