import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import type { ScheduledDevice } from '@/devices/parts/DeviceSchedules';
import type { DeviceScheduleRegister } from '@/mesh/formats/deviceSchedule';
import type { KvoMeshScheduleData } from '@/mesh/formats/schedule';
import { type KvoScheduleRegister, SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { scheduledTimeOf } from '@/mesh/schedules/scheduledTimeOf';
import { openEntries } from './placeEntries';
import { isActive } from './Schedule';

/** An entry that the device has yet to be told of, and what that does by the entry's register now. */
interface OpenEntry {
  entry: KvoMeshScheduleData;
  register: DeviceScheduleRegister;
  follows: 'nothing' | 'this entry' | 'another phone';
}

/**
 * Brings the registers of these entries to the device, as they are to be. Each phone has a list of its own of who uses
 * which register, so the device is asked first: what another phone has written there stays. Answers the entries that
 * have taken a free register.
 */
export async function writeEntries(
  device: ScheduledDevice,
  entries: readonly KvoMeshScheduleData[],
): Promise<KvoMeshScheduleData[]> {
  const wanted = openEntries(device, entries);
  if (wanted.length === 0) return [];
  if (!device.schedules.scheduleModelsBound) await device.schedules.bindSchedulerModels();
  const { schedules: used } = await device.mesh.getScheduler();
  const open: OpenEntry[] = [];
  for (const entry of wanted) open.push(...(await lookUp(device, entry, used)));
  const isToAct = ({ entry, register }: OpenEntry) => register.state === 'setting' && isActive(entry);
  const idle = open.filter((one) => !isToAct(one));
  for (const one of idle) {
    if (one.follows === 'this entry') await write(device, one, SCHEDULE_ACTION.NONE);
    else await confirm(device, one);
  }
  const isFree = (index: number) =>
    !isUsed(used, index) ||
    idle.some(({ register, follows }) => register.index === index && follows === 'this entry');
  const acting = await findRoom(device, open.filter(isToAct), isFree);
  for (const one of acting) await write(device, one, one.entry.scheduleRegister.action);
  return acting.filter(({ follows }) => follows !== 'this entry').map(({ entry }) => entry);
}

/**
 * Another phone may have found the same registers free at the same moment, and written there, too. Rejects then: the
 * entries need others.
 */
export async function requireKept(
  device: ScheduledDevice,
  entries: readonly KvoMeshScheduleData[],
): Promise<void> {
  const isKept = async (entry: KvoMeshScheduleData) => {
    const index = device.schedules.indexOfSchedule(entry);
    const time =
      index === undefined ? undefined : (await device.mesh.getSchedulerAction(index)).scheduledTime;
    return !time || isSame(entry.scheduleRegister, time);
  };
  const lost: KvoMeshScheduleData[] = [];
  for (const entry of entries) if (!(await isKept(entry))) lost.push(entry);
  if (lost.length === 0) return;
  for (const entry of lost) device.schedules.upsertSchedule(entry);
  await device.saveToStorage();
  throw new Error('Another phone has written to the same registers');
}

/** The device answers a bit for each of its registers. */
export const isUsed = (used: number, index: number): boolean => ((used >> index) & 1) === 1;

async function lookUp(
  device: ScheduledDevice,
  entry: KvoMeshScheduleData,
  used: number,
): Promise<OpenEntry[]> {
  const register = device.schedules.scheduleInfo(entry);
  if (!register) return [];
  const { index, held } = register;
  const time = isUsed(used, index) ? (await device.mesh.getSchedulerAction(index)).scheduledTime : undefined;
  if (!time || time.action === SCHEDULE_ACTION.NONE) return [{ entry, register, follows: 'nothing' }];
  const isOwn = !held || held.some((one) => isSame(one, time));
  return [{ entry, register, follows: isOwn ? 'this entry' : 'another phone' }];
}

/** But for what a device may keep in its own way: a fade that it doesn't know, and the number of no scene. */
const isSame = (wanted: KvoScheduleRegister, held: ScheduledTime): boolean =>
  (wanted.action !== SCHEDULE_ACTION.SCENE_RECALL || wanted.sceneNumber === held.scene) &&
  (['year', 'month', 'day', 'hour', 'minute', 'second', 'dayOfWeek', 'action'] as const).every(
    (field) => wanted[field] === held[field],
  );

/**
 * Where another phone was faster, the entry gets a register that is still free. Without enough of them the device goes
 * on as before, and nothing is to be written. All that will be is noted before: nobody else would ever clear it.
 */
async function findRoom(
  device: ScheduledDevice,
  entries: readonly OpenEntry[],
  isFree: (index: number) => boolean,
): Promise<OpenEntry[]> {
  const { schedules } = device;
  const homeless = entries.filter(({ follows }) => follows === 'another phone');
  if (entries.length === 0 || entries.some((one) => isGone(device, one))) return [];
  const free = schedules.freeScheduleRegisters.filter(isFree);
  const hasRoom = homeless.length <= free.length;
  if (hasRoom) {
    for (const [place, { entry }] of homeless.entries()) schedules.moveSchedule(entry, free[place]!);
  } else {
    for (const { entry } of entries.filter(({ follows }) => follows !== 'this entry')) {
      schedules.removeSchedule(entry);
      schedules.noteConflict(entry);
    }
  }
  if (hasRoom) for (const { entry } of entries) schedules.noteTold(entry);
  const registers = entries.flatMap((one) => {
    const register = hasRoom && schedules.scheduleInfo(one.entry);
    return register ? [{ ...one, register }] : [];
  });
  await device.saveToStorage();
  return registers;
}

async function write(device: ScheduledDevice, one: OpenEntry, action: SCHEDULE_ACTION): Promise<void> {
  if (isGone(device, one)) return;
  const time = scheduledTimeOf(one.entry.scheduleRegister);
  await device.mesh.setSchedulerAction(one.register.index, { ...time, action });
  await confirm(device, one);
}

/** The register is as it is to be. */
async function confirm(device: ScheduledDevice, one: OpenEntry): Promise<void> {
  if (!isGone(device, one)) await device.schedules.scheduleRegisterUpdated(one.register.index);
}

/**
 * A device that is heard again is told of what it missed from two sides, and its register may be another entry's by
 * now. Rejects an entry that was changed meanwhile: what the device confirms is no longer what is wanted.
 */
function isGone({ schedules }: ScheduledDevice, { entry, register }: OpenEntry): boolean {
  const current = schedules.scheduleInfo(entry);
  if (current === register) return false;
  if (!current && register.state === 'clearing') return true;
  throw new Error('The schedule has changed meanwhile');
}
