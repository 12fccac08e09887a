import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useSave } from '@/ui/screen/useSave';
import { SettingsPage } from '@/ui/settings/SettingsPage';
import { useAppStore } from '@/ui/stores/storeHooks';

const { system, light, dark } = tk.settings.theme;
const themes = [
  [null, system],
  ['light', light],
  ['dark', dark],
] as const;

/** Light, dark or as the phone has it. */
export const ThemeScreen = observer(function ThemeScreen() {
  const { t } = useTranslation();
  const { appTheme, onSelectTheme } = useAppStore();
  const { save } = useSave();
  return (
    <SettingsPage
      title={t(tk.settings.item.theme)}
      variant="center-aligned"
      groups={[
        {
          rows: themes.map(([theme, name]) => ({
            title: t(name),
            isSelected: appTheme === theme,
            onPress: () => void save(() => onSelectTheme(theme)),
          })),
        },
      ]}
    />
  );
});
