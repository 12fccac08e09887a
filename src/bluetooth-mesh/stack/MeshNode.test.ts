/*
 * Runs whole nodes against published sample messages, in both directions. A sender built from a
 * sample's address, IV index and sequence number must produce exactly the sample's network PDUs; a
 * second node with the same keys then decodes those PDUs and must hand up the original access
 * message once. Another test covers what a node delivers to itself. The hosts only record calls,
 * so no radio or timing is involved.
 */
import { hexToBytes as bytes, bytesToHex as hex } from '@noble/hashes/utils.js';
import { expect, test } from 'vitest';
import { MeshNode, type MeshNodeState, type NodeKey, type NodeMessage } from './MeshNode';
import { decodeNetworkPdu, encodeNetworkPdu, type NetworkMessage } from './network-layer/NetworkMessage';

const APPLICATION_KEY = '63964771734fbd76e3b40519d1d94a48';

/**
 * Every node gets the same network, device and application keys, so any two of them understand
 * each other. The arrays returned fill up as the node calls its host.
 */
function sampleNode(address: number, ivIndex: number, sequence: number) {
  const sent: NetworkMessage[] = [];
  const received: NodeMessage[] = [];
  const stored: MeshNodeState[] = [];
  // The sequence state carries the same IV index as the network state, so counting goes on at the
  // given number, which the samples depend on.
  const state: MeshNodeState = {
    address,
    elementCount: 1,
    networkKey: '7dd7364cd842ad18c17c2b820c84c3d6',
    deviceKey: '9d6dd0e96eb25dc19a40ed9914f8f03f',
    applicationKeys: [{ index: 0x123, key: APPLICATION_KEY }],
    iv: { ivIndex, isIvUpdating: false },
    sequence: { ivIndex, next: sequence },
  };
  const node = new MeshNode(state, {
    // The void operator drops the new length that push returns; a number doesn't fit the declared
    // result, a promise or nothing.
    transmit: (message) => void sent.push(message),
    received: (message) => received.push(message),
    stateChanged: (changed) => stored.push(changed),
  });
  return { node, sent, received, stored };
}

const LABEL_1 = '0073e7e4d8b9440faf8415df4c56c0e1';
const LABEL_2 = 'f4a002c7fb1e4ca0a469a021de0db875';

/**
 * Numbers describe the first PDU. The access payload is in the clear, and the network PDUs are
 * complete, one for each segment in sending order.
 */
interface Sample {
  iv: number;
  ttl: number;
  sequence: number;
  source: number;
  destination: number;
  key: NodeKey;
  access: string;
  network: string[];
  /**
   * When given, the destination must be the virtual address computed from it.
   */
  label?: string;
  micLength?: 8;
}

/**
 * The keys serve as test titles. Segments use up consecutive sequence numbers: Message #24 starts
 * at 0x07080d, so its second PDU has 0x07080e.
 */
const SAMPLES: Record<string, Sample> = {
  '8.3.6 Message #6: Config AppKey Add in two segments': {
    iv: 0x12345678,
    ttl: 4,
    sequence: 0x3129ab,
    source: 0x0003,
    destination: 0x1201,
    key: 'device',
    access: '0056341263964771734fbd76e3b40519d1d94a48',
    network: [
      '68cab5c5348a230afba8c63d4e686364979deaf4fd40961145939cda0e',
      '681615b5dd4a846cae0c032bf0746f44f1b8cc8ce5edc57e55beed49c0',
    ],
  },
  '8.3.16 Message #16: Config AppKey Status': {
    iv: 0x12345678,
    ttl: 11,
    sequence: 0x000006,
    source: 0x1201,
    destination: 0x0003,
    key: 'device',
    access: '800300563412',
    network: ['68e80e5da5af0e6b9be7f5a642f2f98680e61c3a8b47f228'],
  },
  '8.3.18 Message #18: Health Current Status to all nodes': {
    iv: 0x12345678,
    ttl: 3,
    sequence: 0x000007,
    source: 0x1201,
    destination: 0xffff,
    key: 0x123,
    access: '0400000000',
    network: ['6848cba437860e5673728a627fb938535508e21a6baf57'],
  },
  '8.3.19 Message #19: Health Current Status with faults': {
    iv: 0x12345678,
    ttl: 3,
    sequence: 0x000009,
    source: 0x1201,
    destination: 0xffff,
    key: 0x123,
    access: '04000000010703',
    network: ['68110edeecd83c3010a05e1b23a926023da75d25ba91793736'],
  },
  '8.3.20 Message #20: the same under the former IV index': {
    iv: 0x12345677,
    ttl: 3,
    sequence: 0x070809,
    source: 0x1234,
    destination: 0xffff,
    key: 0x123,
    access: '04000000010703',
    network: ['e85cca51e2e8998c3dc87344a16c787f6b08cc897c941a5368'],
  },
  '8.3.21 Message #21: vendor command to a group': {
    iv: 0x12345677,
    ttl: 3,
    sequence: 0x07080a,
    source: 0x1234,
    destination: 0xc105,
    key: 0x123,
    access: 'd50a0048656c6c6f',
    network: ['e84e8fbe003f58a4d61157bb76352ea6307eebfe0f30b83500e9'],
  },
  '8.3.22 Message #22: vendor command to a virtual address': {
    iv: 0x12345677,
    ttl: 3,
    sequence: 0x07080b,
    source: 0x1234,
    destination: 0xb529,
    key: 0x123,
    access: 'd50a0048656c6c6f',
    label: LABEL_1,
    network: ['e8d85caecef1e3ed31f3fdcf88a411135fea55df730b6b28e255'],
  },
  '8.3.23 Message #23: vendor command to another virtual address': {
    iv: 0x12345677,
    ttl: 3,
    sequence: 0x07080c,
    source: 0x1234,
    destination: 0x9736,
    key: 0x123,
    access: 'd50a0048656c6c6f',
    label: LABEL_2,
    network: ['e877a48dd5fe2d7a9d696d3dd16a75489696f0b70c711b881385'],
  },
  '8.3.24 Message #24: vendor command with a check value of 64 bits': {
    iv: 0x12345677,
    ttl: 3,
    sequence: 0x07080d,
    source: 0x1234,
    destination: 0x9736,
    key: 0x123,
    access: 'ea0a00576f726c64',
    label: LABEL_2,
    micLength: 8,
    network: [
      'e8624e65bb8c1794e998b4081f47a35251fdd3896d99e4db489b918599',
      'e8a7d0f0a2ea42dc2f4dd6fb4db33a6c088d023b47',
    ],
  },
};

test('a node hears what one of its elements says to a group of another', async () => {
  const { node, sent, received } = sampleNode(0x0010, 0, 0);
  node.subscriptions.add(0xc001);
  const message = { source: 0x0010, key: 0x123, pdu: bytes('820301'), label: undefined };
  // Three cases: a subscribed group, a group nobody here listens to, and the node's own address.
  for (const destination of [0xc001, 0xc002, 0x0010]) await node.send({ ...message, destination });
  // Local delivery is queued as a microtask before send returns, so even the last message has
  // arrived by now.
  expect(received.map(({ destination }) => destination)).toEqual([0xc001, 0x0010]);
  // The node's own address stays off the air, while a subscribed group is both heard locally and
  // transmitted.
  expect(sent.map(({ destination }) => destination)).toEqual([0xc001, 0xc002]);
});

test.each(Object.entries(SAMPLES))('%s', async (_name, sample) => {
  const { iv, ttl, sequence, source, destination, key, access, network, micLength } = sample;
  const label = sample.label ? bytes(sample.label) : undefined;
  const sender = sampleNode(source, iv, sequence);
  const message = { source, destination, key, pdu: bytes(access), label };
  const sending = sender.node.send({ ...message, ttl, micLength });
  // Sending isn't awaited to its end, since nobody acknowledges segments here. Two turns of the
  // microtask queue let both segments of the longer samples go out, the second after the
  // transmission of the first is done.
  await Promise.resolve();
  await Promise.resolve();
  expect(sender.sent.map((pdu) => hex(encodeNetworkPdu(pdu)))).toEqual(network);
  sender.node.stop();
  // Stopping may make the pending send reject, which is no failure of the test.
  await sending.catch(() => {});

  // A unicast destination becomes the receiver's own address; for groups any other unicast address
  // will do. The receiver is at IV index 0x12345678 throughout, so samples sent under 0x12345677
  // also test the step back to the former index: their lowest bit is 1, its own is 0.
  const receiver = sampleNode(destination < 0x8000 ? destination : 0x0042, 0x12345678, 0);
  if (label) expect(receiver.node.subscribeToLabel(label)).toBe(destination);
  else receiver.node.subscriptions.add(destination);
  for (const pdu of network) {
    // Passing forReceived on without its object works because it is an arrow function held in a
    // property.
    const { keys, ivIndex } = receiver.node;
    receiver.node.receive(decodeNetworkPdu(bytes(pdu), keys, ivIndex.forReceived)!);
  }
  // One message even from two segments, delivered synchronously. An undefined label counts as
  // equal to a missing one.
  expect(receiver.received).toEqual([message]);
});
