/*
 * Plays a phone, a proxy and lamps on a fake clock to pin down how the kinds of proxy differ and
 * what a busy mesh loses. The phone isn't in the air itself: what it sends is cut into parts,
 * written to the proxy's link and passed on from there. Nothing is delivered until a test lets the
 * clock or pending microtasks run, so each test sends first, then advances, then counts.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PROXY_SERVICE } from '../bearer/gattServices';
import { MemoryRadio } from '../bearer/MemoryRadio';
import { MeshNode } from '../stack/MeshNode';
import { encodeNetworkPdu } from '../stack/network-layer/NetworkMessage';
import {
  decodeProxyConfiguration,
  encodeProxyConfiguration,
  FilterType,
  type ProxyConfiguration,
} from '../stack/proxy/configuration';
import { type ProxyPdu, ProxyPduReader, ProxyPduType, splitProxyPdu } from '../stack/proxy/ProxyPdu';
import type { ProxyKind } from '../stack/proxy/ProxyServer';
import { MeshAir } from './MeshAir';
import type { MeshPeripheral } from './MeshPeripheral';
import { PHONE, TestHome } from './testHome';

const [PROXY, LAMP, GROUP] = [0x10, 0x20, 0xc001];
const OTHER_GROUPS = [0xc002, 0xc003, 0xc004];
/**
 * Short enough for a single unsegmented message, so each one sent takes one turn in the air.
 */
const ON = Uint8Array.of(0x82, 0x02, 1, 0);
/**
 * A reject list without addresses holds nothing back.
 */
const HIDE_NOTHING = { type: 'set filter', filter: FilterType.RejectList } as const;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A phone that speaks for itself, whatever list it has the proxy keep. */
function connect(proxy: MeshPeripheral) {
  const heard: number[] = [];
  const sizes: number[] = [];
  const reader = new ProxyPduReader();
  // It shares the proxy's keys but has its own address. It must not send before `connect` is
  // through, because `write` and `server` are set further down.
  const node: MeshNode = new MeshNode(
    { ...proxy.node!.state, address: PHONE, elementCount: 1 },
    {
      transmit: (message) => write({ type: ProxyPduType.NetworkPdu, bytes: encodeNetworkPdu(message) }),
      received: ({ source }) => void heard.push(source),
      stateChanged: () => {},
    },
  );
  const server = proxy.accept({
    close: () => {},
    notify: (_characteristic, part) => {
      const pdu = reader.read(part);
      if (pdu?.type !== ProxyPduType.Configuration) return;
      const status = decodeProxyConfiguration(node, pdu.bytes);
      if (status?.type === 'status') sizes.push(status.size);
    },
  })!;
  const write = (pdu: ProxyPdu) => {
    for (const part of splitProxyPdu(pdu, 20)) server.write(PROXY_SERVICE.dataIn, part);
  };
  const configure = (message: ProxyConfiguration) =>
    write({ type: ProxyPduType.Configuration, bytes: encodeProxyConfiguration(node, PHONE, message) });
  return { node, configure, sizes };
}

function homeOf(kind: ProxyKind, air = new MeshAir()) {
  const home = new TestHome(new MemoryRadio(), air, kind);
  const told: number[] = [];
  const proxy = home.addNode('P', PROXY);
  const lamp = home.addNode('L', LAMP, ({ source }) => told.push(source));
  lamp.node!.subscriptions.add(GROUP);
  return { proxy, lamp, told, phone: connect(proxy) };
}

/**
 * Callers don't await this: with a sending time, the air's promise settles only once the fake
 * clock moves.
 */
const tell = (node: MeshNode, destination: number) =>
  node.send({ source: node.state.address, destination, pdu: ON, key: 0 });

test.each<[ProxyKind, 'everything' | 'its own', number[]]>([
  ['old', 'everything', []],
  ['newer', 'everything', [PHONE]],
  ['sound', 'everything', [PHONE, PROXY]],
  ['old', 'its own', [PHONE, PROXY]],
  ['newer', 'its own', [PHONE, PROXY]],
  ['sound', 'its own', [PHONE, PROXY]],
])('through an %s proxy whose phone hears %s, a lamp hears %j', async (kind, wanted, heard) => {
  const { proxy, told, phone } = homeOf(kind);
  if (wanted === 'everything') phone.configure(HIDE_NOTHING);
  for (const node of [phone.node, proxy.node!]) void tell(node, LAMP);
  await vi.runAllTimersAsync();
  expect(told).toEqual(heard);
  // A group gets both messages through every kind of proxy; only those for a single lamp can go
  // missing. `told` still holds the first round, hence the joined list.
  for (const node of [phone.node, proxy.node!]) void tell(node, GROUP);
  await vi.runAllTimersAsync();
  expect(told).toEqual([...heard, PHONE, PROXY]);
});

test.each<[ProxyKind, number]>([
  ['old', 3],
  ['newer', 3],
  ['sound', 4],
])('the list of an %s proxy takes %i of four addresses', async (kind, size) => {
  const { phone } = homeOf(kind);
  // Sending makes the phone's own address the first of the four; the groups are the other three.
  void tell(phone.node, GROUP);
  phone.configure({ type: 'add', addresses: OTHER_GROUPS });
  // Adding the same groups again must leave the size as it was.
  phone.configure({ type: 'add', addresses: OTHER_GROUPS });
  await vi.runAllTimersAsync();
  expect(phone.sizes).toEqual([size, size]);
});

// A message gets in while the wait is at most 19 * 150 = 2850 ms. Sent together, the 20th finds
// just that and the 21st finds 3000 ms, so 20 are lost. At 160 ms apart, each turn of 150 ms is
// over before the next message comes.
test.each([
  ['together', 0, 20],
  ['160 ms apart', 160, 40],
])('of 40 messages that leave the phone %s, the lamp gets %i', async (_name, pause, arrived) => {
  const air = new MeshAir();
  air.sendingTime = 150;
  const { told, phone } = homeOf('sound', air);
  for (let count = 0; count < 40; count++) {
    void tell(phone.node, LAMP);
    await vi.advanceTimersByTimeAsync(pause);
  }
  await vi.runAllTimersAsync();
  expect(told).toHaveLength(arrived);
});

// Each lamp sends its own message and then repeats those of the others. With 5, the last repeat
// starts after 4 * 150 = 600 ms, rounded to 1 s; with 16, after 2250 ms, rounded to 2 s. Old ones
// have forgotten some of the 16 by the time these are repeated, and so repeat them again.
test.each<[number, ProxyKind, number]>([
  [5, 'old', 1],
  [16, 'old', 14],
  [16, 'sound', 2],
])('after %i lamps have spoken at once, %s ones are busy for %i s', async (count, kind, seconds) => {
  const air = new MeshAir();
  air.sendingTime = 150;
  const home = new TestHome(new MemoryRadio(), air, kind);
  // Each lamp has two elements, so addresses closer than 2 would overlap.
  const lamps = Array.from({ length: count }, (_, index) => home.addNode(`${index}`, LAMP + 2 * index));
  const start = performance.now();
  for (const { node } of lamps) void tell(node!, GROUP);
  await vi.runAllTimersAsync();
  expect(Math.round((performance.now() - start) / 1000)).toBe(seconds);
});
