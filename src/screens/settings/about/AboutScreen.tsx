import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { SettingsListItem } from '@/ui/lists/SettingsListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { testIds } from '@/ui/testIds';
import { VersionListItemViewController } from './VersionListItemViewController';

const { item, about_title } = tk.settings;
const { privacy, terms, changelog } = testIds.settings;

const pages = [
  { page: 'AboutPrivacyScreen', title: item.privacy, icon: 'ui/shield', testID: privacy.button },
  { page: 'AboutLegalScreen', title: item.terms, icon: 'ui/document', testID: terms.button },
  { page: 'ChangelogScreen', title: item.whats_new, icon: 'ui/new', testID: changelog.button },
] as const;

export function AboutScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  return (
    <Screen title={t(about_title)} modal={isIOS}>
      <ScreenScrollView>
        <SettingsSection>
          {pages.map(({ page, title, icon, testID }) => (
            <SettingsListItem
              key={page}
              title={t(title)}
              icon={icon}
              testID={testID}
              onPress={() => navigate(page)}
            />
          ))}
          <VersionListItemViewController />
        </SettingsSection>
      </ScreenScrollView>
    </Screen>
  );
}
