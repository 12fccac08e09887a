import { observerFC } from '@/design-system';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { ListItemCheckbox } from '@/ui/lists/ListItemCheckbox';
import { GroupListItemViewController } from '@/ui/switch-views/GroupListItemViewController';
import { SceneListItemViewController } from '../SceneListItemViewController';
import type { FavoriteEntry } from './favoriteSections';

/** The usual row of a thing, but that a press on it makes it a favourite. Its icon still switches it. */
export const FavoriteRow = observerFC<{ entry: FavoriteEntry }>('FavoriteRow', ({ entry }) => {
  if ('group' in entry) {
    const { group } = entry;
    return <GroupListItemViewController group={group} {...choice(group)} />;
  }
  if ('scene' in entry) {
    const { scene } = entry;
    return <SceneListItemViewController scene={scene} {...choice(scene)} />;
  }
  const { device } = entry;
  return <DeviceListItemViewController device={device} {...choice(device)} />;
});

/** Its caller is an observer. */
function choice(item: { isFavorite: boolean; setFavorite: (isFavorite: boolean) => void }) {
  const toggle = () => item.setFavorite(!item.isFavorite);
  return { onPress: toggle, rightDetail: <ListItemCheckbox value={item.isFavorite} onPress={toggle} /> };
}
