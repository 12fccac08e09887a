/*
 * Flattens a simulated home and the app's view of it into one map from a path to a word, so that
 * two homes can be compared entry by entry. It first learns names for ids and mesh addresses, then
 * `note` walks through devices, lights, node records, groups, scenes and schedules and writes down
 * the leaves. The names have to be complete before the first `note`, since each leaf is translated
 * as it is stored. Faults come last, as keys of their own.
 */
import { outputsOf } from '../../devices/Appliance';
import type { Simulator } from '../../home/Simulator';
import { disagreements, loose } from '../evenings/disagreements';
import { illusions } from '../evenings/illusions';
import type { Owner } from '../evenings/Owner';

/** What is another one whenever a device joins, or depends on the moment. */
const CHANGING = new Set([
  ...['id', 'UUID', 'unicastAddress', 'meshAddress', 'deviceKey', 'joinedAt', 'batteryAskedAt', 'macAddress'],
  ...['provisionerBleAddress', 'proxyBleAddress', 'lastValue', 'latest', 'number', 'hasOwnPowerSetting'],
]);
/** Of the device's own memory. What its lights show is looked at from outside. */
const MOMENTARY = /^(time|light|relay|fades|surroundings|countdown) /;
const UUID = /[0-9A-F]{8}(-[0-9A-F]{4}){3}-[0-9A-F]{12}/gi;

/** All that the devices hold and the app says of them, in words that stay the same when it comes about otherwise. */
export function stateOf(owner: Owner, home: Simulator): Map<string, string> {
  const { network, deviceStore } = owner.app;
  const { groupStore, sceneStore, scheduleStore } = network;
  const state = new Map<string, string>();
  const names = new Map([...groupStore.groups, ...sceneStore.scenes].map(({ id, name }) => [id, name]));
  for (const device of deviceStore.devices) {
    const first = device.nodeMeshAddress.asNumber;
    const node = home.devices.findIndex(({ address }) => address === first);
    // Position at home, then the offset from the node's first address: a device with address 6 on
    // the node with address 5, third in the home, ends in `at 2/1`.
    names.set(device.id, `${device.type} at ${node}/${device.deviceMeshAddress.asNumber - first}`);
  }
  for (const { name, addresses } of groupStore.groups) {
    for (const [index, { asNumber, asString }] of addresses.entries()) {
      // An address may turn up as a number or as text, so both lead to the same name.
      names.set(`${asNumber}`, `${name} ${index}`).set(asString, `${name} ${index}`);
    }
  }
  // A value known as a whole is replaced first. Otherwise only the ids inside it are, and one
  // without a name becomes `another`, so a random id makes no difference.
  const word = (value: unknown) =>
    names.get(`${value}`) ?? `${value}`.replace(UUID, (id) => names.get(id) ?? 'another');
  const note = (path: string, value: unknown): void => {
    // Null, undefined and empty lists leave no entry, so they count as the same.
    if (value == null) return;
    if (Array.isArray(value) && value.every((item) => typeof item !== 'object')) {
      // Sorted after naming, because the order of ids or addresses says nothing that lasts.
      if (value.length > 0) state.set(path, value.map(word).sort().join());
    } else if (typeof value === 'object') {
      for (const [name, part] of Object.entries(value)) {
        // A device lists its models in any order.
        const isModel = Array.isArray(value) && 'modelId' in part;
        // Applies at each depth, so a name in `CHANGING` drops the whole branch below it.
        if (!CHANGING.has(name)) note(`${path} ${isModel ? part.modelId : name}`, part);
      }
    } else state.set(path, word(value));
  };

  for (const [index, { record, elements }] of home.devices.entries()) {
    const { models, states } = record.memory;
    const address = record.node?.address;
    const node = deviceStore.nodes.find(({ meshAddress }) => meshAddress.asNumber === address);
    const lasting = Object.entries(states).filter(([name]) => !MOMENTARY.test(name));
    note(`device ${index}`, { models, ...Object.fromEntries(lasting) });
    const outputs = outputsOf(elements.flatMap(({ behaviours }) => behaviours));
    note(
      `light ${index}`,
      outputs.map(({ appearance }) => appearance),
    );
    note(`record ${index}`, node?.asKvoJson ?? 'none');
  }
  note('groups', Object.fromEntries(groupStore.groups.map(({ name, members }) => [name, members.ids])));
  note('scenes', Object.fromEntries(sceneStore.scenes.map(({ name, members }) => [name, members.ids])));
  note(
    'schedules',
    scheduleStore.scheduleList.map(({ name, active }) => `${name} ${active}`),
  );
  const plansOfOthers = new Map();
  const faults = [...loose(owner), ...disagreements(owner, home, plansOfOthers), ...illusions(owner, home)];
  // The fault itself is the key, so one that only one of two homes has shows up as an extra entry.
  for (const fault of faults) state.set(fault, 'so it is');
  return state;
}
