import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { useGroupStore, useSceneStore } from '@/ui/stores/storeHooks';

export type FoundTarget =
  { type: 'self' } | { type: 'group'; group: Group } | { type: 'scene'; scene: Scene };

/** What a button or sensor acts on. Nothing, too, when that has been deleted: there is something to choose again. */
export function useFoundTarget(target: ModuleTarget | null | undefined): FoundTarget | null {
  const groupStore = useGroupStore();
  const sceneStore = useSceneStore();
  if (target?.type === 'group') {
    const group = groupStore?.findGroupById(target.groupId);
    return group ? { type: 'group', group } : null;
  }
  if (target?.type === 'scene') {
    const scene = sceneStore?.findSceneById(target.sceneId);
    return scene ? { type: 'scene', scene } : null;
  }
  return target ?? null;
}

/** For devices that act on groups alone. */
export function useTargetGroup(target: ModuleTarget | null | undefined): Group | null {
  const found = useFoundTarget(target);
  return found?.type === 'group' ? found.group : null;
}
