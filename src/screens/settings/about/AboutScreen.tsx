import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { SettingsPage } from '@/ui/settings/SettingsPage';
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
  const rows = pages.map(({ page, title, ...row }) => ({
    title: t(title),
    onPress: () => navigate(page),
    ...row,
  }));
  return (
    <SettingsPage title={t(about_title)} groups={[{ rows, children: <VersionListItemViewController /> }]} />
  );
}
