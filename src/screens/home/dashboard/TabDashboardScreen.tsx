import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarIconButton } from '@/design-system';
import { ToggleIconButtonViewController } from '@/ui/device-icons/ToggleIconButtonViewController';
import { AppBarContent } from '@/ui/screen/AppBarContent';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { HeaderButtonsTabsViewController } from '../HeaderButtonsTabsViewController';
import { TabScreen } from '../TabScreen';
import { TabDashboardViewController } from './TabDashboardViewController';
import { useEditFavorites } from './useEditFavorites';

/** The home of those who live in it: everything that is switched often, and one button for all lights. */
export const TabDashboard = observer(function TabDashboardScreen() {
  const { t } = useTranslation();
  const network = useActiveNetwork();
  const editFavorites = useEditFavorites();
  const title = network?.nameLabel ?? '';
  const allGroup = network?.groupStore.allGroup;
  return (
    <TabScreen
      title={title}
      variant="extraLarge"
      headerRight={
        <HeaderButtonsTabsViewController>
          <AppBarIconButton
            icon="ui/starEdit"
            aria-label={t(tk.favorites.title)}
            testID={testIds.header.favoritesButton}
            onPress={() => editFavorites()}
          />
        </HeaderButtonsTabsViewController>
      }
      AppBarContent={
        allGroup ? (
          <AppBarContent
            icon={<ToggleIconButtonViewController item={allGroup} icon="ui/home" aria-label={title} />}
            title={title}
          />
        ) : undefined
      }
    >
      <TabDashboardViewController />
    </TabScreen>
  );
});
