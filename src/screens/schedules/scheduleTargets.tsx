/*
 * Shows what an edited schedule acts on, as a pressable view of one group or one scene. Each
 * component looks its target up in a store by the id or number it is given, and a press on either
 * leads to the same screen, where another target can be picked.
 */
import { observerFC } from '@/design-system';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupStore, useSceneStore } from '@/ui/stores/storeHooks';
import { TargetGroupView } from '@/ui/switch-views/TargetGroupView';
import { TargetSceneView } from '@/ui/switch-views/TargetSceneView';

/** The group that the edited schedule acts on. */
export const GroupScheduleTarget = observerFC<{ groupId: string }>('GroupScheduleTarget', ({ groupId }) => {
  const { navigate } = useRootScheduleNavigation();
  // Without a store, or when no group has this id, the result is undefined and the component draws
  // nothing.
  const group = useGroupStore()?.findGroupById(groupId);
  return group ? (
    <TargetGroupView group={group} onPress={() => navigate('ScheduleTargetSelectionScreen')} />
  ) : null;
});

/** The scene that the edited schedule recalls. */
export const SceneScheduleTarget = observerFC<{ sceneNumber: number }>(
  'SceneScheduleTarget',
  ({ sceneNumber }) => {
    const { navigate } = useRootScheduleNavigation();
    const scene = useSceneStore()?.findSceneByNumber(sceneNumber);
    return scene ? (
      <TargetSceneView scene={scene} onPress={() => navigate('ScheduleTargetSelectionScreen')} />
    ) : null;
  },
);
