import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { GroupScheduleTargetType } from '@/network/schedules/scheduleTarget';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { actionText } from './actionText';
import { ScheduleSummaryListItem } from './ScheduleSummaryListItem';

export function ActionSelectionItem({ target }: { target: GroupScheduleTargetType }) {
  const { t } = useTranslation();
  // One that is open already belongs to the first choice, and would lead away from the summary.
  const { push } = useRootScheduleNavigation();
  return (
    <ScheduleSummaryListItem
      title={t(tk.schedule.action_title)}
      description={t(actionText(target))}
      icon="modules/circledIO"
      onPress={() => push('ScheduleActionSelectionScreen', { groupId: target.groupId })}
      testID={testIds.schedule.creation.summary.action}
    />
  );
}
