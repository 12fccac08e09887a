/*
 * Draws the networks in the sections that the store's list provides, or a placeholder when there
 * are none. Each item becomes a NetworkListItemViewController, which handles the press by itself.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { renderSectionHeader } from '@/ui/screen/renderSectionHeader';
import { ScreenSectionCustomList } from '@/ui/screen/ScreenSectionCustomList';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { NetworkListItemViewController } from './NetworkListItemViewController';

export const NetworkManagerViewController = observer(function NetworkManagerViewController() {
  const { t } = useTranslation();
  // Taken from the store during render, so that the observer notices a changed list. The rows are
  // observers of their own, because a list may call renderItem outside this render, where reads of
  // a network's name wouldn't be tracked here.
  const { sectionData } = useNetworkStore().list;
  return (
    <ScreenSectionCustomList
      sections={sectionData}
      renderSectionHeader={renderSectionHeader}
      renderItem={({ item }) => (
        <NetworkListItemViewController network={item} testID={testIds.network.network(item.name)} />
      )}
      ListEmptyComponent={
        <ImagePlaceholder
          image={illustrations.empty.favorites}
          title={t(tk.network_manager.empty.placeholder)}
        />
      }
    />
  );
});
