/*
 * Checks which orders are left to send after a series of taps, against a simulated home. Each case
 * is written in short words, which become real mesh commands with real addresses, run through
 * `addUp` and are turned back into words for comparison. The room is set up once and only read
 * afterwards, as every case brings its own list of taps.
 */
import { expect, test } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import type { Device } from '@/devices/model/Device';
import type { Command, Order } from '@/mesh/messages/Command';
import { openBench } from '@/simulator/bench/openBench';
import type { Scene } from '../scenes/Scene';
import { addUp, type Tap } from './addUp';

const LAMP = 'com.orvanta.led.white';
const TUNABLE = 'de.rozize.zen';
const SOCKET = 'com.orvanta.socket.actuator';
const FULL = 0xffff;

/** Eight devices in one room: A to F are white lamps, T makes warm and cool light, and P is a plug. */
async function openRoom() {
  // The order must match the letters "ABCDEFTP" below. With eight devices, a room told "off"
  // except for one lamp leaves seven to darken, more than the four above which `addUp` sends a
  // group message as a step of its own.
  const bench = await openBench({ devices: [...Array(6).fill(LAMP), TUNABLE, SOCKET] });
  const { network, deviceStore } = bench;
  const devices = new Map([...'ABCDEFTP'].map((name, index) => [name, deviceStore.realDevices[index]!]));
  const sceneOf = async (name: string) => {
    const device = devices.get(name)!;
    await device.output.light.release({ lightness: 0.5 });
    const scene = network.sceneStore.createScene();
    scene.draft.selection.choose([device]);
    await scene.draft.onPressConfirm();
    return scene;
  };
  // Each scene holds one lamp only, so recalling both for the whole home touches different devices
  // and neither outdates the other.
  const scenes = { evening: await sceneOf('A'), reading: await sceneOf('B') };
  // Keyed by number, since a Map compares address objects by identity and would not find an equal
  // one.
  const addresses = new Map([...devices].map(([name, device]) => [addressOf(device), name]));
  addresses.set(network.groupStore.defaultRoom!.multicastAddress.asNumber, 'room');
  addresses.set(network.groupStore.allGroup!.multicastAddress.asNumber, 'home');
  return { network, scenes, addresses };
}

const addressOf = ({ deviceMeshAddress }: Device) => deviceMeshAddress.asNumber;

/**
 * Derived from what `openRoom` returns, so a scene added there becomes a valid word by itself.
 */
type Room = Awaited<ReturnType<typeof openRoom>>;
type Word =
  'on' | 'off' | 'dimmer' | keyof Room['scenes'] | number | readonly [lightness: number, temperature: number];

function commandFor(word: Word, scenes: Record<string, Scene>, transaction: number): Command {
  if (typeof word === 'number') return Messages.LightLightnessSetUnacknowledged(word, transaction);
  if (typeof word === 'object') return Messages.LightCtlSetUnacknowledged(...word, 0, transaction);
  if (word === 'dimmer') return Messages.GenericDeltaSetUnacknowledged(1000, transaction);
  // Finds nothing for "on" and "off", which therefore fall through to the plain switch command.
  const scene = scenes[word];
  return scene
    ? Messages.SceneRecallUnacknowledged(scene.sceneNumber, transaction)
    : Messages.GenericOnOffSetUnacknowledged(word === 'on', transaction);
}

function describe([command]: Order, { scenes }: Room): string {
  const { on, lightness, temperature, sceneNumber } = command as Command & Record<string, unknown>;
  if (on !== undefined) return on ? 'on' : 'off';
  // A command without a temperature gives "3000", one with both gives "6000/3000".
  if (lightness !== undefined) return [lightness, temperature].filter(Boolean).join('/');
  return Object.entries(scenes).find(([, scene]) => scene.sceneNumber === sceneNumber)![0];
}

/** With "now", the devices have heard it already; with "others", from somebody else. */
type Saying = readonly [whom: string, word: Word, how?: 'now' | 'others'];

test('what is told again is what all taps add up to, in as few messages as it takes', async () => {
  const room = await openRoom();
  const addressAt = new Map([...room.addresses].map(([address, name]) => [name, address]));
  const left = (...sayings: Saying[]) => {
    // Each saying is a tap of its own, with its index as call number, so no two count as told
    // together.
    const taps = sayings.map(
      ([whom, word, how], call): Tap => ({
        order: [commandFor(word, room.scenes, call), addressAt.get(whom)!],
        call,
        isDue: how === undefined,
        isByOthers: how === 'others',
      }),
    );
    const say = (order: Order) => `${room.addresses.get(order[1])} ${describe(order, room)}`;
    // One string per step, with its messages in order, so that both orders are compared.
    return addUp(room.network, taps).map((step) => step.map(say).join(', '));
  };

  // Taps on the left, expected steps on the right. After 3000, "off" and "on", the lamps are
  // covered by "room 3000", and "room on" remains for the plug, which has no brightness. For T,
  // the lone command with 6000/3000 precedes the tap that is repeated as it was.
  const cases: [Saying[], string[]][] = [
    [[['room', 'on']], ['room on']],
    [
      [
        ['room', FULL],
        ['room', 'off'],
      ],
      ['room off'],
    ],
    [
      [
        ['room', 'off'],
        ['room', 'on'],
      ],
      ['room on'],
    ],
    [
      [
        ['room', 3000],
        ['room', 'off'],
        ['room', 'on'],
      ],
      ['room 3000, room on'],
    ],
    [
      [
        ['A', 'off'],
        ['B', 'on'],
      ],
      ['A off, B on'],
    ],
    [
      [
        ['home', 'evening'],
        ['home', 'reading'],
      ],
      ['home evening, home reading'],
    ],
    [
      [
        ['home', 'evening'],
        ['A', 'off'],
      ],
      ['A off'],
    ],
    // The others go dark with one message, but none of them may shine before it does.
    [
      [
        ['room', 'off'],
        ['A', 'on'],
      ],
      ['room off', 'A on'],
    ],
    [
      [
        ['room', 'on'],
        ['A', 'off'],
      ],
      ['B on, C on, D on, E on, F on, T on, P on, A off'],
    ],
    [
      [
        ['T', [FULL, 3000]],
        ['T', 6000],
      ],
      ['T 6000/3000, T 6000'],
    ],
    // Nothing is said twice, nor against what was said since.
    [
      [
        ['room', 'on'],
        ['room', 'off', 'now'],
      ],
      [],
    ],
    [
      [
        ['room', 'off'],
        ['A', 'on', 'now'],
      ],
      ['B off, C off, D off, E off, F off, T off, P off'],
    ],
    [
      [
        ['A', 'on'],
        ['B', 'on'],
        ['A', 3000, 'others'],
      ],
      ['B on'],
    ],
  ];
  expect(cases.map(([sayings]) => left(...sayings))).toEqual(cases.map(([, said]) => said));
});
