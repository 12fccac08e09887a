import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { ColorControlViewController } from '@/ui/controls/ColorControlViewController';
import { presetPage } from '@/ui/navigation/pagesAbout';
import { testIds } from '@/ui/testIds';
import { PresetEditScreen, type PresetSliderProps } from './PresetEditScreen';

const PresetColorSlider = observerFC<PresetSliderProps>('PresetColorSlider', ({ light, disabled }) => (
  <ColorControlViewController
    value={{ h: light.uiPresetHue, s: light.uiPresetSaturation }}
    disabled={disabled}
    onChangeValue={({ h, s }) => light.onSetColor(h, s)}
    onSlidingComplete={({ h, s }) => light.onSetColorFinish(h, s)}
    testID={testIds.preset.control.color}
  />
));

export const PresetColorScreen = presetPage('PresetColorScreen', ({ preset }) => {
  const { t } = useTranslation();
  return (
    <PresetEditScreen
      preset={preset}
      title={t(tk.settings.presets.light_settings.color)}
      Slider={PresetColorSlider}
    />
  );
});
