/*
 * Measures how many messages a second pass between the phone's mesh library and simulated devices,
 * first outwards and then inwards. The test home joins both sides by its radio, in this process.
 * The network has to be imported before the phone connects to a device, and both must be done
 * before anything is sent. Counters on each side make the run fail if messages get lost, since a
 * rate over lost messages would mean nothing.
 */
import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { APPLICATION_KEY, networkJson, PHONE, TestHome } from '@/bluetooth-mesh/device/testHome';
import { MeshBridge } from '@/bluetooth-mesh/MeshBridge';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import { openKeyValueStore } from '@/platform/keyValueStore';
import type { Measurement } from './run.mts';

const DEVICES = 200;
const MESSAGES = 2000;
/**
 * The mesh address that reaches all nodes, so one sending is delivered to each device.
 */
const ALL_NODES = 0xffff;

export async function run(): Promise<Measurement[]> {
  const home = new TestHome();
  let deliveries = 0;
  // The second argument goes up in twos: 1, 3, 5 and so on to 399.
  const devices = Array.from({ length: DEVICES }, (_, i) =>
    home.addNode(`device ${i}`, 1 + 2 * i, () => {
      deliveries++;
    }),
  );
  const bridge = new MeshBridge(home.radio, openKeyValueStore('bench'));
  const library = new BleMeshLibrary(bridge);
  await library.asyncImportJson(networkJson());
  await library.connectDevice(devices[0]!.id);

  const key = fromHex(APPLICATION_KEY);
  const sent = await perSecond(() =>
    library.asyncSendAccessMessageUnacknowledged(ALL_NODES, 0x824d, [0xff, 0x7f, 1], false, key),
  );
  // 2000 messages to 200 devices make 400,000 deliveries.
  if (deliveries !== MESSAGES * DEVICES) throw new Error(`Only ${deliveries} messages were delivered`);

  let answers = 0;
  // Added after the sending part, so it counts only what comes in from here on.
  bridge.addListener('bleMeshMessageUpdate', () => {
    answers++;
  });
  // This is the second device, not the one that the phone is connected to.
  const node = devices[1]!.node!;
  const status = Uint8Array.of(0x82, 0x4e, 0xff, 0x7f);
  const received = await perSecond(() =>
    node.send({ source: node.state.address, destination: PHONE, pdu: status, key: 0 }),
  );
  if (answers !== MESSAGES) throw new Error(`Only ${answers} answers arrived`);

  return [
    { name: `Mesh: sent by the phone to ${DEVICES} devices at once`, value: sent, unit: 'messages/s' },
    { name: 'Mesh: received by the phone', value: received, unit: 'messages/s' },
  ];
}

/** Until the last message has crossed all layers on both sides. */
async function perSecond(send: () => Promise<void>): Promise<number> {
  const start = performance.now();
  for (let i = 0; i < MESSAGES; i++) await send();
  // Lets promise callbacks that are still waiting run before the clock stops and the callers check
  // their counters.
  await new Promise((resolve) => setTimeout(resolve));
  return MESSAGES / ((performance.now() - start) / 1000);
}
