/*
 * Builds the view model of the weekday selection from a store's days and the first day of the
 * week.
 */
import { useMemo } from 'react';
import type { DayOfWeek } from '@/mesh/schedules/daysOfWeek';
import { useScheduleStore } from '@/ui/stores/storeHooks';
import { RepeatSelectionViewModel } from './RepeatSelectionViewModel';

export interface RepeatStore {
  repeat: readonly DayOfWeek[];
  setRepeat(days: readonly DayOfWeek[]): void;
}

/** The week of what repeats, as the phone's owner counts it. For observers. */
export function useRepeatSelection(repeatStore: RepeatStore): RepeatSelectionViewModel {
  const { firstDayOfWeek } = useScheduleStore();
  const { repeat } = repeatStore;
  // A new model needs another array in repeat: days changed inside the same array would leave the
  // old model in use.
  return useMemo(
    () => new RepeatSelectionViewModel(repeat, (days) => repeatStore.setRepeat(days), firstDayOfWeek),
    [repeat, repeatStore, firstDayOfWeek],
  );
}
