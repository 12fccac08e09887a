/*
 * Resolves a schedule's target to the live group or scene in the stores and draws it without a
 * title.
 */
import { observerFC } from '@/design-system';
import { isGroupScheduleTargetType, type ScheduleTargetType } from '@/network/schedules/scheduleTarget';
import { ControllableGroupView } from '@/ui/lists/ControllableGroupView';
import { ControllableSceneView } from '@/ui/lists/ControllableSceneView';
import { useGroupStore, useSceneStore } from '@/ui/stores/storeHooks';

/** The group or scene of a schedule, to look at. Nothing once that is gone. */
export const ScheduleTargetView = observerFC<{ target: ScheduleTargetType }>(
  'ScheduleTargetView',
  ({ target }) => {
    // Both stores are fetched before the branch although only one is used, because hooks may not
    // be called conditionally.
    const groupStore = useGroupStore();
    const sceneStore = useSceneStore();
    // The check also narrows the type: groupId exists only inside this branch, sceneNumber only
    // after it.
    if (isGroupScheduleTargetType(target)) {
      const group = groupStore?.findGroupById(target.groupId);
      return group ? <ControllableGroupView group={group} title={null} /> : null;
    }
    const scene = sceneStore?.findSceneByNumber(target.sceneNumber);
    return scene ? <ControllableSceneView scene={scene} title={null} /> : null;
  },
);
