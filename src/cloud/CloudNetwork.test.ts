/*
 * Takes the cloud copy of a home through uploads, updates, downloads and removal, against a
 * simulated cloud and a simulated phone. Many tests start from openWithUpload, then change the
 * home here, replace the copy as another phone would, or disturb a request with
 * simulatedCloud.fail, and read the outcome from cloudState. The function that fail() returns ends
 * the disturbance and lets a held request go on. The entry's own update, download and remove
 * return promises, while uploads, logins and list requests of cloudStore are Effects that do
 * nothing until run() starts them.
 */
import { reaction } from 'mobx';
import { expect, onTestFinished, test, vi } from 'vitest';
import { runPromiseSafe as run, runPromiseExit } from '@/core/runtime/linvoRuntime';
import { fileService } from '@/core/services/FilesService';
import type { Network } from '@/network/networks/Network';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { logIn, openWithAccount, PASSWORD } from '@/simulator/bench/openWithAccount';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { CloudNetwork } from './CloudNetwork';

const DEVICES = { devices: ['com.orvanta.led.white'] } as const;

/**
 * Leaves one home with one lamp in the cloud. It is the only one in the list, so the first entry
 * is its copy.
 */
async function openWithUpload() {
  const bench = await openWithAccount(DEVICES);
  await run(bench.cloudStore.uploadNetwork(bench.network));
  return { ...bench, entry: bench.cloudStore.networkList[0]! };
}

/**
 * An upload keeps its file in this folder while it runs, so an empty folder means that it has
 * tidied up after itself.
 */
const filesLeft = () => {
  const { files } = simulatedPhone;
  return files.readDir(`${files.paths.DocumentDirectoryPath}/Download`);
};

/** Which has given the home another name, too. */
async function copyOfAnotherPhone(network: Network) {
  // The quotes around the name confine the replacement to whole strings that equal it. The file is
  // made from the home as it is at the time of the call, so apart from such strings it holds this
  // phone's present state.
  const name = 'Of another phone';
  const uri = await network.prepareNetworkForUpload();
  const text = await fileService.readFile(uri);
  await fileService.writeFile(uri, text.replaceAll(`"${network.name}"`, `"${name}"`));
  return { name, uri };
}

const rename = async (network: { setName(name: string): void; save(): Promise<unknown> }, name: string) => {
  network.setName(name);
  await network.save();
};

// Without a note the copy is 'cloud-only'. Otherwise two questions decide: whether the phone has
// changes, and whether the cloud's date is later than the noted one. In the last row the cloud's
// date is the earlier one, which doesn't count as a change there.
test.each([
  [undefined, '2026-03-01', 'cloud-only'],
  [{ updateDate: '2026-03-01', updatedLocally: false }, '2026-03-01', 'synced'],
  [{ updateDate: '2026-03-01', updatedLocally: true }, '2026-03-01', 'updated-locally'],
  [{ updateDate: '2026-03-01', updatedLocally: false }, '2026-03-02', 'updated-remotely'],
  [{ updateDate: '2026-03-01', updatedLocally: true }, '2026-03-02', 'updated-both'],
  [{ updateDate: '2026-03-02', updatedLocally: false }, '2026-03-01', 'synced'],
])('what the phone notes as %j and the cloud changed on %s is %s', (noted, changed, state) => {
  const overview = noted && { cloudInfo: { ...noted, id: 'id', updateDate: new Date(noted.updateDate) } };
  const networkStore = { list: { getCloudNetworkById: () => overview as never } };
  const updateDate = new Date(changed);
  const info = { id: 'id', name: 'Home', networkKey: '', creationDate: updateDate, updateDate };
  expect(new CloudNetwork({ cloudStore: {} as never, networkStore }, info).cloudState).toBe(state);
});

test('a network goes up, and comes down on another phone with an address of its own', async () => {
  const { network, email, restart, entry } = await openWithUpload();
  expect([entry.name, entry.cloudState]).toEqual([network.name, 'synced']);
  expect(await filesLeft()).toEqual([]);

  // Emptying both stores makes the phone forget the home and its account, so the restarted app
  // behaves like one on another phone.
  for (const store of ['kvo-mesh-db', 'ble-mesh-stack']) openKeyValueStore(store).clearAll();
  const { cloudStore, networkStore } = await restart();
  await logIn(cloudStore, email);
  const [found] = cloudStore.networkList;
  expect(found?.cloudState).toBe('cloud-only');
  // Another phone has changed it since the list was read.
  found?.updateCloudNetworkInfo({
    id: found.cloudNetworkId,
    ...found.cloudNetworkInfo,
    updateDate: new Date(0),
  });
  // The entry now carries a date from 1970. Had the download noted that one, the list fetched next
  // would bring a later date and the state would be 'updated-remotely' instead of 'synced'.
  await found?.download();
  await run(cloudStore.fetchNetworks());
  await networkStore.activateNetworkById(network.id);
  const copy = networkStore.networkActive!;
  expect(copy.deviceStore.realDevices).toHaveLength(1);
  // Two phones in one mesh must not send from the same address, as nodes tell senders and their
  // sequence numbers apart by it. The copy therefore can't keep the address of the phone that
  // uploaded it.
  expect(copy.numbers.provisionerMeshAddress.asNumber).not.toBe(
    network.numbers.provisionerMeshAddress.asNumber,
  );
  expect(found?.cloudState).toBe('synced');
});

test('changes that are made while an upload runs are still to be uploaded', async () => {
  const { cloudStore, network, entry, deviceStore } = await openWithUpload();
  const lamp = deviceStore.realDevices[0]!;
  // A new light level is saved on the phone but is no change to upload; the new name of the lamp a
  // few lines below is one.
  await lamp.output.light.release({ lightness: 0.5 });
  await lamp.saveToStorage();
  expect(entry.cloudState).toBe('synced');
  lamp.setName('Desk');
  await lamp.saveToStorage();
  expect(entry.cloudState).toBe('updated-locally');
  const goOn = simulatedCloud.fail({ call: 'PUT /networks', does: 'hang' });
  const upload = entry.update();
  await vi.waitFor(() => expect(entry.state).toBe('updating'));
  // Gives the upload time to reach the held request, so that the rename comes too late for the
  // file that is on its way.
  await vi.advanceTimersByTimeAsync(100);
  await rename(network, 'Manor');
  // While the upload runs, the copy isn't called outdated despite the rename. Once it has ended,
  // the rename counts, and it takes a second update to bring 'Manor' to the cloud.
  expect(cloudStore.isCopyOutdated(network)).toBe(false);
  goOn();
  await upload;
  expect([entry.cloudState, cloudStore.isCopyOutdated(network)]).toEqual(['updated-locally', true]);
  await entry.update();
  expect(entry.cloudState).toBe('synced');
  await run(cloudStore.fetchNetworks());
  expect(cloudStore.networkList).toEqual([entry]);
  expect(entry.cloudNetworkInfo.name).toBe('Manor');
});

test('the copy is out of date from the first change until the next one is there, for whoever has it', async () => {
  const { cloudStore, network, entry, deviceStore, email } = await openWithUpload();
  // A MobX reaction calls its effect only when the value changes, not for the first value. The
  // list thus holds changes, and splice(0) empties it so that each check sees only what is new.
  const seen: boolean[] = [];
  onTestFinished(
    reaction(
      () => cloudStore.isCopyOutdated(network),
      (isOutdated) => void seen.push(isOutdated),
    ),
  );
  // Switching a lamp changes its state, not the home's setup, so even after ten seconds no
  // reminder may have appeared.
  await deviceStore.realDevices[0]!.output.toggleOnOffGeneric();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(seen).toEqual([]);
  await rename(network, 'House');
  await entry.update();
  expect(seen.splice(0)).toEqual([true, false]);

  await rename(network, 'Manor');
  await run(cloudStore.logout());
  await logIn(cloudStore, email);
  // The rename makes the copy outdated, logging out takes the reminder away, and logging in again
  // brings it back, as the change still isn't uploaded.
  expect(seen.splice(0)).toEqual([true, false, true]);
  // Whoever has no copy of it is reminded of none.
  cloudStore.onChangeEmail(`other.${email}`);
  cloudStore.onChangePassword(PASSWORD);
  await run(cloudStore.tryRegister());
  expect(seen.at(-1)).toBe(false);
});

test('a home that is opened and changed while the cloud is asked for its list goes up as it is by then', async () => {
  const { network, networkStore, entry } = await openWithUpload();
  await rename(network, 'House');
  // Another home becomes the active one, so the update starts with 'House' as the stored state of
  // a home that isn't open.
  await networkStore.createActiveNetwork();
  const answer = simulatedCloud.fail({ call: 'GET /networks', does: 'hang' });
  const upload = entry.update();
  await vi.advanceTimersByTimeAsync(100);
  // The home is opened and renamed while update() still waits for the list. If the upload had
  // taken its data before the answer, the cloud would end up with 'House'.
  await networkStore.openNetworkById(network.id);
  await rename(networkStore.networkActive!, 'Manor');
  answer();
  await upload;
  expect([entry.cloudState, entry.cloudNetworkInfo.name]).toEqual(['synced', 'Manor']);
});

test('an upload that fails leaves nothing on the phone and the changes to be uploaded', async () => {
  const { network, entry, restart } = await openWithUpload();
  await rename(network, 'House');
  const mend = simulatedCloud.fail({ call: 'PUT /networks', does: 'refuse' });
  await expect(entry.update()).rejects.toMatchObject({ _tag: 'CloudNetworkError', status: 500 });
  mend();
  // No state means that the entry is free for the next attempt. The mark for local changes has to
  // survive the failure, or 'House' would never be offered for upload again.
  expect([entry.state, entry.cloudState]).toEqual([undefined, 'updated-locally']);
  expect(await filesLeft()).toEqual([]);

  simulatedCloud.fail({ call: 'PUT /networks', does: 'hang', times: 1 });
  // This upload is cut off by the restart below. The empty catch keeps a late rejection from
  // failing the run as an unhandled one.
  entry.update().catch(() => {});
  await vi.advanceTimersByTimeAsync(100);
  expect(await filesLeft()).toHaveLength(1);
  await restart();
  // A cut-off upload can't remove its own file, so the next start of the app has to do it.
  expect(await filesLeft()).toEqual([]);
});

test('what the cloud has done without an answer is neither done twice nor for ever open', async () => {
  const { cloudStore, network } = await openWithAccount(DEVICES);
  const lose = (call: string) => simulatedCloud.fail({ call, does: 'lose the answer', times: 1 });
  lose('POST /networks');
  // An Effect only describes the work, so running the same value twice makes two attempts. The
  // second has to find the copy that the first one left in the cloud: a second entry in the list
  // would fail the check.
  const upload = cloudStore.uploadStoredNetwork(network.id);
  expect(await runPromiseExit(upload)).toMatchObject({ _tag: 'Failure' });
  await run(upload);
  expect(cloudStore.networkList).toMatchObject([{ cloudState: 'synced' }]);
  lose('DELETE /networks');
  const [entry] = cloudStore.networkList;
  await expect(entry?.remove()).rejects.toMatchObject({ _tag: 'CloudNetworkError' });
  // The cloud has deleted the copy already, so the second attempt meets nothing to delete. It has
  // to succeed all the same, or the entry would stay in the list for good.
  await entry?.remove();
  expect(cloudStore.networkList).toEqual([]);
});

test('a copy whose answer was lost is known again, also after a restart, and blamed on no other phone', async () => {
  const { network, entry, restart } = await openWithUpload();
  const uploadWithoutAnswer = async (copy = entry) => {
    // Moves the clock on so that this copy gets a later date than the one before it.
    await vi.advanceTimersByTimeAsync(1000);
    simulatedCloud.fail({ call: 'PUT /networks', does: 'lose the answer', times: 1 });
    await expect(copy.update()).rejects.toMatchObject({ _tag: 'CloudNetworkError' });
  };
  await rename(network, 'House');
  await uploadWithoutAnswer();
  await rename(network, 'Manor');
  // The cloud's date is later than the one the phone has noted, as if somebody else had uploaded.
  // Taken for a foreign copy, it would stop this update at 'updated-both' with the name 'House'.
  await entry.update();
  expect([entry.cloudState, entry.cloudNetworkInfo.name]).toEqual(['synced', 'Manor']);

  await rename(network, 'Castle');
  await uploadWithoutAnswer();
  const again = await restart();
  await run(again.cloudStore.initStore());
  const [copy] = again.cloudStore.networkList;
  // Nothing has changed since the upload of 'Castle', so the list alone settles the matter after
  // the restart, without another upload.
  expect([copy?.cloudState, copy?.cloudNetworkInfo.name]).toEqual(['synced', 'Castle']);
  // Another phone may have replaced it since.
  await rename(again.network, 'Palace');
  await uploadWithoutAnswer(copy);
  await vi.advanceTimersByTimeAsync(1000);
  const { networks } = again.cloudStore.ctx.meshCloudService;
  const file = await copyOfAnotherPhone(again.network);
  await run(networks.updateNetwork(copy!.cloudNetworkId, file));
  // The last copy in the cloud is the other phone's, not the 'Palace' whose answer was lost. The
  // phone must not take it for its own, so the update leaves it in place and reports both sides as
  // changed.
  await copy?.update();
  expect([copy?.cloudState, copy?.cloudNetworkInfo.name]).toEqual(['updated-both', file.name]);
});

test('what has changed since the first copy, whose answer was lost, is still to be uploaded after a restart', async () => {
  const { cloudStore, network, deviceStore, restart } = await openWithAccount(DEVICES);
  simulatedCloud.fail({ call: 'POST /networks', does: 'lose the answer', times: 1 });
  expect(await runPromiseExit(cloudStore.uploadNetwork(network))).toMatchObject({ _tag: 'Failure' });
  // The copy in the cloud was made before this change. After the restart the phone has to
  // recognise the copy as its own and still know of the change: 'synced' would hide the new name,
  // and 'cloud-only' would lose the link.
  await deviceStore.realDevices[0]!.change({ name: 'Desk' });
  const again = await restart();
  await run(again.cloudStore.initStore());
  expect(again.cloudStore.networkList).toMatchObject([{ cloudState: 'updated-locally' }]);
});

test('each first upload shows that it runs, however many there are', async () => {
  const { cloudStore, network, networkStore } = await openWithAccount(DEVICES);
  await networkStore.createActiveNetwork();
  const answer = simulatedCloud.fail({ call: 'POST /networks', does: 'hang' });
  const uploads = [];
  for (const { id } of [network, networkStore.networkActive!]) {
    uploads.push(run(cloudStore.uploadStoredNetwork(id)));
    // Spaces the uploads so that the first one is already held by the cloud when the second
    // begins.
    await vi.advanceTimersByTimeAsync(100);
  }
  // The cloud lists the first one already.
  expect(cloudStore.networkList).toMatchObject([{ state: 'updating', localNetwork: { id: network.id } }]);
  answer();
  await Promise.all(uploads);
  // Both uploads were held at the same time, so neither end may clear or keep the state of the
  // other.
  expect(cloudStore.networkList.map(({ state, cloudState }) => [state, cloudState])).toEqual([
    [undefined, 'synced'],
    [undefined, 'synced'],
  ]);
});

test('what another phone has uploaded since the list was read is not overwritten unasked', async () => {
  const { cloudStore, network, entry } = await openWithUpload();
  await rename(network, 'House');
  const { networks } = cloudStore.ctx.meshCloudService;
  await vi.advanceTimersByTimeAsync(1000);
  const file = await copyOfAnotherPhone(network);
  await run(networks.updateNetwork(entry.cloudNetworkId, file));
  // The update finds a copy that this phone hasn't seen, so it uploads nothing. It doesn't reject
  // either: it ends with the entry showing the other phone's name and 'updated-both'.
  await entry.update();
  expect([entry.cloudState, entry.cloudNetworkInfo.name]).toEqual(['updated-both', file.name]);
  expect(cloudStore.isCopyFromElsewhere(network)).toBe(true);
  // The conflict has been shown by now, so a second call counts as the decision to overwrite, and
  // 'House' replaces the other copy.
  await entry.update();
  expect(cloudStore.isCopyFromElsewhere(network)).toBe(false);
  expect([entry.cloudState, entry.cloudNetworkInfo.name]).toEqual(['synced', 'House']);
});

/** Both phones have changed the home since they had it in common. */
async function openWithRival() {
  const bench = await openWithUpload();
  const { network, entry, cloudStore } = bench;
  const { networks } = cloudStore.ctx.meshCloudService;
  const uploadRival = async () => {
    await vi.advanceTimersByTimeAsync(1000);
    const file = await copyOfAnotherPhone(network);
    await run(networks.updateNetwork(entry.cloudNetworkId, file));
    return file.name;
  };
  // The rename comes first, so the rival's file is made from 'House' and differs from this phone's
  // home by its name. The entry doesn't know of that copy yet, as the list hasn't been fetched
  // since.
  await rename(network, 'House');
  await uploadRival();
  return { ...bench, networks, uploadRival };
}

test('a copy that does not come to be compared holds up nobody for longer than some seconds', async () => {
  const { cloudStore, entry, email } = await openWithRival();
  onTestFinished(simulatedCloud.fail({ call: 'GET /networks/', does: 'hang' }));
  const start = Date.now();
  // Both sides have changed, so logging in wants the copy for a comparison, and that request, with
  // the slash at its end, gets no answer. The login has to go on without it, and as nothing shows
  // the two to be equal, the state stays 'updated-both'.
  await logIn(cloudStore, email);
  expect(Date.now() - start).toBeLessThan(10_000);
  expect([cloudStore.isLoggedIn, entry.cloudState]).toEqual([true, 'updated-both']);
});

test('what another phone uploads while copies are compared is not overwritten unasked', async () => {
  const { cloudStore, network, entry, uploadRival } = await openWithRival();
  // Makes the first rival copy known, so that the update below would be allowed to overwrite it.
  // The rename after it calls for a fresh comparison, which is the request held here.
  await run(cloudStore.fetchNetworks());
  await rename(network, 'Manor');
  const answer = simulatedCloud.fail({ call: 'GET /networks/', does: 'hang' });
  // Timers stand still unless they are advanced by hand, so a time limit on the held comparison
  // can't run out by itself while the rival uploads. The automatic mode comes back after the
  // answer to let the upload finish.
  vi.setTimerTickMode('manual');
  const upload = entry.update();
  const name = await uploadRival();
  answer();
  vi.setTimerTickMode('nextTimerAsync');
  await upload;
  // The permission to overwrite holds for the copy that was known when the update began. The one
  // that arrived during the comparison is new and has to survive.
  expect([entry.cloudState, entry.cloudNetworkInfo.name]).toEqual(['updated-both', name]);
});

test('a copy that differs comes down to be compared once, until it or the home changes', async () => {
  const { cloudStore, network, networks, uploadRival } = await openWithRival();
  const requests = vi.spyOn(networks, 'getNetwork');
  const count = async () => {
    // The spy counts over the whole test, so 1, 2 and 3 are running totals: of each two fetches in
    // a row, only the first downloads the copy. The result is remembered until the home is renamed
    // or the rival uploads again.
    for (let times = 0; times < 2; times += 1) await run(cloudStore.fetchNetworks());
    return requests.mock.calls.length;
  };
  expect(await count()).toBe(1);
  await rename(network, 'Manor');
  expect(await count()).toBe(2);
  await uploadRival();
  expect(await count()).toBe(3);
});

test('one thing at a time is done with a network', async () => {
  const { entry } = await openWithUpload();
  const update = entry.update();
  // A second operation is turned away at once instead of waiting its turn, and the running update
  // still completes.
  await expect(entry.remove()).rejects.toThrow('Operation in progress');
  await update;
  expect(entry.state).toBeUndefined();
});

test('a network that the phone has already is not downloaded over it unless its owner says so', async () => {
  const { entry, network, networkStore } = await openWithUpload();
  await rename(network, 'House');
  // As one that has come by file.
  network.networkOverview?.setCloudInfo(null);
  // Without a link to the copy, and with a name that differs from it, a plain download would lose
  // 'House'. It is refused, no import is left open, and the entry then shows the conflict as
  // 'updated-both'.
  await expect(entry.download()).rejects.toMatchObject({ _tag: 'CloudDuplicateError' });
  expect(networkStore.imports.importStatus).toEqual({ type: 'idle' });
  expect(entry.cloudState).toBe('updated-both');
  expect(network.networkOverview?.name).toBe('House');

  // 'combined' keeps what the phone has changed, so there is still something to upload. 'replaced'
  // drops it: the home is called 'Home' again and equals its copy.
  await entry.download('combined');
  expect(entry.cloudState).toBe('updated-locally');
  await entry.download('replaced');
  expect([entry.cloudState, entry.name, networkStore.networkActive?.name]).toEqual([
    'synced',
    'Home',
    'Home',
  ]);
  // One that isn't open stays so.
  await networkStore.createActiveNetwork();
  const other = networkStore.networkActive;
  await entry.download('replaced');
  expect(entry.cloudState).toBe('synced');
  expect(networkStore.networkActive).toBe(other);
});

test('nobody is asked about a download of what the phone has got by file since the list was read', async () => {
  const { entry, network } = await openWithUpload();
  network.networkOverview?.setCloudInfo(null);
  // The link is gone here too, but the home hasn't been changed, so the download would lose
  // nothing and needs no choice of how to go about it.
  await entry.download();
  expect(entry.cloudState).toBe('synced');
});

test('a network that another phone takes out of the cloud can be uploaded anew', async () => {
  const { cloudStore, network, entry } = await openWithUpload();
  await run(cloudStore.ctx.meshCloudService.networks.delete(entry.cloudNetworkId));
  // The error reaches the caller, and the entry leaves the list as well. The home on the phone
  // then counts as missing from the cloud, which is what allows a new upload.
  await expect(entry.update()).rejects.toMatchObject({ status: 404 });
  expect(cloudStore.networkList).toEqual([]);
  expect(cloudStore.missingNetworks).toEqual([network.networkOverview]);
});

test('a network stays with its copy while others use the phone, and finds an older one again', async () => {
  const { cloudStore, network, email } = await openWithUpload();
  // Changes the account as a user would: log out, type the new details, then register or log in.
  // The list is fetched at the end so that the states belong to the new account.
  const enter = async (account: string, isNew = false) => {
    await run(cloudStore.logout());
    cloudStore.onChangeEmail(account);
    cloudStore.onChangePassword(PASSWORD);
    await (isNew ? run(cloudStore.tryRegister()) : run(cloudStore.tryLogin()));
    await run(cloudStore.fetchNetworks());
  };
  const states = () => cloudStore.networkList.map(({ cloudState }) => cloudState);
  await enter(`other.${email}`, true);
  expect(cloudStore.missingNetworks).toEqual([network.networkOverview]);
  await enter(email);
  expect(states()).toEqual(['synced']);

  await enter(`other.${email}`);
  // The home now has a copy in each of two accounts. Back in the first one, its older copy has to
  // be found again and counts as 'synced', since the home hasn't changed in between.
  await run(cloudStore.uploadNetwork(network));
  await enter(email);
  expect(states()).toEqual(['synced']);
  expect(cloudStore.missingNetworks).toEqual([]);

  await enter(`other.${email}`);
  await rename(network, 'House');
  await enter(email);
  // Only the phone has changed the home, but it did so under the other account. The older copy
  // that it finds again differs, and that is reported as a change on both sides.
  expect(states()).toEqual(['updated-both']);
});

test('a list that was on its way knows nothing of what has changed since', async () => {
  const { cloudStore, network, entry } = await openWithUpload();
  const answer = simulatedCloud.fail({ call: 'GET /networks', does: 'hang' });
  const list = run(cloudStore.fetchNetworks());
  await vi.advanceTimersByTimeAsync(100);
  // While the list is held, the copy is removed and uploaded anew under another id. The late
  // answer must neither bring the removed entry back nor drop the new one, so exactly the new id
  // remains.
  await entry.remove();
  const { id } = await run(cloudStore.uploadNetwork(network));
  answer();
  await list;
  expect(cloudStore.networkList.map(({ cloudNetworkId }) => cloudNetworkId)).toEqual([id]);
});
