/*
 * Lets the user pick the action for the group named in the route and stores both in the shared
 * schedule edit. The choice lives in local state while the page is open, and reaches the edit only
 * on confirmation. After that the flow goes on to the summary or to the choice of a time.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import type { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import type { GroupAction } from '@/network/schedules/scheduleTarget';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { useScheduleRootRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { withSelection } from '../selection/withSelection';
import { ActionSelectionViewController } from './ActionSelectionViewController';
import { nextButton } from './nextButton';
import { useScheduleEdit } from './ScheduleEditContext';

/** Chooses what a schedule does with its group. */
export const ScheduleActionSelectionScreen = observer(function ScheduleActionSelectionScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootScheduleNavigation();
  const { groupId } = useScheduleRootRoute<'ScheduleActionSelectionScreen'>().params;
  const group = useGroupStore()?.findGroupById(groupId);
  const scheduleEdit = useScheduleEdit();
  // Starts from the action already in the edit, or from turning on if there is none. Later changes
  // of the edit don't alter this state.
  const [action, setAction] = useState<GroupAction>(scheduleEdit.action ?? { type: SCHEDULE_ACTION.TURN_ON });
  // Comes after the hooks, whose order must stay the same in each render. The group can be absent,
  // for example when there is no group store.
  if (!group) return null;
  const confirm = (chosen: GroupAction) => {
    scheduleEdit.setTarget({ groupId: groupId as GroupId, action: chosen });
    // Read after setTarget, so the new target counts: a valid edit goes to the summary, any other
    // still needs its time.
    navigate(scheduleEdit.valid ? 'ScheduleSummaryScreen' : 'ScheduleTimeSelectionScreen');
  };
  return (
    <Screen
      title={t(tk.schedule.action_title)}
      variant="center-aligned"
      modal={isIOS}
      confirm={withSelection(action, { ...nextButton(t), onPress: confirm })}
    >
      <ScreenScrollView>
        <ActionSelectionViewController action={action} setAction={setAction} selectedGroup={group} />
      </ScreenScrollView>
    </Screen>
  );
});
