/*
 * Compares the time to seal and open one mesh message with the time of the bare AES blocks it
 * needs. What is left above 1 is the cost of everything around the cipher. Each round times both
 * kinds of work one after the other and keeps their quotient, so the speed of the machine largely
 * cancels out. The result is the middle of the rounds after a warm-up.
 */
import { unsafe } from '@noble/ciphers/aes.js';
import { APPLICATION_KEY, NETWORK_KEY } from '@/bluetooth-mesh/device/testHome';
import { NetworkKeys } from '@/bluetooth-mesh/stack/network-layer/NetworkKeys';
import { decodeNetworkPdu, encodeNetworkPdu } from '@/bluetooth-mesh/stack/network-layer/NetworkMessage';
import { openAccess, sealAccess } from '@/bluetooth-mesh/stack/transport-layer/accessSecurity';
import { accessHeader } from '@/bluetooth-mesh/stack/transport-layer/lowerPdu';
import { applicationKey } from '@/bluetooth-mesh/stack/transport-layer/TransportKey';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import type { Measurement } from './run.mts';

/**
 * Of the 60 rounds the first 20 are dropped while the engine still optimises, which leaves 40
 * quotients.
 */
const ROUNDS = 60;
const WARM_UP = 20;
const MESSAGES = 2000;
/** Per layer the check value takes two blocks and the text two; the header takes one. Twice, since it is read again. */
const BLOCKS = 2 * (4 + 4 + 1);

export async function run(): Promise<Measurement[]> {
  const ratios: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const ratio = timeOf(passMessage) / timeOf(encryptBlocks);
    if (round >= WARM_UP) ratios.push(ratio);
  }
  ratios.sort((a, b) => a - b);
  const value = ratios[Math.floor(ratios.length / 2)] ?? Number.NaN;
  return [{ name: 'Mesh: one message against its AES blocks', value, unit: 'times as long' }];
}

/**
 * Keys are prepared once, outside the clock, so deriving them doesn't count as part of a message.
 */
const keys = NetworkKeys.from(Uint8Array.from(fromHex(NETWORK_KEY)));
const key = applicationKey(Uint8Array.from(fromHex(APPLICATION_KEY)));
const text = Uint8Array.of(0x82, 0x02, 1, 7);

/** Seals a message as its sender does, and opens it as its receiver does. */
function passMessage(sequence: number): void {
  // The loop's index serves as sequence number, so the messages of a round differ from one another
  // although their text is the same.
  const context = { ivIndex: 5, sequence, source: 0x7fff, destination: 0x0010, micLength: 4 } as const;
  const sealed = sealAccess(key, context, text);
  // One byte more than the sealed text, for the header in front. The receiving half skips that
  // byte again with subarray(1).
  const payload = new Uint8Array(1 + sealed.length);
  payload[0] = accessHeader(key.aid);
  payload.set(sealed, 1);
  const pdu = encodeNetworkPdu({ ...context, keys, isControl: false, ttl: 7, payload });
  const message = decodeNetworkPdu(pdu, keys, () => context.ivIndex);
  const opened = message && openAccess(key, { ...message, micLength: 4 }, message.payload.subarray(1));
  // The fourth byte of the text is 7. A message that couldn't be decoded or opened gives undefined
  // and fails here too.
  if (opened?.[3] !== 7) throw new Error('The message has changed on its way');
}

/**
 * Expanded once, so that the comparison holds nothing but blocks.
 */
const schedule = unsafe.expandKeyLE(Uint8Array.from(fromHex(NETWORK_KEY)));

function encryptBlocks(index: number): void {
  // Each block encrypts the result of the one before, so none can be left out or run ahead. With
  // 18 blocks for a message, a round makes 36,000.
  let words = { s0: index, s1: 0, s2: 0, s3: 0 };
  for (let i = 0; i < BLOCKS; i++) words = unsafe.encrypt(schedule, words.s0, words.s1, words.s2, words.s3);
}

function timeOf(work: (index: number) => void): number {
  const start = performance.now();
  for (let i = 0; i < MESSAGES; i++) work(i);
  return performance.now() - start;
}
