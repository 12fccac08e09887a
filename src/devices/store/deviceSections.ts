import groupBy from 'lodash/groupBy';
import sortBy from 'lodash/sortBy';
import {
  isBoxType,
  isFreeBoxType,
  isLightingPadLightType,
  isOmbrix,
  mayBeActuator,
} from '@/catalogue/deviceTypes';
import {
  asTranslatedText,
  dynamicText,
  type Translate,
  type TranslatedText,
} from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { Device } from '../model/Device';

export interface DeviceSection<Title = TranslatedText> {
  title: Title;
  data: Device[];
}

/** In the order in which the rooms appear. Devices without a room have the empty id. */
const rooms = (devices: readonly Device[]): [id: string, devices: Device[]][] =>
  Object.entries(groupBy(devices, ({ roomId }) => roomId ?? ''));

export const groupByRoom = (devices: readonly Device[]): DeviceSection[] =>
  rooms(devices).map(([, data]) => ({ title: data[0]!.place.roomLabel, data }));

/** What the home screen shows, by what the devices do. */
export function homeSections(devices: readonly Device[], translations: Translate): DeviceSection[] {
  const { lights_and_motors, switches_and_remotes, quendra } = tk.home.section_title;
  const sections = {
    actuators: { title: translations(lights_and_motors), data: [] as Device[] },
    controls: { title: translations(switches_and_remotes), data: [] as Device[] },
    boxes: { title: translations(quendra), data: [] as Device[] },
    ombrix: { title: asTranslatedText('Ombrix'), data: [] as Device[] },
  };
  const sectionOf = (device: Device): keyof typeof sections => {
    if (isBoxType(device.type)) return 'boxes';
    if (isOmbrix(device.type)) return 'ombrix';
    return mayBeActuator(device.type) ? 'actuators' : 'controls';
  };
  for (const device of devices) {
    // Both lights of a pad are shown with the pad.
    if (!isLightingPadLightType(device.type)) sections[sectionOf(device)].data.push(device);
  }
  return Object.values(sections).filter(({ data }) => data.length > 0);
}

/** The nodes of each room, titled with its id, and which of them need new firmware. */
export function roomSections(devices: readonly Device[]) {
  const sections = rooms(devices).map(([title, inRoom]) => {
    const devicesNeedUpdate = inRoom.filter(({ needsUpdate }) => needsUpdate).length;
    return {
      title,
      data: sortBy(inRoom, ({ isBatteryDevice }) => !isBatteryDevice),
      someDeviceNeedsUpdate: devicesNeedUpdate > 0,
      devicesNeedUpdate,
    };
  });
  return { sections, someDeviceNeedsUpdate: sections.some((section) => section.someDeviceNeedsUpdate) };
}

/** All devices of each room: those with a battery first, boxes last. */
export const titledRoomSections = (
  devices: readonly Device[],
  titleOf: (roomId: string) => string,
): DeviceSection[] =>
  rooms(devices).map(([roomId, inRoom]) => ({
    title: dynamicText(titleOf(roomId)),
    data: sortBy(inRoom, ({ isBatteryDevice, type }) => {
      if (isBatteryDevice) return 0;
      return isFreeBoxType(type) ? 2 : 1;
    }),
  }));
