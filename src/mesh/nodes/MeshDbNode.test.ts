/*
 * Runs a node's exchanges with simulated lamps and checks what it answers, keeps in memory and
 * stores. A test opens a bench, tells a lamp which messages or answers to lose or refuse, sends
 * through node.mesh, and compares the result with the simulator's log, the node or its stored
 * record. Late answers are fed in by hand through handleMeshMessage, the way that received
 * messages take. Time runs on the real clock, so delays and limits in milliseconds belong to what
 * is tested.
 */
import { Effect, Exit } from 'effect';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { MessageStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { runPromiseExit, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { mmkvService } from '@/core/services/MMKVService';
import { decodeNodeDatabaseJson, type KvoNodeJson } from '@/mesh/formats/nodeRecord';
import { dbNameForNode } from '@/mesh/formats/storageKeys';
import { openBench } from '@/simulator/bench/openBench';
import type { MeshDbNode } from './MeshDbNode';

const { GENERIC_ON_OFF_SERVER, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;
/**
 * Records hold it as the text 'C100', which is what the expectations on subscriptions and
 * publications look for.
 */
const GROUP = 0xc100;

/** Two lamps of a home, and two models of the first. */
async function twoLamps() {
  const { nodes, hardware, ...bench } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.led.white'],
  });
  const [node, otherNode] = [nodes[0]!, nodes[1]!];
  const element = node.elements[0]!;
  const onOff = element.getModel(GENERIC_ON_OFF_SERVER)!;
  const light = element.getModel(LIGHT_LIGHTNESS_SERVER)!;
  // Hardware and nodes are paired by index, so a failure set on lamp hits what is sent to node,
  // and otherLamp goes with otherNode.
  return { ...bench, lamp: hardware[0]!, otherLamp: hardware[1]!, node, otherNode, onOff, light };
}

/**
 * Reads what was really written, not what the node holds in memory. The decoder throws here if the
 * text doesn't fit the format.
 */
const storedRecord = ({ network, id }: MeshDbNode) =>
  Effect.runSync(decodeNodeDatabaseJson(mmkvService.mmkv.getString(dbNameForNode(network.id, id))!));

/**
 * Gives an effect, so nothing is sent until a caller runs it. The id travels in the payload: true
 * with id 7 goes out as [1, 7].
 */
const switchLamp = (node: MeshDbNode, isOn: boolean, id: number) =>
  node.mesh.sendAppMessage(Messages.GenericOnOffSet(isOn, id), node.meshAddress.asNumber);

test('exchanges with one node wait for each other, those with two nodes do not', async () => {
  const { node, otherNode, lamp, otherLamp } = await twoLamps();
  // Three lost answers use up all the tries of one message. If the second message didn't wait, it
  // would take some of these losses and the first could succeed.
  lamp.fail({ does: 'lose the answer', times: 3 });
  const ended: string[] = [];
  const note = (name: string) => (exit: Exit.Exit<unknown, unknown>) =>
    ended.push(`${name} ${Exit.isSuccess(exit) ? 'answered' : 'failed'}`);
  await Promise.all([
    runPromiseExit(switchLamp(node, true, 1)).then(note('first')),
    runPromiseExit(switchLamp(node, true, 2)).then(note('second')),
    runPromiseExit(switchLamp(otherNode, true, 3)).then(note('other lamp')),
  ]);
  // Names are noted as exchanges end, so the order counts too: the other lamp is done while the
  // first message is still being repeated.
  expect(ended).toEqual(['other lamp answered', 'first failed', 'second answered']);
  // Only answers were lost, so the first lamp has switched on although its first exchange failed.
  expect([lamp.isOn, otherLamp.isOn]).toEqual([true, true]);
});

test('a caller that gives up, while it waits or in the row, leaves the node free for the next', async () => {
  const { node, lamp } = await twoLamps();
  lamp.fail({ does: 'lose the message', times: 1 });
  const [waiting, queued] = [new AbortController(), new AbortController()];
  // Both start at once, with their index as message id. The first holds the node because its
  // message is lost, and the second stands in the row behind it.
  const ends = [waiting, queued].map(({ signal }, id) =>
    runPromiseSafe(switchLamp(node, true, id), { signal }).catch(() => 'given up'),
  );
  const start = Date.now();
  // The queued one must give up first: once the waiting one ended, the other would leave the row
  // and be sent.
  setTimeout(() => queued.abort(), 100);
  setTimeout(() => waiting.abort(), 200);
  expect(await Promise.all(ends)).toEqual(['given up', 'given up']);
  expect(await runPromiseSafe(switchLamp(node, true, 3))).toMatchObject({ present: true });
  // Some 200 ms pass before the last abort, so the third message has about 800 ms left to get its
  // answer.
  expect(Date.now() - start).toBeLessThan(1000);
});

test.each(['lose the message', 'lose the answer'] as const)(
  'a lamp that misses two messages is told a third time, and acts once: %s',
  async (does) => {
    const { node, lamp, simulator } = await twoLamps();
    lamp.fail({ does, message: 'GenericOnOffSet', times: 2 });
    simulator.log.clear();
    const start = Date.now();
    expect(await runPromiseSafe(switchLamp(node, true, 7))).toMatchObject({ present: true });
    expect(Date.now() - start).toBeLessThan(3000);
    const told = simulator.log.messages.filter(({ name }) => name === 'GenericOnOffSet');
    // The log also holds messages that the lamp lost, hence three in both cases. The repeats carry
    // the same id, by which a lamp can tell them from a new command.
    expect(told.map(({ payload }) => payload)).toEqual(Array(3).fill([1, 7]));
  },
);

test('the second answer of a lamp that was asked twice is none to the next message', async () => {
  const { node, lamp } = await twoLamps();
  const address = node.meshAddress.asNumber;
  lamp.fail({ does: 'lose the message', times: 1 });
  await runPromiseSafe(switchLamp(node, true, 1));
  // Without a number of times the failure lasts, so the only status that can reach the node is the
  // one made below. It says on, while off was asked.
  lamp.fail({ does: 'lose the message' });
  const next = runPromiseSafe(switchLamp(node, false, 2));
  setTimeout(() => {
    const late = Messages.GenericOnOffStatus(true);
    late.source = node.meshAddress;
    node.handleMeshMessage(address, late);
  }, 500);
  await expect(next).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
});

test('a lamp in the middle of a long answer is not asked again', async () => {
  const { nodes, hardware, simulator } = await openBench({ devices: Array(2).fill('de.rozize.zen') });
  // The lamp without a link of its own to the phone, whose messages have to be passed on by the
  // other.
  const behind = hardware.findIndex(({ antenna }) => !antenna.hasLink);
  const { air, log } = simulator;
  // Bound before the spy takes its place; looked up later, it would be the spy itself and call
  // itself without end.
  const transmit = air.transmit.bind(air);
  let free = 0;
  // Each message takes its time on the way.
  vi.spyOn(air, 'transmit').mockImplementation((message, sender) => {
    // The time at which the air is free again. Two messages handed over at 0 ms leave at 250 and
    // 500 ms, so they keep their order.
    free = Math.max(free, Date.now()) + 250;
    setTimeout(() => transmit(message, sender), free - Date.now());
  });
  onTestFinished(() => void vi.restoreAllMocks());
  log.clear();
  const start = Date.now();
  await runPromiseSafe(nodes[behind]!.mesh.getCompositionData());
  // Five messages at 250 ms take 1250 ms, so the answer is long enough to tempt the phone into
  // asking again.
  expect(Date.now() - start).toBeGreaterThan(1200);
  expect(log.messages.filter(({ name }) => name === 'CompositionDataGet')).toHaveLength(1);
});

test('what a lamp listens to stays known when it is asked what it consists of, until it joins anew', async () => {
  const { node, light } = await twoLamps();
  await light.meshSubscribeModelAsync(GROUP);
  await runPromiseSafe(node.mesh.getCompositionData());
  // Looks the model up at each call, because setElements replaces the elements together with their
  // models.
  const hears = () => node.elements[0]!.getModel(LIGHT_LIGHTNESS_SERVER)!.subscribe.has('C100');
  expect(hears()).toBe(true);
  // A key that differs from the present one makes setDeviceKey call forget on the models.
  node.setDeviceKey('0'.repeat(32));
  expect(hears()).toBe(false);
});

test('the latest key of a lamp is the newest, also from a phone whose clock is behind', async () => {
  const { node } = await twoLamps();
  const joinedAt = (key: string, clock?: number) => {
    node.setDeviceKey(key.repeat(32), clock);
    return node.kvo_node.joinedAt!;
  };
  const former = joinedAt('1');
  // With a clock of 0 the former time plus one wins: after 1000 comes 1001. The same key again
  // adds nothing and stays at 1001.
  const latest = joinedAt('2', 0);
  expect(latest).toBeGreaterThan(former);
  expect(joinedAt('2', 0)).toBe(latest);
});

test('an answer counts although the phone never learns that the message has left', async () => {
  const { node, simulator } = await twoLamps();
  simulator.radio.confirmations = ['lost'];
  expect(await runPromiseSafe(switchLamp(node, true, 1))).toMatchObject({ present: true });
});

test.each(['lose the answer', 'refuse'] as const)(
  'nothing counts as done that the lamp did not confirm: %s',
  async (does) => {
    const { node, lamp, light } = await twoLamps();
    // Each name is the message that the lamp is told to fail, and must be the one that its attempt
    // sends.
    const attempts = {
      ModelAppBind: () => runPromiseSafe(light.meshBindModel()),
      ModelSubscriptionAdd: () => light.meshSubscribeModelAsync(GROUP),
      ModelSubscriptionDelete: () => light.meshUnsubscribeModelAsync(0xc001),
      ModelPublicationSet: () => light.meshPublishModelAsync(GROUP),
      AppKeyAdd: () => node.mesh.addAppKey(node.network.applicationKey),
    } as const;
    for (const [message, attempt] of Object.entries(attempts)) {
      const before = node.asKvoJson;
      const mend = lamp.fail({ does, message: message as keyof typeof attempts });
      // Only the presence of a tag is checked, since a lost answer and a refusal end in different
      // errors.
      await expect(attempt()).rejects.toHaveProperty('_tag');
      expect(node.asKvoJson).toEqual(before);
      // The failure has no limit, so it must be lifted before the same attempt can succeed and be
      // compared with the store.
      mend();
      await attempt();
      const { elements, appKeys } = node.asKvoJson;
      expect(storedRecord(node)).toMatchObject({ elements, appKeys });
    }
    const [model] = storedRecord(node).elements[0]!.models.filter(({ modelId }) => modelId === '1300');
    expect(model).toMatchObject({ publish: { address: 'C100', ttl: 255, index: 0 } });
    expect(model?.subscribe).toContain('C100');
    expect(model?.subscribe).not.toContain('C001');
  },
);

test('a late answer for another model or group settles nothing', async () => {
  const { node, lamp, light, onOff } = await twoLamps();
  const address = node.meshAddress.asNumber;
  const { Success } = MessageStatusCode;
  // All three report success and each is wrong in one respect only: the model, the group or the
  // element's address.
  const late = [
    Messages.ModelSubscriptionStatus(Success, address, GROUP, onOff.modelId),
    Messages.ModelSubscriptionStatus(Success, address, GROUP + 1, light.modelId),
    Messages.ModelSubscriptionStatus(Success, address + 1, GROUP, light.modelId),
  ];
  const mend = lamp.fail({ does: 'lose the message' });
  const outcome = light.meshSubscribeModelAsync(GROUP);
  setTimeout(() => {
    for (const message of late) {
      message.source = node.meshAddress;
      node.handleMeshMessage(address, message);
    }
  }, 100);
  await expect(outcome).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
  mend();
  await light.meshSubscribeModelAsync(GROUP);
});

test('a late answer to what was asked before settles no new question', async () => {
  const { node } = await twoLamps();
  const address = node.meshAddress.asNumber;
  const answer = runPromiseSafe(node.mesh.sendAppMessage(Messages.GenericOnOffGet(), address));
  const late = Messages.GenericOnOffStatus(true);
  late.source = node.meshAddress;
  // Comes with no await after the question, ahead of the lamp's own answer. The lamp is off, so a
  // result of true would be this one.
  node.handleMeshMessage(address, late);
  expect(await answer).toMatchObject({ present: false });
});

test('publications are limited to what a message can hold, and end at address 0', async () => {
  const { light } = await twoLamps();
  await light.meshPublishModelAsync(GROUP, {
    publishRetransmitCount: 9,
    publishRetransmitIntervalSteps: 2,
    publishTtl: 300,
  });
  // The count has three bits, so 9 becomes 7, and the TTL one byte, so 300 becomes 255. Interval
  // steps count from zero in units of 50 ms: (2 + 1) * 50 = 150.
  expect(light.publish).toMatchObject({ ttl: 255, retransmit: { count: 7, interval: 150 } });
  await light.meshUnpublishModelAsync();
  expect(light.publish).toBeUndefined();
});

test('a new node gets its first set-up', async () => {
  const { node, lamp } = await twoLamps();
  const { kvo_node, kvo_devices } = node.asKvoJson;
  // Sorted within each element, so that a different order of models doesn't count as a change.
  const modelsOf = ({ elements }: KvoNodeJson) =>
    elements.map(({ models }) => models.map(({ modelId }) => modelId).toSorted());
  const models = modelsOf(node.asKvoJson);
  // Two losses leave the third try, so the set-up must get past them.
  lamp.fail({ does: 'lose the answer', message: 'GATTProxySet', times: 2 });
  await runPromiseSafe(node.initializeNode());
  const stored = storedRecord(node);
  expect(stored).toMatchObject({ kvo_node, kvo_devices });
  expect(modelsOf(stored)).toEqual(models);

  lamp.fail({ does: 'refuse', message: 'AppKeyAdd' });
  await expect(runPromiseSafe(node.initializeNode())).rejects.toMatchObject({ _tag: 'MeshRefusedError' });
  // The refusal above still stands, so the other tag below shows that the missing key ends the
  // set-up first.
  node.deviceKey = undefined;
  await expect(runPromiseSafe(node.initializeNode())).rejects.toMatchObject({
    _tag: 'MeshUnprovisionedNodeError',
  });
});
