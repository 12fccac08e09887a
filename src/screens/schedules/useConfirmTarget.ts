/*
 * Writes the chosen group or scene into the shared schedule edit, then picks the next screen by
 * asking whether that edit is now valid. A scene is a whole target by itself, while a group also
 * needs an action.
 */
import type { GroupId } from '@/mesh/formats/schedule';
import type { SceneNumber } from '@/mesh/formats/scheduleRegister';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { useScheduleEdit } from './ScheduleEditContext';

/** Takes what a schedule acts on, and goes on to what is still to be chosen. */
export function useConfirmTarget() {
  const { navigate } = useRootScheduleNavigation();
  const scheduleEdit = useScheduleEdit();
  return {
    confirmGroup(id: string) {
      const { action } = scheduleEdit;
      if (action) scheduleEdit.setTarget({ groupId: id as GroupId, action });
      // Read after setTarget, so that the new group already counts. Without an action nothing is
      // stored, and the id travels on as a parameter.
      if (action && scheduleEdit.valid) navigate('ScheduleSummaryScreen');
      else navigate('ScheduleActionSelectionScreen', { groupId: id });
    },
    confirmScene({ sceneNumber }: { sceneNumber: number }) {
      scheduleEdit.setTarget({ sceneNumber: sceneNumber as SceneNumber });
      navigate(scheduleEdit.valid ? 'ScheduleSummaryScreen' : 'ScheduleTimeSelectionScreen');
    },
  };
}
