import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import type { KvoScheduleRegister } from '../formats/scheduleRegister';

/** A register's content as devices are told it. */
export const scheduledTimeOf = ({
  transitionTime,
  sceneNumber,
  ...time
}: KvoScheduleRegister): ScheduledTime => ({ ...time, transition: transitionTime, scene: sceneNumber });
