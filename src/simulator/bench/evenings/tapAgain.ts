import { isMovingType } from '@/catalogue/deviceTypes';
import type { Device } from '@/devices/model/Device';
import { outputsOf } from '../../devices/Appliance';
import type { LoggedMessage } from '../../home/MessageLog';
import type { Simulator } from '../../home/Simulator';
import { slowDown } from '../openBench';
import type { Chance } from './Chance';
import { elementsOf } from './disagreements';
import type { Owner } from './Owner';

/** In which all lamps have heard what they were told. */
const TIME_TO_LOOK = 1000;
/**
 * In which a phone that learns late that its lamp has gone has told them through another one, and a slow mesh has passed on
 * what others said before.
 */
const TIME_TO_TELL_AGAIN = 10_000;

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Milliseconds from each tap to the next; none for somebody who taps once. */
export const pausesOf = (chance: Chance): number[] =>
  chance.happens(0.5) ? [] : Array.from({ length: 1 + chance.below(5) }, () => 200 + chance.below(800));

export const textOf = (pauses: readonly number[]): string =>
  pauses.map((milliseconds) => `, again after ${milliseconds} ms`).join('');

/** Taps like a finger, which waits for nothing. Each tap has to turn the lamps round, unless others change them, too. */
export async function tapAgain(
  owner: Owner,
  home: Simulator,
  name: string,
  lamps: readonly Device[],
  press: () => Promise<void>,
  pauses: readonly number[],
): Promise<void> {
  const { app } = owner;
  const canTell = () =>
    lamps.length > 0 &&
    owner.isOpen(app) &&
    app.network.link.isConnected &&
    lamps.every((lamp) => isReliable(lamp, home)) &&
    // Schedules act with the minute.
    Math.abs(new Date().getSeconds() - 30) < 20;
  const isLit = () => lamps.some((lamp) => isOn(lamp, home));
  const latest = home.log.messages.at(-1);
  await pause(TIME_TO_LOOK);
  const [couldTell, wasLit] = [canTell(), isLit()];
  const failures: unknown[] = [];
  const tap = () => press().catch((error) => void failures.push(error));
  const speedUp = slowDown();
  // Without a connection, pages take no taps. Those of a quick phone have it back at once.
  const isOffered = () => home.radio.lossTime === 0 || app.network.link.isConnected;
  const taps = isOffered() ? [tap()] : [];
  for (const wait of pauses) {
    await pause(wait);
    if (isOffered()) taps.push(tap());
  }
  await Promise.all(taps);
  await pause(TIME_TO_LOOK);
  const shallBeLit = wasLit === (taps.length % 2 === 0);
  const isSlow = home.radio.lossTime > 0 || home.proxies !== 'sound';
  const end = Date.now() + (isSlow ? TIME_TO_TELL_AGAIN : 0);
  while (couldTell && isLit() !== shallBeLit && Date.now() < end) await pause(TIME_TO_LOOK);
  speedUp();
  if (failures.length > 0) throw failures[0];
  const phone = app.network.numbers.provisionerMeshAddress.asNumber;
  const { messages } = home.log;
  const heard = messages.slice(messages.lastIndexOf(latest!) + 1);
  if (couldTell && canTell() && !heard.some((message) => isOther(message, phone)) && isLit() !== shallBeLit)
    owner.complaints.push(`${name} is ${shallBeLit ? 'off' : 'on'}, and somebody has tapped it otherwise`);
}

function hardwareOf({ node }: Device, home: Simulator) {
  return home.devices.find(({ address }) => address === node.meshAddress.asNumber);
}

function isReliable(lamp: Device, home: Simulator): boolean {
  const { node, place, type } = lamp;
  const isMember = node.setupComplete && !node.hasUpdateToCome && !place.isDeviceRoomPending;
  return isMember && !node.isSilent && !isMovingType(type) && hardwareOf(lamp, home)?.isRunning === true;
}

function isOn(lamp: Device, home: Simulator): boolean {
  const hardware = hardwareOf(lamp, home);
  const own = hardware && elementsOf(hardware, lamp.node.devices).find(({ device }) => device === lamp);
  const [output] = outputsOf(own?.elements.flatMap(({ behaviours }) => behaviours) ?? []);
  return output?.appearance.isOn === true;
}

/** Somebody else changes lights, or the app goes on with a scene. Clocks are set after each connection. */
const isOther = ({ source, name = '' }: LoggedMessage, phone: number): boolean =>
  (/Set$|Recall|Store/.test(name) && !/^T(ime|AI)/.test(name)) ||
  (source !== phone && name.endsWith('SetUnacknowledged'));
