import { customDarkColors } from '@/core/colors/customColors';
import type { KvoSimpleSceneJson } from '@/mesh/formats/sceneRecord';

/** What a new scene starts from, besides its id and its number. */
export const emptyScene: Omit<KvoSimpleSceneJson, 'id' | 'sceneNumber'> = {
  kind: 'scene',
  color: customDarkColors['md.custom.color.gray'],
  icon: 'ui/scene',
  name: '',
  deviceSettings: {},
  isFavorite: false,
  groupId: null,
};
