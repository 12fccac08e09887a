/*
 * Compares the look of each running, fully set-up device in the app with the light that its
 * simulated elements give, and checks the clocks of those with schedules. Both looks pass through
 * the same function, so that they can be compared as text.
 */
import { timeService } from '@/core/services/TimeService';
import type { Device } from '@/devices/model/Device';
import { outputsOf } from '../../devices/Appliance';
import type { Element } from '../../devices/Element';
import type { Simulator } from '../../home/Simulator';
import { elementsOf } from './disagreements';
import type { Owner } from './Owner';

const CLOCK_ERROR = 5000;
const MINUTE = 60_000;

export const UNREACHED = ' works, and the app calls it unreachable';

const percent = (level: number) => `${Math.round((100 * level) / 0xffff)} %`;

/** What somebody sees who looks from the app to the room: lights that are others, and clocks that are wrong. */
export function illusions({ app: { network, deviceStore } }: Owner, home: Simulator): string[] {
  // Without a connection the app claims nothing.
  if (!network.link.isConnected) return [];
  return deviceStore.nodes.flatMap((node) => {
    const member = home.devices.find(({ address }) => address === node.meshAddress.asNumber);
    if (!member?.isRunning || !node.setupComplete) return [];
    const { localTime } = member;
    // Positive when the device is ahead. With an offset of 60 and a clock 3,607,000 ms after now,
    // 7000 remain, which is reported as 7 seconds. A stopped clock counts as 0 and so is far
    // beyond the limit.
    const error = (localTime ?? 0) - Date.now() - timeService.getTimezoneOffset() * MINUTE;
    const followsSchedules = node.devices.some(({ schedules }) =>
      schedules?.scheduleRegisters.some(({ state }) => state === 'set'),
    );
    const clock = localTime === undefined ? 'has stopped' : `is ${Math.round(error / 1000)} seconds ahead`;
    return [
      ...(followsSchedules && Math.abs(error) > CLOCK_ERROR
        ? [`${node.primaryDevice?.name} has schedules, and its clock ${clock}`]
        : []),
      ...elementsOf(member, node.devices).flatMap(({ device, elements }) => {
        const [said, seen] = [shownBy(device), lookOf(elements)];
        // Its light isn't shown then.
        if (seen && device.reach.isUnreachable) return [device.name + UNREACHED];
        // Elements without an output have no look, and nothing is said of them.
        return seen && said !== seen ? [`${device.name}: the app shows ${said}, and it is ${seen}`] : [];
      }),
    ];
  });
}

function shownBy({ output, isLightness, isCtl, isHsl }: Device): string {
  if (!output.isDeviceOn) return 'off';
  // Only what the device is able to do is named, as a value on one side alone would make the texts
  // differ.
  return lightOf({
    ...(isLightness && { lightness: output.lightness }),
    ...(isCtl && { temperature: output.temperature }),
    ...(isHsl && { hue: output.hue, saturation: output.saturation }),
  });
}

function lookOf(elements: readonly Element[]): string | undefined {
  const [output] = outputsOf(elements.flatMap(({ behaviours }) => behaviours));
  if (!output) return undefined;
  const { isOn, ...light } = output.appearance;
  return isOn ? lightOf(light) : 'off';
}

function lightOf({ lightness, temperature, hue, saturation }: Readonly<Record<string, unknown>>): string {
  // Whole percents hide small rounding differences: 32700 and 32768 are both 50 %.
  const levels = [lightness, hue, saturation].filter((level) => typeof level === 'number').map(percent);
  const kelvin = temperature === undefined ? [] : [`${temperature} K`];
  return ['on', ...levels, ...kelvin].join(', ');
}
