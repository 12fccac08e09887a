import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, AppBarIconButton } from '@/design-system';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';

/** The buttons at the right of a tab's header. The settings are always the last. */
export const HeaderButtonsTabsViewController = observer(function HeaderButtonsTabsVC({
  children,
}: {
  children?: ReactNode;
}) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  return (
    <AppBarButtonContainer>
      {children}
      <AppBarIconButton
        icon="ui/settings"
        aria-label={t(tk.home.tabs_title.settings)}
        testID={testIds.header.settingsButton}
        onPress={() => navigate('RootSettingsScreen', { screen: 'SettingsScreen' })}
      />
    </AppBarButtonContainer>
  );
});
