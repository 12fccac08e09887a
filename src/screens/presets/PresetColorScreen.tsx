import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { ColorControlViewController } from '@/ui/controls/ColorControlViewController';
import { presetPage } from '@/ui/navigation/pagesAbout';
import { testIds } from '@/ui/testIds';
import { PresetEditScreen, type PresetSliderProps } from './PresetEditScreen';

const PresetColorSlider = observerFC<PresetSliderProps>('PresetColorSlider', ({ preset, disabled }) => (
  <ColorControlViewController
    value={{ h: preset.uiPresetHue, s: preset.uiPresetSaturation }}
    disabled={disabled}
    onChangeValue={({ h, s }) => preset.onSetColor(h, s)}
    onSlidingComplete={({ h, s }) => preset.onSetColorFinish(h, s)}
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
