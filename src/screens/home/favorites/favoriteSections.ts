import type { Translate } from '@/core/translation/TranslatedText';
import type { Device } from '@/devices/model/Device';
import { tk } from '@/i18n/tk';
import type { Group } from '@/network/groups/Group';
import type { Network } from '@/network/networks/Network';
import type { Scene } from '@/network/scenes/Scene';

export type FavoritesFilter = 'all' | 'groups' | 'scenes' | 'devices';

export type FavoriteEntry = { id: string } & ({ group: Group } | { scene: Scene } | { device: Device });

export interface FavoriteSection {
  key: string;
  title: string;
  isCollapsible: boolean;
  data: FavoriteEntry[];
}

/** What can be a favourite: groups, scenes, and devices room by room. */
export function favoriteSections(
  { groupStore, sceneStore, deviceStore }: Network,
  filter: FavoritesFilter,
  t: Translate,
): FavoriteSection[] {
  const shows = (kind: FavoritesFilter) => filter === 'all' || filter === kind;
  const sections: FavoriteSection[] = [];
  if (shows('groups')) {
    sections.push({
      key: 'groups',
      title: t(tk.favorites.filter.groups),
      isCollapsible: filter === 'all',
      data: groupStore.listData.map((group) => ({ id: group.id, group })),
    });
  }
  if (shows('scenes')) {
    sections.push({
      key: 'scenes',
      title: t(tk.favorites.filter.scenes),
      isCollapsible: filter === 'all',
      data: sceneStore.listSceneData.map((scene) => ({ id: scene.id, scene })),
    });
  }
  if (shows('devices')) {
    // The filter of the list of devices is that list's own.
    const devices = deviceStore.devices.filter(({ canBeFavorited }) => canBeFavorited);
    for (const { title, data } of deviceStore.groupByRoom(devices)) {
      sections.push({
        key: `room ${data[0]!.roomId}`,
        title,
        isCollapsible: true,
        data: data.map((device) => ({ id: device.id, device })),
      });
    }
  }
  return sections;
}
