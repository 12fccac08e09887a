import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, VStack } from '@/design-system';
import { BrightnessControl } from '@/ui/controls/BrightnessControl';
import { presetPage } from '@/ui/navigation/pagesAbout';
import { testIds } from '@/ui/testIds';
import { PresetEditScreen, type PresetSliderProps } from './PresetEditScreen';

const PresetBrightnessSlider = observerFC<PresetSliderProps>(
  'PresetBrightnessSlider',
  ({ light, disabled }) => {
    const { t } = useTranslation();
    return (
      <VStack alignItems="center" paddingTop={24}>
        <BrightnessControl
          value={light.uiPresetLightness}
          label={t(tk.device_settings.brightness)}
          disabled={disabled}
          onValueChange={light.onSetLightness}
          onComplete={light.onSetLightnessFinish}
          onPress={light.onToggleLightness}
          testID={testIds.preset.control.brightness}
        />
      </VStack>
    );
  },
);

export const PresetBrightnessScreen = presetPage('PresetBrightnessScreen', ({ preset }) => {
  const { t } = useTranslation();
  return (
    <PresetEditScreen
      preset={preset}
      title={t(tk.settings.presets.light_settings.brightness)}
      Slider={PresetBrightnessSlider}
    />
  );
});
