/*
 * Edits the settings of a motion sensor: the brightness below which it acts, how long lights stay
 * on, and how sensitive its two detectors are. The sections share one detector, whose ui values
 * they read and set, and the sheet sends them with writeSettings. The advanced section is
 * different, since its modes are switched at once and don't wait for the sheet. Brightness and run
 * time each have a switch that hides their slider when it is off.
 */
import { tk } from '@/core/translation';
import { percentText } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import {
  createTextStyle,
  createViewStyle,
  ListItemChips,
  ListItemSliderInput,
  observerFC,
  SectionCollapsible,
  Switch,
  Typography,
  VStack,
} from '@/design-system';
import type { JungDetectorControls } from '@/devices/families/jung/JungDetectorControls';
import { SliderSettingHeader } from '@/ui/lists/SliderSettingHeader';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useForget } from '@/ui/screen/useForget';
import { DeviceSettingsSheet } from '@/ui/settings/DeviceSettingsSheet';
import { AdvancedOptions } from './AdvancedOptions';
import { brightnessRanges, rangeOf, thresholdFor } from './brightnessRanges';

interface SensorProps {
  /**
   * The sections get the same object, so a value set in one is seen by the others and by the
   * write.
   */
  detector: JungDetectorControls;
}

const sensorName = createTextStyle({ paddingHorizontal: 16, paddingTop: 8 });
const onCard = createViewStyle({ backgroundColor: 'transparent' });
/** Seconds that lights stay on when a run time is switched on. */
const FIRST_RUN_TIME = 60;
const { furniture_sensor: common, jung_sensor: texts } = tk.device_settings;

export const JungSensorSettingsScreen = devicePage(
  'JungSensorSettingsScreen',
  ({ device: { controls: detector } }) => {
    const { t } = useTranslation();
    // Gives the draft's forget to useForget, so that the page's changes can be dropped through the
    // draft rather than value by value here.
    useForget(detector.draft.forget);
    return (
      <DeviceSettingsSheet title={t(common.settings_section_label)} write={() => detector.writeSettings()}>
        <BrightnessThreshold detector={detector} />
        <RunTimeSlider detector={detector} />
        <SensitivitySlider detector={detector} />
        <SectionCollapsible title={t(texts.advanced_section)} style={onCard}>
          <AdvancedOptions detector={detector} />
        </SectionCollapsible>
      </DeviceSettingsSheet>
    );
  },
  'jungMotionSensor',
);

/** How dark it has to be for the sensor to switch lights on, unless it always does. */
const BrightnessThreshold = observerFC<SensorProps>('BrightnessThreshold', ({ detector }) => {
  const { t } = useTranslation();
  // The two setters are taken off the detector and called without it, so they must not depend on
  // being called as its methods.
  const { uiSensorThreshold, uiDaymode, toggleUiDaymode, setUiSensorThreshold } = detector;
  // The switch is on when uiDaymode is false: day mode means that brightness is ignored, so the
  // slider and the chips are hidden.
  const { title, subtitle_active, subtitle_inactive } = common.brightness;
  return (
    <VStack>
      <SliderSettingHeader
        icon="modules/brightness"
        title={t(title)}
        description={t(uiDaymode ? subtitle_inactive : subtitle_active)}
        rightDetail={<Switch value={!uiDaymode} onValueChange={toggleUiDaymode} />}
        onPress={toggleUiDaymode}
      />
      {uiDaymode ? null : (
        <>
          <ListItemSliderInput
            aria-label={t(title)}
            minimumValue={5}
            maximumValue={500}
            step={1}
            unit="Lux"
            value={uiSensorThreshold}
            onValueChange={setUiSensorThreshold}
          />
          <ListItemChips
            selectable={brightnessRanges.map((value) => ({
              value,
              label: t(common.brightness[`range_${value}`]),
            }))}
            selected={rangeOf(uiSensorThreshold)}
            onSelect={(range) => {
              // Choosing the range that is already marked must not move the slider. At 30 lux
              // 'dusk' is marked, and without this check a tap on it would raise the threshold to
              // 50. A tap on 'night' does set 10, and 'daylight' sets 500, the end of the slider.
              if (range !== rangeOf(uiSensorThreshold)) setUiSensorThreshold(thresholdFor(range));
            }}
          />
        </>
      )}
    </VStack>
  );
});

/** How long lights stay on after the last motion, if the sensor switches them off at all. */
const RunTimeSlider = observerFC<SensorProps>('RunTimeSlider', ({ detector }) => {
  const { t } = useTranslation();
  const { uiDelay, setUiDelay } = detector;
  // A delay of 0 stands for no limit, so there is no separate flag. The slider starts at 1 and
  // can't reach that value; only the switch sets it. Switching off loses the earlier time: 300
  // becomes 0, and switching on again gives 60.
  const isLimited = uiDelay > 0;
  // Used three times, as the heading and as the accessible name of both the switch and the slider.
  const title = t(common.runtime.title);
  return (
    <VStack>
      <SliderSettingHeader
        icon="ui/time"
        title={title}
        description={t(isLimited ? texts.run_time_active : texts.run_time_inactive)}
        rightDetail={
          <Switch
            aria-label={title}
            value={isLimited}
            onValueChange={(isOn) => setUiDelay(isOn ? FIRST_RUN_TIME : 0)}
          />
        }
      />
      {isLimited ? (
        <ListItemSliderInput
          aria-label={title}
          minimumValue={1}
          maximumValue={3600}
          step={1}
          unit="s"
          value={uiDelay}
          onValueChange={setUiDelay}
        />
      ) : null}
    </VStack>
  );
});

/** Of the two detectors that people can set. */
const SensitivitySlider = observerFC<SensorProps>('SensitivitySlider', ({ detector }) => {
  const { t } = useTranslation();
  // Sensors are numbered 1 and 2 for people and for setUiSensitivity, while uiSensitivity is an
  // array that starts at 0, hence sensor - 1. The slider moves in steps of 25 from 0 to 100, and
  // percentText is given a fraction: 75 becomes 0.75. The array must hold both entries, since the
  // code reads them without a check.
  const { title, description } = texts.sensitivity;
  return (
    <VStack>
      <SliderSettingHeader title={t(title)} description={t(description)} />
      {([1, 2] as const).map((sensor) => (
        <VStack key={sensor}>
          <Typography variant="bodyMedium" style={sensorName}>
            {`${t(tk.common.sensor)} ${sensor}`}
          </Typography>
          <ListItemSliderInput
            aria-label={`${t(title)} ${sensor}`}
            minimumValue={0}
            maximumValue={100}
            step={25}
            label={percentText(detector.uiSensitivity[sensor - 1]! / 100, t)}
            value={detector.uiSensitivity[sensor - 1]!}
            onValueChange={(percent) => detector.setUiSensitivity(percent, sensor)}
          />
        </VStack>
      ))}
    </VStack>
  );
});
