/*
 * Leads to the two settings of the app's look, the theme and the device details, and shows the
 * present choice of each beside its title. Nothing is changed here. The values are read from the
 * app store during render, so the observer updates the rows after a choice on one of the other
 * screens.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { SettingsPage } from '@/ui/settings/SettingsPage';
import { useAppStore } from '@/ui/stores/storeHooks';

/** How the app looks. */
export const AppearanceScreen = observer(function AppearanceScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  // An appTheme of null or undefined is shown with the text for 'system'. The flag for details
  // picks between the extended and the usual text.
  const { appTheme, deviceDetailExtended } = useAppStore();
  const { item, theme, appearance } = tk.settings;
  const { title, extended, default: usual } = appearance.device_details;
  return (
    <SettingsPage
      title={t(item.theme)}
      variant="center-aligned"
      groups={[
        {
          rows: [
            {
              icon: 'modules/color',
              title: t(item.theme),
              text: t(theme[appTheme ?? 'system']),
              onPress: () => navigate('ThemeScreen'),
            },
            {
              icon: 'ui/details',
              title: t(title),
              text: t(deviceDetailExtended ? extended : usual),
              onPress: () => navigate('AppearanceDeviceDetailsScreen'),
            },
          ],
        },
      ]}
    />
  );
});
