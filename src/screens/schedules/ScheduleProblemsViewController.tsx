import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListHeader, observerFC, useDrawnColors, VStack } from '@/design-system';
import type { ScheduleProcess } from '@/network/schedules/ScheduleProcess';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { ListItem } from '@/ui/lists/ListItem';
import { scheduleProblems } from './scheduleProblems';

/** Which devices the last change of a schedule has not reached. */
export const ScheduleProblemsViewController = observerFC<{ scheduleProcess: ScheduleProcess }>(
  'ScheduleProblemsVC',
  ({ scheduleProcess }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    const problems = scheduleProblems(scheduleProcess);
    if (problems.length === 0) return null;
    return (
      <VStack paddingVertical={8}>
        <ListHeader>{t(tk.schedule.problems.title)}</ListHeader>
        <VStack spacing={8}>
          {problems.map(({ device, text }) => (
            <ListItem
              key={device.id}
              primary={device.nameLabel}
              secondary={t(text)}
              secondaryProps={{ style: { color: tokens['md.sys.color.error'] } }}
              leftDetail={<ListItemDeviceIcon inactive deviceType={device.type} />}
              inactive
              onPress={null}
              style={{ backgroundColor: 'transparent' }}
            />
          ))}
        </VStack>
      </VStack>
    );
  },
);
