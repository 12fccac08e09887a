import type { DeviceType } from '@/catalogue/vendorMap';
import type { Piece } from '../../home/seedNode';
import type { Conditions } from '../openBench';
import { actTogether } from './actTogether';
import { Chance } from './Chance';
import { deedsOfOwner } from './deedsOfOwner';
import { mishaps } from './mishaps';
import { partWays } from './partWays';

export const deeds = { ...deedsOfOwner, ...mishaps, partWays, actTogether };
type DeedName = keyof typeof deeds;

const STEPS = 16;

/** How many of a hundred deeds or so are of the kind. */
const FREQUENCIES: Record<DeedName, number> = {
  switchLamp: 5,
  dimLamp: 4,
  switchGroup: 4,
  dimGroup: 3,
  colorGroup: 3,
  addDevice: 6,
  resetByHand: 3,
  deleteDevice: 3,
  renameDevice: 1,
  makeGroup: 7,
  changeGroup: 5,
  deleteGroup: 2,
  makeRoom: 2,
  deleteRoom: 1,
  moveDevice: 4,
  makeScene: 6,
  changeScene: 3,
  recallScene: 3,
  deleteScene: 2,
  changePreset: 1,
  tryPreset: 2,
  makeSchedule: 4,
  planAhead: 2,
  toggleSchedule: 2,
  deleteSchedule: 2,
  setButton: 6,
  setSceneButton: 3,
  changePorts: 3,
  updateDevice: 5,
  updateRoom: 1,
  changePhones: 3,
  useCopy: 3,
  buildOnBothPhones: 3,
  partWays: 5,
  actTogether: 6,
  pressButton: 4,
  cutPower: 4,
  restorePower: 2,
  cutAllPower: 1,
  turnBluetoothOff: 2,
  misbehave: 7,
  endApp: 4,
  fillPhone: 2,
};

/** One thing of each. */
const HOME: readonly (readonly (DeviceType | Piece)[])[] = [
  ['com.orvanta.led.white'],
  ['de.rozize.zen', 'com.orvanta.led.white', 'com.orvanta.zentrio.esp.rgb.1c'],
  ['com.orvanta.socket.actuator', 'com.orvanta.led.white', 'com.orvanta.pushlock.5s', 'com.orvanta.motor'],
  ['com.orvanta.wallswitch', 'com.orvanta.remote', 'com.orvanta.furniture.sensor.mains'],
  [
    'de.fela.wallswitch.2button.battery',
    'de.jung.wallswitch.2button.mains',
    'com.orvanta.wallcontroller.actuator',
  ],
  [{ type: 'com.orvanta.24v.quendra.v2', boxConfiguration: [3, 20, 0, 1, 2] }, 'com.generic.led.multiwhite'],
];

export interface Step {
  /** Its place in the whole evening. */
  number: number;
  deed: DeedName;
  seed: number;
}

/** With a slow phone, nothing else goes wrong but its connection. */
export interface Plan extends Conditions {
  /** Of whatever is left to chance. Phones remember devices by their addresses, so no two evenings share these. */
  seed: number;
  home: readonly (DeviceType | Piece)[];
  /** The former app has set the home up. Its owner moves in with what it shared. */
  isFormer: boolean;
  /** Up to number 0 its owner is moving in. */
  steps: readonly Step[];
}

/** The whole evening of a seed. */
export function planEvening(seed: number, conditions: Conditions = {}): Plan {
  const chance = new Chance(seed);
  const hat = Object.entries(FREQUENCIES).flatMap(([name, often]) =>
    Array<DeedName>(often).fill(name as DeedName),
  );
  const home = HOME.map((devices) => chance.anyOf(devices));
  const steps = Array.from({ length: STEPS }, (_, index) => ({
    number: index + 1,
    deed: chance.anyOf(hat),
    seed: chance.below(2 ** 32),
  }));
  const isFormer = chance.happens(0.2);
  const all = isFormer ? [...movingIn(chance), ...steps] : steps;
  return { ...conditions, seed, home, isFormer, steps: conditions.isSlow ? all.filter(isHarmless) : all };
}

const isHarmless = ({ deed }: Step) => deed === 'pressButton' || !(deed in mishaps);

/** While the rooms of a former home are brought over, things go wrong, too. */
const movingIn = (chance: Chance): Step[] =>
  [chance.anyOf(['endApp', 'fillPhone', 'misbehave', 'cutPower'] as const), 'updateRoom' as const].map(
    (deed, index) => ({ number: index - 1, deed, seed: chance.below(2 ** 32) }),
  );
