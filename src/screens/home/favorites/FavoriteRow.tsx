import { observerFC } from '@/design-system';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { ListItemCheckbox } from '@/ui/lists/ListItemCheckbox';
import { useToggleFavorite } from '@/ui/screen/useToggleFavorite';
import { GroupListItemViewController } from '@/ui/switch-views/GroupListItemViewController';
import { SceneListItemViewController } from '../SceneListItemViewController';
import type { FavoriteEntry } from './favoriteSections';

/** The usual row of a thing, but that a press on it makes it a favourite. Its icon still switches it. */
export const FavoriteRow = observerFC<{ entry: FavoriteEntry }>('FavoriteRow', ({ entry }) => {
  const item = 'group' in entry ? entry.group : 'scene' in entry ? entry.scene : entry.device;
  const toggle = useToggleFavorite(item);
  const choice = {
    chooses: true,
    onPress: toggle,
    rightDetail: <ListItemCheckbox value={item.isFavorite} onPress={toggle} />,
  };
  if ('group' in entry) return <GroupListItemViewController group={entry.group} {...choice} />;
  if ('scene' in entry) return <SceneListItemViewController scene={entry.scene} {...choice} />;
  return <DeviceListItemViewController device={entry.device} {...choice} />;
});
