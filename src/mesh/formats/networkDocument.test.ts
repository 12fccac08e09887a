/*
 * Checks the schema of a whole network document against a sample home. Most tests take a copy of
 * it, change one place through homeWith, and then decode, encode or do both. The tables cover
 * values that must survive unchanged, values that must be refused with their path, fields that get
 * lost, and fields that are filled in for older records. Paths count on the order of nodes and
 * groups in the sample, so reordering it breaks them.
 */
import { cloneDeep, get, pick, set, toPath, unset } from 'lodash';
import { expect, test } from 'vitest';
import home from '../fixtures/home.json';
import {
  decodeLinvoJsonSync,
  decodeLinvoSync,
  encodeLinvoJsonSync,
  encodeLinvoSync,
  type NetworkDocument,
} from './networkDocument';

/**
 * A symbol can't be mistaken for a value under test, as null could, which some rows set on
 * purpose.
 */
const missing = Symbol('no such key');

function homeWith(path: string, value: unknown): unknown {
  // All tests share the imported sample, and set and unset change their argument in place.
  const document = cloneDeep(home);
  // Removes the key itself; setting it to undefined would leave it there.
  if (value === missing) unset(document, path);
  else set(document, path, value);
  return document;
}

test('a whole network reads and writes as the same text', () => {
  const text = JSON.stringify(home);
  // Comparing text and not objects also catches a changed order of keys.
  expect(encodeLinvoJsonSync(decodeLinvoJsonSync(text))).toBe(text);
});

const lamp = 'nodes[0]';
const publication = 'nodes[4].elements[0].models[4].publish';
const lampDevice = `${lamp}.kvo_devices[0]`;
const doorSwitch = 'nodes[4].kvo_devices[0].modules[0]';
const jungSettings = 'nodes[14].kvo_devices[0].jungSensorSettings';
const weekly = 'kvo_schedules[0].target.start.scheduleRegister';
const uuid = '91255088-4ab9-40e9-bbcb-21d6c8e7bfce';
/**
 * The same id in both forms: meshUUID takes only the one with hyphens, a publication address only
 * the one without.
 */
const label = uuid.replaceAll('-', '');

// Many rows sit right on a limit, with the next value in the table of refusals: hour 25 here and
// 26 there, minute 63 and 64.
test.each<[path: string, value: unknown]>([
  ['meshUUID', uuid],
  ['networkExclusions', missing],
  ['groups[0].address', uuid],
  ['groups[0].parentAddress', 'C001'],
  ['netKeys[0].index', 4095],
  ['kvo_network.shareCount', missing],
  ['kvo_network.demoMode', missing],
  ['kvo_network.platformVersion', '18.1'],
  ['kvo_groups[0].deviceEntries[0].moduleId', null],
  ['kvo_schedules[0].target.end', null],
  ['kvo_schedules[0].state', missing],
  [`${weekly}.hour`, 25],
  [`${weekly}.minute`, 63],
  [`${lamp}.unicastAddress`, '7fff'],
  [`${lamp}.deviceKey`, missing],
  [`${lamp}.kvo_node.relayState`, missing],
  [`${lamp}.elements[0].models[1].subscribe`, ['C000', 'CF00', 'EFFF', 'FEFF']],
  [`${lamp}.networkTransmit`, { count: 7, interval: 10 }],
  [`${lamp}.heartbeatPub`, { address: 'C001', period: 65536, ttl: 5, index: 0, features: ['relay'] }],
  [`${lamp}.heartbeatSub`, { source: '0001', destination: 'FF00' }],
  [`${publication}.address`, 'FFFF'],
  [`${publication}.address`, label],
  [`${publication}.ttl`, 127],
  [`${publication}.period`, {}],
  [`${lampDevice}.scheduleData`, null],
  [`${jungSettings}.delayTime`, 3600],
  ['nodes[14].kvo_devices[0].jungSensorSettings', missing],
])('accepts %s as %j and writes it back', (path, value) => {
  const document = homeWith(path, value);
  // Equality with the input also shows that no default is filled in for a missing key and that
  // 7fff keeps its lower case.
  expect(encodeLinvoSync(decodeLinvoSync(document))).toEqual(document);
});

test.each<[path: string, value: unknown]>([
  ['id', 'https://example.com/mesh-cdb-1-0-0-schema.json#'],
  ['meshUUID', label],
  ['partial', missing],
  ['groups[0].parentAddress', 'FF00'],
  ['netKeys[0].index', 4096],
  ['netKeys[0].index', 1.5],
  ['netKeys[0].key', 'no key'],
  ['kvo_network.presharedKey', missing],
  ['kvo_network.provisionerMeshAddress', '8000'],
  ['kvo_network.version', Number.NaN],
  ['kvo_groups[0].deviceEntries[0].moduleId', missing],
  ['kvo_scenes[1].lightPreset', missing],
  [`${weekly}.year`, 101],
  [`${weekly}.month`, 4096],
  [`${weekly}.day`, 32],
  [`${weekly}.hour`, 26],
  [`${weekly}.minute`, 64],
  [`${weekly}.second`, 64],
  [`${weekly}.dayOfWeek`, 128],
  [`${weekly}.transitionTime.steps`, 63],
  [`${lamp}.unicastAddress`, '0000'],
  [`${lamp}.unicastAddress`, '8000'],
  [`${lamp}.defaultTTL`, 255],
  [`${lamp}.elements[0].models[1].subscribe[0]`, 'FF00'],
  [`${lamp}.elements[0].models[1].subscribe[0]`, label],
  [`${lamp}.networkTransmit`, { count: 4, interval: 320 }],
  [`${lamp}.heartbeatPub`, { address: 'C001', period: 3, ttl: 5, index: 0, features: [] }],
  [`${publication}.address`, 'FFFC'],
  [`${publication}.ttl`, 128],
  [`${publication}.period`, missing],
  [`${publication}.retransmit.interval`, 75],
  [`${publication}.retransmit.interval`, 1650],
  [`${lampDevice}.scheduleData`, missing],
  [`${lampDevice}.roomId`, missing],
  [`${lampDevice}.scheduleData.scheduleRegisters[0].index`, 16],
  [`${doorSwitch}.sceneIdList`, [1, 2, 3]],
  [`${doorSwitch}.sceneIdList`, [1, 2, 3, 4, 5]],
  [`${doorSwitch}.target.tap`, { type: 'brightnessUp' }],
  [`${doorSwitch}.target.tapHold`, missing],
  [`${jungSettings}.sensitivityPIR2`, 30],
  [`${jungSettings}.switchOnBrightness`, 4],
])('refuses %s as %j and names its path', (path, value) => {
  // Turns the path into the notation of the error: netKeys[0].index becomes
  // ["netKeys"][0]["index"].
  const steps = toPath(path).map((step) => (/^\d+$/.test(step) ? `[${step}]` : `["${step}"]`));
  // A string given to toThrow has to be part of the message, so the rest of its wording is free to
  // change.
  expect(() => decodeLinvoSync(homeWith(path, value))).toThrow(`at ${steps.join('')}`);
});

/**
 * A complete set of gestures from the sample, on which the rows below build.
 */
const behaviour = home.nodes[4]?.kvo_devices[0]?.modules?.[0]?.target;
// The last two rows depend on the order of forms in ModuleTarget. Gestures with a priority fit the
// switch form, which doesn't name priority; with a motion added, the motion form fits first and
// the gestures are lost.
test.each<[path: string, value: unknown, kept: unknown]>([
  [`${lamp}.kvo_node.colour`, 'red', undefined],
  ['nodes[12].kvo_devices[0].gatewayMqttSettings.password', 'secret', undefined],
  ['kvo_schedules[1].target.end', null, undefined],
  [`${doorSwitch}.target`, { ...behaviour, priority: 'color' }, behaviour],
  [
    `${doorSwitch}.target`,
    { ...behaviour, motion: { type: 'on' } },
    { ...pick(behaviour, 'type', 'groupId', 'isRoom'), motion: { type: 'on' } },
  ],
])('drops what the record does not name: %s as %j', (path, value, kept) => {
  const document = homeWith(path, value);
  expect(get(decodeLinvoSync(document), path)).toEqual(kept);
  // Encodes the raw document, not the decoded one, which has lost the field already; so writing is
  // shown to drop it by itself.
  expect(get(encodeLinvoSync(document as NetworkDocument), path)).toEqual(kept);
});

/**
 * A group whose entries are all like this one counts as being deleted, unless it carries a mark
 * that says otherwise.
 */
const leaving = { deviceId: uuid, moduleId: null, status: 'deleting' };
// Earlier is what a record without the field is read as, later what it is read as once this
// version has written it. For the first row that is true, then false: writing adds an explicit
// false, which stops the deduction. The empty group guards the length check, since every holds for
// an empty list.
test.each<[path: string, value: unknown, field: string, earlier: unknown, later: unknown]>([
  ['kvo_groups[3]', { type: 'group', deviceEntries: [leaving] }, 'isToBeDeleted', true, false],
  ['kvo_groups[3]', { type: 'room', deviceEntries: [leaving] }, 'isToBeDeleted', undefined, undefined],
  ['kvo_groups[3]', { type: 'group', deviceEntries: [] }, 'isToBeDeleted', undefined, undefined],
  [doorSwitch, { unconfirmed: behaviour, sceneIdList: [1, 2, 3, 4] }, 'sceneChoice', [1, 2, 3, 4], []],
  [doorSwitch, { sceneIdList: [1, 2, 3, 4] }, 'sceneChoice', undefined, undefined],
])('%s with %j says more to an earlier version than to this one', (path, value, field, earlier, later) => {
  const document = homeWith(path, { ...get(home, path), ...(value as object) }) as NetworkDocument;
  const read = decodeLinvoSync(document);
  expect(get(read, `${path}.${field}`)).toEqual(earlier);
  // Has to start from the document without the field. In the decoded one it is filled in already,
  // and would be written as it stands.
  const written = encodeLinvoSync(document);
  expect(get(decodeLinvoSync(written), `${path}.${field}`)).toEqual(later);
  // Reading a second time changes nothing, as a field that is present is no longer deduced.
  expect(decodeLinvoSync(read)).toEqual(read);
});

test('a document from before presets existed gets empty lists', () => {
  const { kvo_presets } = decodeLinvoSync(homeWith('kvo_presets', missing));
  expect(kvo_presets).toEqual({ color_presets: [], temperature_presets: [] });
});
