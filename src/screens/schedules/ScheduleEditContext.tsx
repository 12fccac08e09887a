import { type ComponentType, createContext, useContext, useState } from 'react';
import type { ScheduleEdit } from '@/network/schedules/ScheduleEdit';
import { useRootRoute } from '@/ui/navigation/useRootRoute';
import { useScheduleStore } from '@/ui/stores/storeHooks';

const ScheduleEditContext = createContext<ScheduleEdit | null>(null);

/** What the pages of the flow put together: a new schedule, or changes of the one that the flow was opened for. */
export function useScheduleEdit(): ScheduleEdit {
  const edit = useContext(ScheduleEditContext);
  if (!edit) throw new Error('Only pages of the schedule flow edit a schedule');
  return edit;
}

/** The edit ends with the flow, saved or not. */
export const withScheduleEdit = (Flow: ComponentType) =>
  function ScheduleFlow() {
    const scheduleStore = useScheduleStore();
    const { params } = useRootRoute<'RootScheduleScreen'>();
    const { scheduleId } = { scheduleId: undefined, ...params?.params };
    const [edit] = useState(() => scheduleStore.editSchedule(scheduleId));
    return (
      <ScheduleEditContext value={edit}>
        <Flow />
      </ScheduleEditContext>
    );
  };
