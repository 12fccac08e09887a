import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { selectAndroidOrIOS } from '@/design-system';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { Screen } from '@/ui/screen/Screen';
import { ScreenRowList } from '@/ui/screen/ScreenRowList';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { AnimatedChipSelection } from './AnimatedChipSelection';
import { FavoriteRow } from './FavoriteRow';
import { FavoritesTitle } from './FavoritesTitle';
import { type FavoritesFilter, favoriteSections } from './favoriteSections';

/** Chooses what the dashboard shows. Each choice is stored at once. */
export const FavoritesScreen = observer(function FavoritesScreen() {
  const { t } = useTranslation();
  const { goBack } = useRootNavigation();
  const network = useActiveNetwork();
  const [filter, setFilter] = useState<FavoritesFilter>('all');
  const [closed, setClosed] = useState<ReadonlySet<string>>(new Set());
  if (!network) return null;

  const toggle = (key: string) =>
    setClosed(new Set(closed.has(key) ? [...closed].filter((other) => other !== key) : [...closed, key]));
  const sections = favoriteSections(network, filter, t).map((section) => {
    const isOpen = !section.isCollapsible || !closed.has(section.key);
    return { ...section, isOpen, data: isOpen ? section.data : [] };
  });
  return (
    <Screen
      title={t(tk.favorites.title)}
      variant="center-aligned"
      // Nothing is left to cancel: on iPhones "Done" is the one way out.
      backButton={selectAndroidOrIOS('close', 'none')}
      confirm={{
        label: t(tk.favorites.save_button),
        ios: { label: t(tk.common.done) },
        onPress: () => goBack(),
      }}
    >
      <AnimatedChipSelection value={filter} onChange={setFilter} />
      <ScreenRowList
        sections={sections}
        renderTitle={({ key, ...section }) => <FavoritesTitle {...section} onPress={() => toggle(key)} />}
        renderItem={(item) => <FavoriteRow entry={item} />}
        empty={
          <ImagePlaceholder
            image={illustrations.empty.devices}
            title={t(tk.tab.devices_empty_filtered_placeholder_title)}
          />
        }
      />
    </Screen>
  );
});
