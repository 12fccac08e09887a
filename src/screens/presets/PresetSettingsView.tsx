import { kelvinLightMax, kelvinLightMin } from '@/catalogue/kelvinLimits';
import { tk } from '@/core/translation';
import { percentText } from '@/core/translation/percent';
import { useTranslation } from '@/core/translation/translations';
import { HStack, observerFC } from '@/design-system';
import type { PresetScene } from '@/network/scenes/Scene';
import { hsvToHex } from '@/ui/color/colorTexts';
import { getTemperatureColor, useTemperatureColors } from '@/ui/controls/temperatureColors';
import { LeadingIcon } from '@/ui/lists/CardListItemIcon';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';
import { LightSample } from './LightSample';

interface PresetSettingsProps {
  preset: PresetScene;
  onPressBrightness: () => void;
  onPressTemperature: () => void;
  onPressColor: () => void;
}

/** The light of a preset. Lamps take of it what they can do. */
export const PresetSettingsView = observerFC<PresetSettingsProps>(
  'PresetSettingsView',
  ({ preset, onPressBrightness, onPressTemperature, onPressColor }) => {
    const { t } = useTranslation();
    const temperatureColors = useTemperatureColors();
    const { lightness, temperature, hue, saturation } = preset.light.lightPreset;
    const texts = tk.settings.presets.light_settings;
    const kelvin = Math.round(temperature * (kelvinLightMax - kelvinLightMin)) + kelvinLightMin;
    const color = hsvToHex(hue, saturation, 1);
    return (
      <SettingsSection title={t(texts.title)}>
        <SectionCell
          primary={t(texts.brightness)}
          secondary={percentText(lightness, t)}
          leftDetail={<LeadingIcon kind="modules/brightness" />}
          rightDetail={<SectionChevron />}
          onPress={onPressBrightness}
        />
        <SectionCell
          primary={t(texts.temperature)}
          secondary={`${kelvin} K`}
          leftDetail={<LeadingIcon kind="modules/temperature" />}
          rightDetail={
            <HStack spacing={8} alignItems="center">
              <LightSample color={getTemperatureColor(temperatureColors, temperature)} />
              <SectionChevron />
            </HStack>
          }
          onPress={onPressTemperature}
        />
        <SectionCell
          primary={t(texts.color)}
          secondary={color.toUpperCase()}
          leftDetail={<LeadingIcon kind="modules/color" />}
          rightDetail={
            <HStack spacing={8} alignItems="center">
              <LightSample color={color} />
              <SectionChevron />
            </HStack>
          }
          onPress={onPressColor}
        />
      </SettingsSection>
    );
  },
);
