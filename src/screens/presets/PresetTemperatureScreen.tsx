import { kelvinLightMax, kelvinLightMin } from '@/catalogue/kelvinLimits';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { TemperatureControlViewController } from '@/ui/controls/TemperatureControlViewController';
import { presetPage } from '@/ui/navigation/pagesAbout';
import { testIds } from '@/ui/testIds';
import { PresetEditScreen, type PresetSliderProps } from './PresetEditScreen';

const PresetTemperatureSlider = observerFC<PresetSliderProps>(
  'PresetTemperatureSlider',
  ({ light, disabled }) => (
    <TemperatureControlViewController
      value={light.uiPresetTemperature}
      minValue={kelvinLightMin}
      maxValue={kelvinLightMax}
      disabled={disabled}
      onChangeValue={light.onSetTemperature}
      onSlidingComplete={light.onSetTemperatureFinish}
      testID={testIds.preset.control.temperature}
    />
  ),
);

export const PresetTemperatureScreen = presetPage('PresetTemperatureScreen', ({ preset }) => {
  const { t } = useTranslation();
  return (
    <PresetEditScreen
      preset={preset}
      title={t(tk.settings.presets.light_settings.temperature)}
      Slider={PresetTemperatureSlider}
    />
  );
});
