/*
 * Checks the messages against their bytes in both directions, then the payloads that have to be
 * refused, the links between opcodes, answers and models, and what the texts of a message reveal.
 * The table `cases` carries most of the weight: each entry is encoded, compared, parsed and
 * compared again. The tests share only constants and two small helpers, so they can run in any
 * order.
 */
import { expect, test } from 'vitest';
import { ApplicationKey } from '../values/ApplicationKey';
import { BLOBBlockSizeLog, BLOBChunkFormat, BLOBClientMTUSize, BLOBIdentifier } from '../values/blob';
import { fromHex, toHex } from '../values/bytes';
import { HealthFaultValue } from '../values/HealthFaultValue';
import { KvoProperty } from '../values/KvoProperty';
import { MeshAddress } from '../values/MeshAddress';
import { ModelId } from '../values/ModelId';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '../values/meshTime';
import { Period } from '../values/Period';
import { PropertyValue } from '../values/PropertyValue';
import { GenericUserPropertyKey, LightLCPropertyKey, PropertyId } from '../values/properties';
import { Retransmit } from '../values/Retransmit';
import { ScheduledTime } from '../values/ScheduledTime';
import { Transition, TransitionResolution } from '../values/Transition';
import { Vendors } from '../values/Vendors';
import type { AccessMessage } from './AccessMessage';
import type { MessageLine } from './MessageLine';
import { Messages, messageLines } from './Messages';
import { answerTo, OpcodeToModelMap } from './opcodes';
import { encodePdu, parseAccessMessage, parsePdu } from './parse';

/**
 * Each index has three different digits, so the bytes show how two of them share three bytes:
 * 0x456 in the low 12 bits and 0x123 above it give 56 34 12.
 */
const key = ApplicationKey.fromJSON({
  index: 0x123,
  boundNetKey: 0x456,
  key: '63964771734fbd76e3b40519d1d94a48',
});
/**
 * Its two bytes differ, so a swapped order would show: it travels as 01 12.
 */
const element = MeshAddress.fromString('1201');
/**
 * Travels as 42: two steps in the low six bits, and the resolution 1 in the two bits above them.
 */
const twoSeconds = Transition.fromSteps(2, TransitionResolution.Seconds);
const m = Messages;

/**
 * The expected strings are in lower case, so the result is brought to it before they are compared.
 */
const pduOf = ({ opcode, payload }: AccessMessage) => toHex(encodePdu(opcode.value, payload)).toLowerCase();
/**
 * Works only for bytes that hold a whole opcode: where `parsePdu` gives undefined, taking its
 * result apart throws.
 */
const parse = (pdu: number[]) => {
  const { opcode, payload } = parsePdu(pdu)!;
  return parseAccessMessage(opcode, payload);
};

/**
 * Each PDU must be exactly what encoding gives, so an input with a second spelling doesn't belong
 * here. Some entries stand for an edge: 300 as a transaction number wraps to 2c, and the level
 * -32768 becomes 0x8000, sent as 00 80. The missing chunks 3, 7 and 9 are bits of 88 02 in one
 * format, while 3 and 0x80 are 03 c2 80 in the other. In the cadence without percentages, 104 bits
 * are left at the first delta, and (104 - 8) / 4 makes it 24 bits wide.
 */
const cases: [pdu: string, message: AccessMessage][] = [
  // Sample data of the Mesh Profile specification.
  ['0056341263964771734fbd76e3b40519d1d94a48', m.AppKeyAdd(key, 0x456)],
  ['800300563412', m.AppKeyStatus(0, 0x456, 0x123)],
  ['0400000000', m.HealthCurrentStatus(0, 0, [0])],
  [
    '02000c001a0001000800030000010501000000800100001003103f002a00',
    m.CompositionDataStatus({
      companyIdentifier: 0x000c,
      productIdentifier: 0x001a,
      vendorIdentifier: 0x0001,
      replayListSize: 8,
      features: 3,
      elements: [
        {
          location: 0x0100,
          sigModels: [0x0000, 0x8000, 0x0001, 0x1000, 0x1003].map(ModelId.fromNumber),
          vendorModels: [ModelId.ofVendor(0x003f, 0x002a)],
        },
      ],
    }),
  ],

  ['800800', m.CompositionDataGet()],
  ['801301', m.GATTProxySet(true)],
  ['80240c', m.NetworkTransmitSet(Retransmit.fromCount(4, 1))],
  ['8027010f', m.RelaySet(1, Retransmit.fromCount(9, 1))],
  ['80430010000200', m.NetKeyList([0, 1, 2])],
  ['803d01122301e9070010', m.ModelAppBind(element, Vendors.orvanta.KVO_PROPERTIES_SERVER, key)],
  ['803e05011223010010', m.ModelAppStatus(5, element, 0x123, ModelId.mesh.GENERIC_ON_OFF_SERVER)],
  [
    '03011201c00000ff00210010',
    m.ModelPublicationSet(
      element,
      0xc001,
      0,
      false,
      255,
      Period.fromSteps(0, 0),
      Retransmit.fromCount(1, 4),
      ModelId.mesh.GENERIC_ON_OFF_SERVER,
    ),
  ],
  ['801b011201c00013', m.ModelSubscriptionAdd(element, 0xc001, ModelId.mesh.LIGHT_LIGHTNESS_SERVER)],
  ['0500e90701', m.HealthFaultStatus(0, Vendors.ids.orvanta, [HealthFaultValue.BatteryLowWarning])],

  ['8203012c', m.GenericOnOffSetUnacknowledged(true, 300)],
  ['820300054200', m.GenericOnOffSetUnacknowledged(false, 5, twoSeconds, 0)],
  ['820401', m.GenericOnOffStatus(true)],
  ['8204010042', m.GenericOnOffStatus(true, false, twoSeconds)],
  ['8206008000', m.GenericLevelSet(-32768, 0)],
  ['8209feffffff01', m.GenericDeltaSet(-2, 1)],
  ['820c9cff070000', m.GenericMoveSetUnacknowledged(-100, 7, Transition.fromSteps(0, 0), 0)],
  ['822f0e00', m.GenericUserPropertyGet(GenericUserPropertyKey.DeviceFirmwareRevision)],
  ['4e0e0001342e31312e380000', m.GenericUserPropertyStatus(0x0e, 1, PropertyValue.fromText('4.11.8', 8))],
  ['4e0e00', m.GenericUserPropertyStatus(0x0e)],

  ['824cffffff', m.LightLightnessSet(65535, 255)],
  ['825f30758c0a000001', m.LightCtlSetUnacknowledged(30000, 2700, 0, 1)],
  ['827800803412ffff', m.LightHslStatus(0x8000, 0x1234, 0xffff)],
  [
    '6235000000003f',
    m.LightLCPropertySet(
      LightLCPropertyKey.LightControlRegulatorKpu,
      new Uint8Array(Float32Array.of(0.5).buffer),
    ),
  ],

  ['8243020003', m.SceneRecallUnacknowledged(2, 3)],
  ['824500020002000300', m.SceneRegisterStatus(0, 2, [2, 3])],
  [
    '6042fe7f703ce013450000',
    m.SchedulerActionSet(
      2,
      ScheduledTime(
        100,
        0xfff,
        0,
        7,
        30,
        0,
        0x1f,
        1,
        Transition.fromSteps(5, TransitionResolution.Seconds),
        0,
      ),
    ),
  ],
  ['5f02', m.SchedulerActionStatus(2)],
  [
    '5ce5e63631008000480244',
    m.TimeSet(
      TaiSeconds.fromDate(new Date('2026-03-01T12:00:00.500Z')),
      128,
      0,
      false,
      TaiUtcDelta.fromCurrent(),
      TimeZoneOffset.fromDateTimezoneOffset(-60),
    ),
  ],
  ['5d0000000000', m.TimeStatus(0)],
  ['8240240124010000000000', m.TaiUtcDeltaStatus(37, 37, 0)],

  [
    '514d00236145010203',
    m.SensorDescriptorStatus([
      {
        propertyId: PropertyId.PresenceDetected,
        sensorPositiveTolerance: 0x123,
        sensorNegativeTolerance: 0x456,
        sensorSamplingFunction: 1,
        sensorMeasurementPeriod: 2,
        sensorUpdateInterval: 3,
      },
    ]),
  ],
  [
    '52a00901c409e80300ff3412',
    m.SensorStatus([
      { propertyId: PropertyId.PresenceDetected, raw: [1] },
      { propertyId: PropertyId.PresentAmbientLightLevel, raw: [0xe8, 0x03, 0x00] },
      { propertyId: 0x1234, raw: [] },
    ]),
  ],
  [
    '574e00820a0014000a000000102700',
    m.SensorCadenceStatus(
      PropertyId.PresentAmbientLightLevel,
      2,
      1,
      [10, 0],
      [20, 0],
      10,
      [0, 0, 0],
      [16, 39, 0],
    ),
  ],
  [
    '574e00020100000200000a000000102700',
    m.SensorCadenceStatus(0x4e, 2, 0, [1, 0, 0], [2, 0, 0], 10, [0, 0, 0], [16, 39, 0]),
  ],

  [
    '83018001000000000000004006000019ffff',
    m.BLOBTransferStart(2, BLOBIdentifier.of(1), 1600, BLOBBlockSizeLog.of(25), BLOBClientMTUSize.of(65535)),
  ],
  ['6780000008008802', m.BLOBBlockStatus(0, BLOBChunkFormat.SomeMissing, 0, 8, [3, 7, 9])],
  ['67c00000080003c280', m.BLOBBlockStatus(0, BLOBChunkFormat.EncodedMissing, 0, 8, [3, 0x80])],

  ['c3e9070100000000', m.KvoPropertySet(KvoProperty.ids.ModelUnBindAll, [0, 0, 0])],
];

// `toEqual` takes two functions for equal only if they are the same one, so the built and the
// parsed message have to share their `isAnswer`.
test.each(cases)('%s', (pdu, message) => {
  expect(pduOf(message)).toBe(pdu);
  expect(parse(fromHex(pdu))).toEqual(message);
});

// The round trip above would pass even if two fields had swapped names, so this reads some by
// name. `toMatchObject` ignores the parameters that aren't listed. The byte 21, for example, is
// the count 1 in three bits plus 4 interval steps above them: 1 + 4 * 8 = 33.
test.each([
  ['514d00236145010203', { sensorDescriptors: [{ propertyId: 0x4d, sensorPositiveTolerance: 0x123 }] }],
  ['574e00820a0014000a000000102700', { triggerDeltaUp: 20, minInterval: 10, fastCadenceHigh: 10000 }],
  [
    '5de5e63631008000480244',
    { taiSeconds: 825681637, rest: { subseconds: 128, taiUtcDelta: 37, timezoneOffset: 4 } },
  ],
  [
    '801900011201c00000ff00210010',
    { publishAddress: 0xc001, ttl: 255, retransmit: { count: 1, intervalSteps: 4 } },
  ],
  ['4e0e0001342e31312e380000', { propertyAccess: 1, propertyValue: { raw: fromHex('342e31312e380000') } }],
])('%s has its parameters by name', (pdu, parameters) => {
  expect(parse(fromHex(pdu))).toMatchObject(parameters);
});

// Most of these are cut short or carry a byte too many; one is a composition page other than 0. A
// transition without its delay is refused as well, since optional fields come together. In the
// sensor status, a6 announces four bytes and one follows. The surplus byte of the cadence leaves
// 112 bits at the first delta, and (112 - 8) / 4 = 26 is no whole number of bytes.
test.each([
  ['GenericOnOffSet', '01'],
  ['GenericOnOffSet', '012c42'],
  ['GenericOnOffSet', '012c420000'],
  ['GenericOnOffGet', '00'],
  ['AppKeyAdd', '56341263964771734fbd76e3b40519d1d94a'],
  ['ModelSubscriptionAdd', '011201c0e90700'],
  ['CompositionDataStatus', '000c001a0001000800030000010501000000800100'],
  ['CompositionDataStatus', '010c001a000100080003000001'],
  ['SchedulerActionSet', '42fe7f703ce0134500'],
  ['TimeStatus', 'e5e636310080'],
  ['SensorStatus', 'a60901'],
  ['SensorCadenceStatus', '4e00020100000200000a000000102700ff'],
] as const)('%s refuses the payload %s', (name, payload) => {
  expect(Messages[name].from(fromHex(payload))).toBeUndefined();
});

// Has no `expect`: an exception is what fails it. Refused payloads are fine here.
test('no payload makes the parser throw', () => {
  let seed = 1;
  const randomByte = () => {
    // A fixed seed gives the same bytes on each run, so a failure can be repeated. The product
    // stays below 2 ** 53 and is therefore exact.
    seed = (seed * 48271) % 0x7fffffff;
    return seed % 256;
  };
  for (const { opcode } of Object.values(messageLines)) {
    for (let length = 0; length < 40; length++) {
      parseAccessMessage(opcode, Array.from({ length }, randomByte));
    }
  }
});

test('each message has an opcode of its own, and each answer is a message', () => {
  const lines: MessageLine[] = Object.values(messageLines);
  // Predicates compare nothing but the opcode, so two messages with the same one couldn't be told
  // apart.
  expect(new Set(lines.map(({ opcode }) => opcode)).size).toBe(lines.length);
  const unanswered = lines.filter(({ opcode, answer }) => answer && answerTo(opcode) === undefined);
  // Comparing with an empty list, not a count, makes a failure show the lines at fault.
  expect(unanswered).toEqual([]);
});

test('a company message that the tables lack keeps its bytes; other unknown opcodes are dropped', () => {
  const status = parse(fromHex('c5270502a003fe'));
  expect(status).toMatchObject({
    opcode: { value: 0xc52705, raw: [0xc5, 0x27, 0x05] },
    payload: [2, 0xa0, 3, 0xfe],
  });
  // Here the opcode is whole but in no table, and it isn't a company's, so there is no message at
  // all.
  expect(parse(fromHex('82ff01'))).toBeUndefined();
  // Calls `parsePdu` itself because the helper would throw. `82` and `c527` break off within
  // opcodes of two and three bytes. The second argument names the PDU in a failure.
  for (const pdu of ['', '7f00', '82', 'c527']) expect(parsePdu(fromHex(pdu)), pdu).toBeUndefined();
});

test('predicates tell the kind of a message and its answer, and opcodes lead to its model', () => {
  // The declared type hides the parameters, so the next line compiles only if the predicate
  // narrows it.
  const status: AccessMessage = m.LightCtlStatus(1, 2700);
  expect(m.isLightCtlStatus(status) && status.presentTemperature).toBe(2700);
  expect(m.isLightHslStatus(status)).toBe(false);
  // Both requests see the same status, and only the one whose answer it is may accept it.
  expect([m.LightCtlGet(), m.LightHslGet()].map(({ opcode }) => opcode.isAnswer(status))).toEqual([
    true,
    false,
  ]);
  // @ts-expect-error Nobody answers it.
  expect(m.LightCtlSetUnacknowledged(1, 2700, 0, 0).opcode.isAnswer).toBeUndefined();
  expect(OpcodeToModelMap.get(status.opcode.value)).toBe(ModelId.mesh.LIGHT_CTL_SERVER.asNumber);
  expect(OpcodeToModelMap.get(0xc52705)).toBeUndefined();
});

test('no text of a message tells a key, a property of the maker or unknown bytes', () => {
  // The test below looks for these bytes in hexadecimal and in decimal, where the first two are
  // 222 and 173.
  const password = [0xde, 0xad, 0xbe, 0xef];
  const messages = [
    m.AppKeyAdd(key, 0),
    m.KvoPropertySet(KvoProperty.ids.GatewayWifi, password),
    m.KvoPropertyStatus(KvoProperty.ids.GatewayWifi, 0, password),
    parseAccessMessage(0xc52705, password)!,
  ];
  for (const message of messages) {
    // The two texts come from different methods, `toString` and `toJSON`, and each has to leave
    // the secrets out by itself.
    for (const text of [String(message), JSON.stringify({ message })]) {
      // Makes sure that the text still names the message; an empty one would pass the next check.
      expect(text).toContain(message.opcode.debugDescription);
      expect(text).not.toMatch(/222|173|deadbeef|63964771|99,150/i);
    }
  }
  // Ordinary parameters stay readable. The text shows 44, the number in the payload (300 - 256),
  // and omits the optional fields that weren't given.
  expect(String(m.GenericOnOffSet(true, 300))).toBe('GenericOnOffSet {"on":true,"transactionId":44}');
});

test('a value that its field cannot hold is an error, not another value', () => {
  expect(() => m.LightLightnessSet(65536, 0)).toThrow(RangeError);
  // Each comparison with NaN is false, so the range check has to be a negated one to catch it.
  expect(() => m.LightLightnessSet(Number.NaN, 0)).toThrow(RangeError);
  // As an unsigned number 32768 would fit 16 bits and be read back as -32768, so signed fields
  // check their upper limit themselves.
  expect(() => m.GenericLevelSet(32768, 0)).toThrow(RangeError);
  // Rounding comes before the range check, and the message shows the rounded value because it is
  // read from the payload.
  expect(m.LightLightnessSet(65534.6, 0).lightness).toBe(65535);
});
