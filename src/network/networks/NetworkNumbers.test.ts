/*
 * Checks, in an app run against simulated lamps, that group addresses, scene numbers and the
 * phone's own address don't clash with ones in use before. The tests take a copy of the network,
 * give out numbers, then restart the app or open the older copy, and look at what is given out
 * next. The later tests rewrite the stored message count between two runs, so that the phone comes
 * close to its limit, and let minutes pass until it moves to another address.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { SEQUENCE_END } from '@/bluetooth-mesh/stack/network-layer/SequenceNumbers';
import type { Device } from '@/devices/model/Device';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { work } from '@/platform/work';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';
import { lifelikeMesh } from '@/simulator/home/Simulator';
import type { Group } from '../groups/Group';
import type { Network } from './Network';

const LAMP = 'com.orvanta.led.white';

async function makeGroup({ groupStore }: Network, name: string, members: readonly Device[]): Promise<Group> {
  const group = groupStore.createGroup();
  group.draft.onChangeName(name);
  group.draft.selection.choose(members);
  await group.draft.onPressCreateGroup();
  return group;
}

test('a group that is made after an older copy was restored switches nobody else', async () => {
  const bench = await openBench({ devices: [LAMP, LAMP] });
  const { networkStore, network, outputs, restart } = bench;
  // A function, because opening the file puts another network object in place of the active one.
  // It only creates a scene to see its number and doesn't add it.
  const scene = () => networkStore.networkActive!.sceneStore.createScene().sceneNumber;
  // Shared before the group and the scene exist, so the copy names neither. What keeps their
  // numbers taken has to lie outside the network's record.
  const file = await shareNetwork(bench);
  await makeGroup(network, 'Cooking', [network.deviceStore.devices[0]!]);
  const former = network.sceneStore.createScene();
  network.sceneStore.addScene(former);
  await network.save();
  await networkStore.forgetNetworkAndActivateNext(network.id);
  await openNetworkFile(bench, file, false);
  expect(scene()).not.toBe(former.sceneNumber);
  // Each file has an address for another phone in its name.
  expect(await shareNetwork(bench)).not.toBe(file);

  const after = await restart();
  const reading = await makeGroup(after.network, 'Reading', [after.deviceStore.devices[1]!]);
  await reading.output.light.release({ lightness: 1 });
  // Only the second lamp is in Reading. If the first were on, too, Reading would have got an
  // address that Cooking had used.
  expect((await outputs()).map((output) => output?.isOn)).toEqual([false, true]);
});

test('a new group gets none of the addresses of a deleted one, which other phones may still use', async () => {
  const { network, restart } = await openBench({ devices: [LAMP] });
  // Without members no lamp holds the addresses, so after the restart they can't be found in the
  // nodes' subscriptions, only among the numbers kept as given.
  const group = await makeGroup(network, 'Cooking', []);
  await network.groupStore.removeGroup(group);
  const { groupStore } = (await restart()).network;
  const taken = group.addresses.map(String);
  expect(groupStore.createGroup().addresses.filter((address) => taken.includes(String(address)))).toEqual([]);
});

test('a phone that has given out all of its numbers goes on with others, also from a copy of before', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const file = await shareNetwork(bench);
  const ben = await bench.takePhone('Ben');
  await openNetworkFile(ben, file, false);
  const { networkStore } = ben;
  await when(() => networkStore.networkActive!.link.isConnected);
  const ofBen = await shareNetwork(ben);
  const addresses = new Set<number>();
  const scenes = new Set<number>();
  const make = async (count: number) => {
    // Read anew in each round, since an older copy is opened between the two.
    const { groupStore, sceneStore, numbers } = networkStore.networkActive!;
    const { UUID } = numbers.ownProvisioner;
    for (let time = 0; time < count; time += 1) {
      const group = groupStore.createGroup();
      groupStore.appendGroup(group);
      const own = group.addresses.map(({ asNumber }) => asNumber);
      // The four addresses of a group must follow each other even where a piece ends. If its
      // highest is 100 and 97 was the last one given, 97 + 4 is too much, so the group starts in a
      // new piece and 98 to 100 are left out.
      expect(own).toEqual(own.map((_, index) => own[0]! + index));
      for (const address of own) addresses.add(address);
      for (let scene = 0; scene < 8; scene += 1) {
        const made = sceneStore.createScene();
        sceneStore.addScene(made);
        scenes.add(made.sceneNumber);
      }
    }
    await networkStore.networkActive!.store();
    return UUID;
  };
  const before = await make(130);
  await openNetworkFile(ben, ofBen, false);
  // A new piece goes to the same entry among the provisioners, so the UUID stays.
  expect(await make(130)).toBe(before);
  // Sets drop duplicates: the sizes reach 1040 addresses and 2080 scenes only if no number came
  // twice in both rounds.
  expect([addresses.size, scenes.size]).toEqual([4 * 260, 8 * 260]);
});

test('a device that leaves takes nothing with it that joins later where it was, however old its record is', async () => {
  const { network, deviceStore } = await openBench({ devices: [LAMP] });
  const lamp = deviceStore.realDevices[0]!;
  // Makes the record look as if it had been stored without a time of joining. It has to happen
  // before the device is retired, which copies that time into the departure.
  lamp.node.kvo_node.joinedAt = undefined;
  network.numbers.retireDevice(lamp);
  const address = lamp.deviceMeshAddress.asNumber;
  const isGone = (joinedAt?: number) => network.numbers.hasRetired({ address, joinedAt });
  // Without a time, the membership counts as the one that ended. One that begins now is a later
  // device at the same address and must stay.
  expect([isGone(), isGone(Date.now())]).toEqual([true, false]);
});

const MINUTE = 60_000;
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/** A phone that hears little, and from now on has so many message numbers left. */
async function openWithNumbers(left: number) {
  const bench = await openBench({ devices: [LAMP, LAMP], mesh: { ...lifelikeMesh, proxies: 'old' } });
  const { networkId, numbers } = bench.network;
  bench.end();
  // The count is kept for each network and sending address, which is why a phone can go on from
  // another address.
  const name = `sequence.${networkId}.${numbers.provisionerMeshAddress.asNumber}`;
  const store = openKeyValueStore('ble-mesh-stack');
  const { ivIndex } = JSON.parse(store.getString(name)!);
  // With 0 left, the next number is the end itself. The index beside it stays as it was.
  store.set(name, JSON.stringify({ ivIndex, next: SEQUENCE_END - left }));
  const app = await bench.restart();
  app.network.networkTaskScheduler.resume();
  // The restarted app comes last, so its stores replace those of the first run.
  return { ...bench, ...app };
}

const addressOf = ({ network }: Pick<Awaited<ReturnType<typeof openBench>>, 'network'>) =>
  network.numbers.provisionerMeshAddress.asString;

// 0x8000 + 300 is 300 messages above the mark at which the phone moves in a quiet moment, so it
// crosses that mark during the taps. With 0 it is below both marks and moves even when busy.
test.each([
  ['end while the app runs', 0x8000 + 300],
  ['are used up', 0],
])('all lamps go on following a phone whose message numbers %s', async (_, left) => {
  const bench = await openWithNumbers(left);
  const addresses = new Set<string>();
  const tapAll = async ({ deviceStore, network }: Pick<typeof bench, 'deviceStore' | 'network'>) => {
    for (const { output, node } of deviceStore.realDevices) {
      const lamp = bench.hardware.find(({ address }) => address === node.meshAddress.asNumber)!;
      const wasOn = lamp.isOn;
      await output.onPressUiToggleDevice();
      // Half a minute for each of the two lamps makes a round last a minute.
      await pass(MINUTE / 2);
      // The app asks what the lamp makes of it, and hears the answer.
      expect([lamp.isOn, output.isDeviceOn, node.isSilent]).toEqual([!wasOn, !wasOn, false]);
    }
    addresses.add(addressOf({ network }));
  };
  for (let minute = 0; minute < 20; minute += 1) await tapAll(bench);
  await tapAll(await bench.restart());
  // A set keeps the order of insertion, so the last entry is the address that was new most
  // recently.
  expect([...addresses].at(-1)).toBe('7FFE');
  // With none left, the phone has moved before the first round notes its address, so 7FFF is never
  // seen.
  expect(addresses.size).toBe(left > 0 ? 2 : 1);
});

test('a phone moves to another address no earlier than it has to, and when nothing would get lost', async () => {
  // 65536 left is above the 32768 at which a phone at rest moves.
  const early = await openWithNumbers(0x10000);
  await pass(5 * MINUTE);
  expect(addressOf(early)).toBe('7FFF');
  // Begun before the app opens, so that it finds no quiet moment. While work goes on the mark is
  // 1000, and 16384 left is still enough. Once the work ends the mark is 32768, and the phone
  // moves one address down.
  const end = work.begin();
  const bench = await openWithNumbers(0x4000);
  await pass(5 * MINUTE);
  expect(addressOf(bench)).toBe('7FFF');
  end();
  await pass(5 * MINUTE);
  expect(addressOf(bench)).toBe('7FFE');
});
