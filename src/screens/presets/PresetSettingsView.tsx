import { kelvinLightMax, kelvinLightMin } from '@/catalogue/kelvinLimits';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { PresetScene } from '@/network/presets/PresetScene';
import { hsvToHex } from '@/ui/color/colorTexts';
import { LeadingIcon } from '@/ui/lists/ListItemIcon';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';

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
    const { lightness, temperature, hue, saturation } = preset.lightPreset;
    const { title, brightness, temperature: temperatureTitle, color } = tk.settings.presets.light_settings;
    const kelvin = Math.round(temperature * (kelvinLightMax - kelvinLightMin)) + kelvinLightMin;
    return (
      <SettingsSection title={t(title)}>
        <SectionCell
          primary={t(brightness)}
          secondary={`${Math.round(lightness * 100)}%`}
          leftDetail={<LeadingIcon kind="modules/brightness" />}
          rightDetail={<SectionChevron />}
          onPress={onPressBrightness}
        />
        <SectionCell
          primary={t(temperatureTitle)}
          secondary={`${kelvin} K`}
          leftDetail={<LeadingIcon kind="modules/temperature" />}
          rightDetail={<SectionChevron />}
          onPress={onPressTemperature}
        />
        <SectionCell
          primary={t(color)}
          secondary={hsvToHex(hue, saturation, 1).toUpperCase()}
          leftDetail={<LeadingIcon kind="modules/color" />}
          rightDetail={<SectionChevron />}
          onPress={onPressColor}
        />
      </SettingsSection>
    );
  },
);
