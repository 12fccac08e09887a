/*
 * Lets both sides provision each other in memory, and compares the PDUs and the device key with
 * fixed samples. `pair` joins two dialogues so that what one writes the other receives, and can
 * alter what the device says to provoke refusals. Further tests look at the timing of the key
 * calculation, at a device that echoes and at one that is silent. Those that fake the clock give
 * it back at their end.
 */
import { hexToBytes as bytes, bytesToHex as hex } from '@noble/hashes/utils.js';
import { expect, test, vi } from 'vitest';
import { beProvisioned } from './beProvisioned';
import { KeyPair } from './KeyPair';
import { freshEntropy, Provisioner, type ProvisioningEntropy } from './Provisioner';
import { ProvisioningDialogue } from './ProvisioningDialogue';

const PROVISIONER_KEY =
  '2c31a47b5779809ef44cb5eaaf5c3e43d5f8faad4a8794cb987e9b03745c78dd919512183898dfbecd52e2408e43871fd021109117bd3ed4eaf8437743715d4f';
const DEVICE_KEY =
  'f465e43ff23d3f1b9dc7dfc04da8758184dbc966204796eccf0d6cf5e16500cc0201d048bcbbd899eeefc424164e33c201c2b010ca6b4d43a8a155cad8ecb279';

/**
 * Fixed keys and random numbers make every PDU repeatable. Each call of `keyPair` makes a new pair
 * from the same secret.
 */
const fixed = (secretKey: string, random: string): ProvisioningEntropy => ({
  keyPair: () => new KeyPair(bytes(secretKey)),
  random: () => bytes(random),
});

const DATA = {
  networkKey: bytes('efb2255e6422d330088e09bb015ed707'),
  networkKeyIndex: 0x0567,
  iv: { ivIndex: 0x01020304, isIvUpdating: false },
  address: 0x0b0c,
};

/** Both sides and every PDU between them; `meddle` may change what the device says. */
function pair(meddle = (pdu: Uint8Array): Uint8Array | undefined => pdu) {
  const said: string[] = [];
  // `device` is declared further down, which works because nothing is written before both
  // dialogues exist.
  const toDevice = (pdu: Uint8Array) => {
    said.push(hex(pdu));
    device.receive(pdu);
  };
  const toProvisioner = (pdu: Uint8Array) => {
    said.push(hex(pdu));
    // Noted before it is changed, so `said` holds what the device really said. `undefined`
    // swallows the PDU, while an empty array still arrives.
    const changed = meddle(pdu);
    if (changed) provisioner.receive(changed);
  };
  const provisioner = new ProvisioningDialogue(toDevice);
  const device = new ProvisioningDialogue(toProvisioner);
  return { said, provisioner, device };
}

test('8.7 PB-ADV provisioning sample data, from 8.7.3 Invite to 8.7.13 Complete', async () => {
  const { said, provisioner, device } = pair();
  const identify = vi.fn();
  // Not awaited yet: it can go on only while the provisioner below asks.
  const node = beProvisioned(device, {
    elementCount: 1,
    identify,
    entropy: fixed(
      '529aa0670d72cd6497502ed473502b037e8803b5c60829a5a3caa219505530ba',
      '55a2a2bca04cd32ff6f346bd0a0c1a3a',
    ),
  });
  const entropy = fixed(
    '06a516693c9aa31a6084545d0c5db641b48572b97203ddffb7ac73f7d0457663',
    '8b19ac31d58b124c946209b5db1021b9',
  );
  const session = new Provisioner(provisioner, entropy);
  expect((await session.identify(0)).numberElements).toBe(1);
  const deviceKey = await session.provision(DATA);

  // The first byte is the type. Where a type comes twice, the provisioner's PDU is the first. The
  // one with 07 carries 33 bytes: 25 of data and 8 that sealing adds.
  expect(said).toEqual([
    '0000',
    '010100010000000000000000',
    '020000000000',
    `03${PROVISIONER_KEY}`,
    `03${DEVICE_KEY}`,
    '05b38a114dfdca1fe153bd2c1e0dc46ac2',
    '05eeba521c196b52cc2e37aa40329f554e',
    '068b19ac31d58b124c946209b5db1021b9',
    '0655a2a2bca04cd32ff6f346bd0a0c1a3a',
    '07d0bd7f4a89a2ff6222af59a90a60ad58acfe3123356f5cec2973e0ec50783b10c7',
    '08',
  ]);
  expect(hex(deviceKey)).toBe('0520adad5e0142aa3e325087b4ec16d8');
  expect(await node).toEqual({ ...DATA, deviceKey });
  expect(identify).toHaveBeenCalledWith(0);
});

test('a key pair is prepared in short pieces, and ready at once when it is needed earlier', () => {
  vi.useFakeTimers();
  const secretKey = bytes('06a516693c9aa31a6084545d0c5db641b48572b97203ddffb7ac73f7d0457663');
  // At 0 nothing is prepared, and the getter does all 256 bits. After 100 ms, 12 pieces of 8 bits
  // are done, one each 8 ms, and the getter does the other 160. All 32 pieces take 256 ms, so
  // 10,000 is past the end.
  for (const milliseconds of [0, 100, 10_000]) {
    const keyPair = new KeyPair(secretKey);
    keyPair.prepare();
    vi.advanceTimersByTime(milliseconds);
    expect(hex(keyPair.publicKey)).toBe(PROVISIONER_KEY);
    // Timers still pending find no bits left and must not change the key.
    vi.runAllTimers();
    expect(hex(keyPair.publicKey)).toBe(PROVISIONER_KEY);
  }
  vi.useRealTimers();
});

test('the key pair is made while the device shows itself, not when it is needed', async () => {
  vi.useFakeTimers();
  const { provisioner, device } = pair();
  beProvisioned(device, { elementCount: 1, identify: () => {} }).catch(() => {});
  const keyPair = new KeyPair();
  await new Provisioner(provisioner, { ...freshEntropy, keyPair: () => keyPair }).identify(5);
  // More than the 256 ms that all pieces take together.
  vi.advanceTimersByTime(500);
  // Reads private fields by name, as asking for `publicKey` would itself do the work.
  expect(keyPair).toMatchObject({ ownPoint: { bitsDone: 256 } });
  vi.useRealTimers();
});

const replaced = (type: number, change: (pdu: Uint8Array) => Uint8Array | undefined) => (pdu: Uint8Array) =>
  pdu[0] === type ? change(pdu) : pdu;

test.each([
  ['a public key that is no point of the curve', replaced(3, (pdu) => pdu.with(5, pdu[5]! ^ 1))],
  ['a forged confirmation', replaced(5, (pdu) => pdu.with(5, pdu[5]! ^ 1))],
  ['a PDU that is cut off', replaced(5, (pdu) => pdu.subarray(0, 9))],
  ['a PDU out of turn', replaced(3, () => Uint8Array.of(8))],
  ['a refusal', replaced(3, () => Uint8Array.of(9, 5))],
  ['an empty PDU', replaced(3, () => new Uint8Array(0))],
])('ends without a node after %s', async (_name, meddle) => {
  const { provisioner, device } = pair(meddle);
  const node = beProvisioned(device, { elementCount: 2, identify: () => {} });
  // Handled early, so that a rejection before the last line doesn't count as unhandled.
  node.catch(() => {});
  const session = new Provisioner(provisioner);
  await session.identify(5);
  await expect(session.provision(DATA)).rejects.toThrow();
  // The provisioner gives up without telling the device, which would otherwise wait out its
  // minute. A device that is still calculating meets the failure at its next `expect`.
  device.end('The link is gone');
  await expect(node).rejects.toThrow();
});

test('a device that answers with what it hears is refused', async () => {
  let heard: Uint8Array[] = [];
  const dialogue: ProvisioningDialogue = new ProvisioningDialogue((pdu) => {
    heard.push(pdu);
    if (pdu[0] === 0) dialogue.receive(bytes('010100010000000000000000'));
    // The repeated public key already ends it, so neither confirmation nor random number is sent.
    if (pdu[0] === 3 || pdu[0] === 5 || pdu[0] === 6) dialogue.receive(pdu);
  });
  const session = new Provisioner(dialogue);
  await session.identify(0);
  heard = [];
  await expect(session.provision(DATA)).rejects.toThrow('repeats');
  expect(heard.some((pdu) => pdu[0] === 7)).toBe(false);
});

test('a silent device is given up after a minute', async () => {
  vi.useFakeTimers();
  // The expectation is attached before the clock moves, so the rejection finds a handler.
  const result = expect(new Provisioner(new ProvisioningDialogue(() => {})).identify(5)).rejects.toThrow(
    'silent',
  );
  // The asynchronous form lets pending promises go on first: the timer of the wait is set only
  // after the awaited send.
  await vi.advanceTimersByTimeAsync(60_000);
  await result;
  vi.useRealTimers();
});
