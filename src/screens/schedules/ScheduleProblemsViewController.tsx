/*
 * Lists the devices that have trouble with a schedule in two groups: those with a problem, each
 * with its reason, and those unable to follow it. Both go through DeviceList, which leaves out an
 * empty group together with its header, so a schedule without trouble renders nothing.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListHeader, observerFC, useDrawnColors, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { Schedule } from '@/network/schedules/Schedule';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { CardListItem } from '@/ui/lists/CardListItem';
import { scheduleProblems } from './scheduleProblems';

interface DeviceListProps {
  title: string;
  /**
   * The text is the reason shown in the error colour; unable devices come without one, as their
   * header already says it.
   */
  devices: readonly { device: Device; text?: string }[];
}

const DeviceList = observerFC<DeviceListProps>('ScheduleProblemsDeviceList', ({ title, devices }) => {
  const tokens = useDrawnColors();
  // With one problem and no unable devices, for instance, just the first header appears.
  if (devices.length === 0) return null;
  return (
    <VStack paddingVertical={8}>
      <ListHeader>{title}</ListHeader>
      <VStack spacing={8}>
        {devices.map(({ device, text }) => (
          <CardListItem
            key={device.id}
            primary={device.nameLabel}
            secondary={text}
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
});

/** Which devices don't follow a schedule, or not yet as they should. */
export const ScheduleProblemsViewController = observerFC<{ schedule: Schedule }>(
  'ScheduleProblemsVC',
  ({ schedule }) => {
    const { t } = useTranslation();
    // The problem texts arrive as translation keys and are translated here, so DeviceList handles
    // finished strings only.
    const { title, unable } = tk.schedule.problems;
    return (
      <>
        <DeviceList
          title={t(title)}
          devices={scheduleProblems(schedule).map(({ device, text }) => ({ device, text: t(text) }))}
        />
        <DeviceList title={t(unable)} devices={schedule.unableDevices.map((device) => ({ device }))} />
      </>
    );
  },
);
