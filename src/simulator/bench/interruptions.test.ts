/*
 * Breaks off changes to a home at chosen points and checks what is left. The first table limits
 * what the store of the phone takes while a lamp is added or deleted, then restarts the app and
 * counts the nodes. The other two hand flows to interrupt, which compares the home after each
 * chosen trouble with the one after an undisturbed run and answers with the differences, so an
 * empty list is a pass.
 */
import { expect, test } from 'vitest';
import { mmkvService } from '@/core/services/MMKVService';
import {
  adding,
  addingAgain,
  changingPorts,
  controlling,
  grouping,
  makingScene,
  scheduling,
  updating,
} from './interruptions/flows';
import type { Trouble } from './interruptions/Interruption';
import { interrupt } from './interruptions/interrupt';
import { killAfter, limitRoom } from './limitWrites';
import { openBench } from './openBench';

const { mmkv } = mmkvService;

/**
 * The lamp comes first and is the one that gets deleted; the socket is the bystander that has to
 * survive whatever happens.
 */
const openTwo = () => openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.socket.actuator'] });
type Bench = Awaited<ReturnType<typeof openTwo>>;

const add = (bench: Bench) => bench.add('com.orvanta.led.white');
const deleteFirst = ({ nodes }: Bench) => nodes[0]!.deleteNode();

// The last column holds the different numbers of nodes after the restart, in the order in which
// they first turn up. Adding starts from 2 nodes, so [2, 3] means that the smallest limit loses
// the lamp and a larger one keeps it; for the deletion, [2, 1] means that it first stays and then
// goes.
test.each([
  ['added when the app ends', add, killAfter, [0, 1, 2, 3, 4], [2, 3]],
  ['added when the phone is full', add, limitRoom, [0, 1000, 4000, 100_000], [3]],
  ['deleted when the app ends', deleteFirst, killAfter, [0, 1, 2, 3, 4], [2, 1]],
] as const)(
  'a lamp is %s: it is there or not, and the network opens',
  async (_, change, trouble, limits, ends) => {
    const counts = new Set<number>();
    for (const limit of limits) {
      const bench = await openTwo();
      const socket = bench.nodes[1]!;
      const lift = trouble(mmkv, limit);
      // The change may well fail under the limit; only what the restarted app finds counts.
      await change(bench).catch(() => {});
      // Has to come before the restart, which would otherwise run under the same limit.
      lift();
      const { network, nodes } = await bench.restart();
      expect(nodes.map(({ id }) => id)).toContain(socket.id);
      expect(network.unreadableNodes).toEqual([]);
      counts.add(nodes.length);
    }
    // A Set keeps the order of insertion, so this checks the order of the outcomes as well.
    expect([...counts]).toEqual(ends);
  },
);

const LAMP = 'com.orvanta.led.white';
const lamps = Array.from({ length: 8 }, () => LAMP) as (typeof LAMP)[];

/** So many messages or writes go well before there is trouble with the next one. */
const STEPS = 6;
/** Real milliseconds: each of them is a home of its own. */
const LONGEST = 300_000;

/** One kind of trouble for each; `npm run evenings -- losses` makes all of it, for every type of device. */
test.each([
  ['a lamp is added', 'fail a write', adding(LAMP)],
  [
    'a lamp that stores scenes by what it shows is added',
    'lose the message',
    adding('com.generic.led.multiwhite'),
  ],
  ['a remote is added again', 'refuse', addingAgain('com.orvanta.remote')],
  [
    'a switch on a dimmer is added',
    'lose the answer',
    adding('de.jung.wallswitch.1button.mains', { insert: 2 }),
  ],
  ['a lamp gets new firmware', 'end the app', updating(LAMP, '5.1.0')],
  ['a box gets another port', 'fill the phone', changingPorts],
  ['a button is to recall a scene', 'lose the message', controlling('com.orvanta.wallswitch', true)],
  ['lamps become a group', 'lose the answer', grouping],
  ['lamps get a scene', 'refuse', makingScene],
  ['lamps get a schedule', 'end the app', scheduling],
] as const)(
  '%s: no moment to %s does lasting harm',
  async (_, trouble, flow) => {
    // Positions count from 0, so this picks 5, 11, 17 and so on.
    const isChosen = ({ what, at }: Trouble) => what === trouble && at % STEPS === STEPS - 1;
    expect(await interrupt(flow, isChosen)).toEqual([]);
  },
  LONGEST,
);

test.each([
  ['lamps get a schedule', { ...scheduling, home: lamps }],
  ['lamps become a group', { ...grouping, home: lamps }],
  ['lamps get a scene', { ...makingScene, home: lamps }],
  ['a button is to recall a scene', controlling('com.orvanta.wallswitch', true)],
  ['a lamp gets new firmware', updating(LAMP, '5.1.0')],
] as const)(
  '%s: all is done within a minute, at whichever message the phone is put away',
  async (_, flow) => {
    // Takes every message, not each sixth. For this trouble, interrupt neither reopens the app nor
    // finishes anything for it: the app has to get done by itself while it is in the background.
    expect(await interrupt(flow, ({ what }) => what === 'put the phone away')).toEqual([]);
  },
  LONGEST,
);
