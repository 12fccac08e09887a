/*
 * Checks on a simulated mesh that a scene stores the light that was chosen for its devices and
 * brings it back. A test picks devices and light through the scene's draft, or enlists them with a
 * value directly, and disturbs the work with lost messages, cut power, restarts or a second phone.
 * It then compares what the app has noted in deviceSettings with what the hardware does according
 * to outputs(). Most scenes are recalled only after the devices were told something else, because
 * otherwise a recall that does nothing would pass. Lightness runs from 0 to 1 in the app and to
 * 65535 on the mesh, so 0.5 becomes 32768, 0.2 becomes 13107 and 0.1 becomes 6554.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { mmkvService } from '@/core/services/MMKVService';
import type { Device } from '@/devices/model/Device';
import { limitRoom } from '@/simulator/bench/limitWrites';
import { openBench } from '@/simulator/bench/openBench';
import type { GroupOutput } from '../groups/GroupOutput';
import type { Scene } from './Scene';

/**
 * The type decides the shape of a scene value. The plain lamp holds [lightness], the tunable lamp
 * and the curtain hold a level followed by a second number such as 2700, and the socket holds [0]
 * or [1].
 */
const LAMP = 'com.orvanta.led.white';
const TUNABLE = 'de.rozize.zen';
const COLOUR = 'com.generic.led.rgb';
const SOCKET = 'com.orvanta.socket.actuator';
const CURTAIN = 'de.jung.inset.curtain';

/**
 * Gives a bench with one scene that is named and has all devices selected, but is neither
 * confirmed nor listed in the store yet. The devices keep the order of the argument, so
 * hardware[1], realDevices[1] and the second entry of outputs() are the same device.
 */
async function openScene(devices: readonly DeviceType[]) {
  const bench = await openBench({ devices });
  const { sceneStore } = bench.network;
  const scene = sceneStore.createScene();
  scene.draft.onChangeSceneName('Evening');
  scene.draft.selection.choose(bench.deviceStore.realDevices);
  // Tests that look for SceneStore in the log must find only what the scene itself has sent, so
  // whatever the setup left there goes first.
  bench.simulator.log.clear();
  return { ...bench, sceneStore, scene };
}

/**
 * Joins the status of every member into one string, so that a single comparison covers the number
 * of members and their order as well. With a silent first lamp and a second one that has stored
 * the scene, it gives 'pending completed'.
 */
const statuses = ({ deviceSettings }: { deviceSettings: Record<string, { status: string }> }) =>
  Object.values(deviceSettings)
    .map(({ status }) => status)
    .join(' ');

test('a group is formed, dimmed and coloured, and its light comes back as a scene, after a restart too', async () => {
  const { network, deviceStore, outputs, restart, scene } = await openScene([LAMP, TUNABLE, COLOUR]);
  const group = network.groupStore.createGroup();
  group.draft.selection.choose(deviceStore.realDevices);
  await group.draft.onPressCreateGroup();
  await group.output.light.release({ lightness: 0.3 });
  await group.output.light.release({ temperature: 1 });
  await group.output.light.release({ hue: 0.25, saturation: 1 });
  await vi.advanceTimersByTimeAsync(500);
  const evening = await outputs();
  // Each lamp is compared only by what it can do. 0.3 of 65535 is 19660.5 and becomes 19661, full
  // warmth or coolness ends at 5000 on the tunable lamp, and a hue of 0.25 becomes 16384. The
  // plain lamp keeps its lightness through the two later commands, which only concern temperature
  // and colour.
  expect(evening).toMatchObject([{ lightness: 19661 }, { temperature: 5000 }, { hue: 16384 }]);
  await scene.draft.onPressConfirm();
  expect(statuses(scene)).toBe('completed completed completed');

  // Takes the network as an argument and looks the group up by its id, because a restart builds
  // new stores and the old group object belongs to the network before it. The check at the end
  // proves that the light has really changed, so the recall that follows has something to bring
  // back.
  const change = async ({ groupStore }: typeof network) => {
    const again = groupStore.findGroupById(group.id)!;
    await again.output.light.release({ lightness: 1 });
    await again.output.light.release({ hue: 0.75, saturation: 1 });
    expect(await outputs()).not.toEqual(evening);
  };
  await change(network);
  await scene.onPressRecall(group);
  expect(await outputs()).toEqual(evening);

  const after = await restart();
  await change(after.network);
  const [stored] = after.network.sceneStore.basicScenes;
  expect([stored!.name, stored!.members.count]).toEqual(['Evening', 3]);
  await stored!.onPressRecall();
  expect(await outputs()).toEqual(evening);
  // The hardware alone is not enough here. The app's own idea of the lamp has to follow the recall
  // as well, also for a scene that was read from storage.
  expect(after.deviceStore.realDevices[0]!.output.lightness).toBe(19661);
});

test.each<[string, (scene: Scene) => Promise<void>]>([
  ['tried again', (scene) => scene.onPressRetry()],
  [
    'edited',
    async ({ draft }) => {
      // The second lets the scene be shown on its lamps before it is saved again. The first lamp
      // is at full lightness by then, and the edit must end with 32768 for it all the same.
      draft.beginEdit();
      await vi.advanceTimersByTimeAsync(1000);
      await draft.onPressConfirmEdit();
    },
  ],
])('a lamp that was silent gets the light that was chosen for it when its scene is %s', async (_, finish) => {
  const { deviceStore, hardware, outputs, restart, scene } = await openScene([LAMP, LAMP]);
  for (const device of deviceStore.realDevices) await device.output.light.release({ lightness: 0.5 });
  hardware[0]!.power(false);
  // Not awaited, since the first lamp has no power and the work goes on trying. The test only
  // waits until the process reports a problem and then restarts the app in the middle of it, so
  // that the chosen light has to survive in storage.
  void scene.draft.onPressConfirm();
  await expect.poll(() => scene.members.process.problem, { timeout: 30_000 }).toBe(true);
  expect([statuses(scene), scene.members.openWork]).toEqual(['pending completed', 'updating']);

  const after = await restart();
  hardware[0]!.power(true);
  // The lamp is back but now does something other than what was chosen. Whoever finishes the scene
  // by storing the present light would save 65535 here instead of 32768.
  await after.deviceStore.realDevices[0]!.output.light.release({ lightness: 1 });
  const again = after.network.sceneStore.basicScenes[0]!;
  await finish(again);
  expect([statuses(again), again.members.work]).toEqual(['completed completed', 'updating']);
  await after.deviceStore.realDevices[0]!.output.light.release({ lightness: 0.1 });
  await again.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 32768 }, { lightness: 32768 }]);
});

test('a scene whose only lamp is to leave stays when the lamp is told again; a deleted one goes', async () => {
  const { sceneStore, scene, hardware, restart } = await openScene([LAMP]);
  await scene.draft.onPressConfirm();
  // Runs a piece of work while the lamp hears no SceneDelete. The order matters: the work must
  // have reported its problem before it is cancelled, the cancel lets its promise settle, and only
  // then may messages pass again, or the lamp would be told after all. The methods are handed over
  // without their object, so they have to work detached from it.
  const tellSilentLamp = async (tell: () => Promise<void>) => {
    const mend = hardware[0]!.fail({ does: 'lose the message', message: 'SceneDelete' });
    const isTold = tell();
    await expect.poll(() => scene.members.process.problem, { timeout: 120_000 }).toBe(true);
    scene.members.process.cancel();
    await isTold;
    mend();
  };
  scene.draft.selection.choose([]);
  await tellSilentLamp(scene.draft.onPressConfirmEdit);
  await scene.onPressRetry();
  // Leaving and deleting both send SceneDelete to the lamp, but they end differently. When the
  // last member has left, the scene stays listed with no settings, whereas a retry after
  // onPressDelete removes it from the list, even when a restart lies between.
  expect([sceneStore.basicScenes, scene.deviceSettings]).toEqual([[scene], {}]);

  await scene.draft.onPressConfirmEdit();
  scene.draft.selection.choose(hardware.map((_, index) => sceneStore.selectableDevices[index]!));
  await scene.draft.onPressConfirmEdit();
  await tellSilentLamp(scene.onPressDelete);
  const after = (await restart()).network.sceneStore;
  await after.findSceneById(scene.id)!.onPressRetry();
  expect(after.basicScenes).toEqual([]);
});

test('devices store what the page shows, though they missed it when it was chosen', async () => {
  const { deviceStore, hardware, outputs, scene } = await openScene([LAMP, COLOUR, SOCKET]);
  const all = deviceStore.realDevices;
  // Every device misses exactly one message, which is the toggle that follows. The page then shows
  // them on while the hardware is still off, and the scene has to take the side of the page. The
  // second round of toggles comes after the scene is stored, so that the recall must switch them
  // on.
  for (const device of hardware) device.fail({ does: 'lose the message', times: 1 });
  for (const device of all) await device.output.onPressUiToggleDevice();
  expect(await outputs()).toMatchObject([{ isOn: false }, { isOn: false }, { isOn: false }]);
  await scene.draft.onPressConfirm();
  for (const device of all) await device.output.onPressUiToggleDevice();
  await scene.onPressRecall();
  expect(await outputs()).toMatchObject([{ isOn: true }, { isOn: true }, { isOn: true }]);
});

// Both ways of saving first wait for the draft, with create() for a new scene and settle() for an
// edit, and then confirm. The light is picked without awaiting it, so this step has to catch
// commands that are still on their way.
test.each<[string, (scene: Scene) => Promise<void>]>([
  [
    'made',
    async ({ draft }) => {
      await draft.create();
      await draft.onPressConfirm();
    },
  ],
  [
    'changed',
    async ({ draft }) => {
      await draft.settle();
      await draft.onPressConfirmEdit();
    },
  ],
])(
  'a scene that is %s as soon as its light is picked keeps that, however slow the phone is',
  async (_, save) => {
    const { deviceStore, outputs, scene, simulator } = await openScene([LAMP, LAMP, SOCKET]);
    // Slow confirmations keep the toggle and the dimming under way while the scene is being saved.
    // The toggle stands for full light on both lamps and for on at the socket, and the later
    // release replaces it on the first lamp only, hence 13107, 65535 and on.
    simulator.radio.confirmations = [80, 80, 80, 80, 80];
    void scene.draft.onPressUiToggle();
    void deviceStore.realDevices[0]!.output.light.release({ lightness: 0.2 });
    await save(scene);
    for (const { output } of deviceStore.realDevices) await output.setGenericOff();
    await scene.onPressRecall();
    expect(await outputs()).toMatchObject([{ lightness: 13107 }, { lightness: 0xffff }, { isOn: true }]);
  },
);

test('a scene that is saved as soon as it is edited keeps the light of a lamp that lacks it, however slow the phone is', async () => {
  const { deviceStore, scene, simulator } = await openScene([LAMP, LAMP]);
  await scene.draft.onPressConfirm();
  const [late] = deviceStore.realDevices;
  // Enlisting a lamp with a value marks it as one that lacks the scene, without any message to it.
  // Its stored light is still the one from the first confirm, so the edit must take 13107 from the
  // settings and not from what the lamp remembers or does.
  scene.members.enlist(late!, [13107]);
  simulator.radio.confirmations = [1000];
  scene.draft.beginEdit();
  await scene.draft.settle();
  await scene.draft.onPressConfirmEdit();
  expect(scene.deviceSettings[late!.id]).toMatchObject({ status: 'completed', sceneValue: [13107] });
});

test('an edited scene keeps the light of a lamp that has no power and was switched off since with its room', async () => {
  const { deviceStore, hardware, network, outputs, scene } = await openScene([LAMP, LAMP]);
  hardware[1]!.power(false);
  await scene.draft.onEndSetLightness(0.5);
  // Gives the work half a minute of attempts and then cancels it, because a lamp without power
  // would otherwise keep its promise open. What was chosen for that lamp stays pending and can be
  // finished by a later retry.
  const putOff = async (work: Promise<void>) => {
    await vi.advanceTimersByTimeAsync(30_000);
    scene.members.process.cancel();
    await work;
  };
  await putOff(scene.draft.onPressConfirm());
  // Turns off the whole room, including the lamp without power, so the app may no longer take the
  // room's last command as the light of the scene. The second lamp must still end with the 32768
  // from before, while the first one takes the 0.2 that is chosen during the edit.
  await network.groupStore.defaultRoom!.output.onPressToggleGenericOnOff();
  scene.draft.beginEdit();
  await vi.advanceTimersByTimeAsync(30_000);
  await deviceStore.realDevices[0]!.output.light.release({ lightness: 0.2 });
  await putOff(scene.draft.onPressConfirmEdit());
  hardware[1]!.power(true);
  await scene.onPressRetry();
  await scene.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 13107 }, { lightness: 32768 }]);
});

// The two cases differ in when the second lamp loses its power. If it is late, it is dark before
// the light is chosen and its status stays pending. Otherwise it stores the scene first, is
// completed, and is cut off only after its room was switched off.
test.each([
  ['missed the scene', true],
  ['lost its power after the scene was saved', false],
])(
  'an edited scene keeps the light of a lamp that %s, though that has power again by then and does something else',
  async (_, isLate) => {
    const { deviceStore, hardware, network, scene } = await openScene([LAMP, LAMP]);
    const [lamp, late] = deviceStore.realDevices;
    // The tests that wait for a lamp to become silent, or to be heard again, resume the scheduler
    // first.
    network.networkTaskScheduler.resume();
    hardware[1]!.power(!isLate);
    await scene.draft.onEndSetLightness(0.5);
    const saved = scene.draft.onPressConfirm();
    await vi.advanceTimersByTimeAsync(30_000);
    scene.members.process.cancel();
    await saved;
    expect(scene.deviceSettings[late!.id]!.status).toBe(isLate ? 'pending' : 'completed');
    await network.groupStore.defaultRoom!.output.onPressToggleGenericOnOff();
    hardware[1]!.power(false);
    await vi.advanceTimersByTimeAsync(5000);
    scene.draft.beginEdit();
    await vi.advanceTimersByTimeAsync(30_000);
    hardware[1]!.power(true);
    await when(() => !late!.node.isSilent);
    await vi.advanceTimersByTimeAsync(1000);
    // With its power back the lamp reports [0], and the app knows that. This is what it happens to
    // do and not what anybody chose for the scene, so saving the edit must still give it 32768.
    expect(late!.value).toEqual([0]);
    await lamp!.output.light.release({ lightness: 0.2 });
    await scene.draft.onPressConfirmEdit();
    expect(Object.values(scene.deviceSettings)).toMatchObject([
      { status: 'completed', sceneValue: [13107] },
      { status: 'completed', sceneValue: [32768] },
    ]);
  },
);

// The last two numbers are milliseconds: how long the lamp stays dark after the edit begins, and
// how long the editor waits between its return and saving. With 3100 and 600 there is hardly time
// to show the scene on the lamp again, while 25,000 without notice means the edit begins before
// the app knows of the loss.
test.each([
  ['whose power is back soon', true, 1700, 10_000],
  ['whose power has just come back', true, 3100, 600],
  ['that was cut off when nobody looked, and has power again', false, 25_000, 10_000],
])('an edited scene keeps the light of a lamp %s', async (_, isNoticed, comeback, patience) => {
  const { deviceStore, hardware, network, scene } = await openScene([LAMP, LAMP]);
  const [, late] = deviceStore.realDevices;
  network.networkTaskScheduler.resume();
  await scene.draft.onEndSetLightness(0.5);
  await scene.draft.onPressConfirm();
  // Switches the lamp off, so that its own state differs from the scene. If it were still at
  // 32768, the test could not tell a kept light from one that was merely read from the lamp.
  await late!.output.onPressUiToggleDevice();
  if (!isNoticed) await vi.advanceTimersByTimeAsync(5000);
  hardware[1]!.power(false);
  if (isNoticed) await when(() => late!.node.isSilent);
  scene.draft.beginEdit();
  await vi.advanceTimersByTimeAsync(comeback);
  hardware[1]!.power(true);
  await vi.advanceTimersByTimeAsync(patience);
  await scene.draft.onPressConfirmEdit();
  expect(scene.deviceSettings[late!.id]).toMatchObject({ status: 'completed', sceneValue: [32768] });
});

test.each([
  ['missed the scene', 'pending'],
  ['has no power', 'completed'],
] as const)(
  'a lamp shows and keeps the light of an edited scene, though a message to it is lost and another lamp %s',
  async (_, status) => {
    const { deviceStore, hardware, network, outputs, scene } = await openScene([LAMP, LAMP]);
    network.networkTaskScheduler.resume();
    await scene.draft.onEndSetLightness(0.5);
    await scene.draft.onPressConfirm();
    const [lamp, late] = deviceStore.realDevices;
    await lamp!.output.onPressUiToggleDevice();
    // Both branches leave the second lamp unable to show the scene, for different reasons.
    // Enlisting it again makes it pending although it is reachable, whereas cutting its power
    // leaves it completed but silent. Neither may hold up the first lamp.
    if (status === 'pending') scene.members.enlist(late!, [32768]);
    else {
      hardware[1]!.power(false);
      await late!.output.onPressUiToggleDevice();
      await when(() => late!.node.isSilent);
    }
    await vi.advanceTimersByTimeAsync(5000);
    // Only one recall is lost, and the lamp was switched off before. It can reach 32768 within the
    // five seconds only if the app notices that the recall had no effect and tells it again.
    hardware[0]!.fail({ does: 'lose the message', message: 'SceneRecallUnacknowledged', times: 1 });
    scene.draft.beginEdit();
    await vi.advanceTimersByTimeAsync(5000);
    expect((await outputs())[0]).toMatchObject({ lightness: 32768 });
    const saved = scene.draft.onPressConfirmEdit();
    await vi.advanceTimersByTimeAsync(5000);
    scene.members.process.cancel();
    await saved;
    expect(scene.deviceSettings[lamp!.id]).toMatchObject({ status: 'completed', sceneValue: [32768] });
  },
);

// The lamp has no power when 0.2 is chosen, so it never hears the command. It comes back at [0]
// before the scene is saved, and the choice of 13107 has to win over what it reports, for a new
// scene as well as for an edited one.
test.each([
  ['made', false],
  ['edited', true],
])(
  'a scene that is %s holds what was chosen for a lamp without power, though that has power again before it is saved',
  async (_, isEdited) => {
    const { deviceStore, hardware, network, scene } = await openScene([LAMP, LAMP]);
    const { draft } = scene;
    const [, late] = deviceStore.realDevices;
    network.networkTaskScheduler.resume();
    if (isEdited) {
      await draft.onPressConfirm();
      draft.beginEdit();
      await vi.advanceTimersByTimeAsync(3000);
    }
    hardware[1]!.power(false);
    // While a scene is edited, the app may learn of it only now.
    if (!isEdited) await when(() => late!.node.isSilent);
    await draft.onEndSetLightness(0.2);
    await vi.advanceTimersByTimeAsync(5000);
    hardware[1]!.power(true);
    await when(() => !late!.node.isSilent, { timeout: 60_000 });
    await vi.advanceTimersByTimeAsync(1000);
    expect(late!.value).toEqual([0]);
    await (isEdited ? draft.onPressConfirmEdit() : draft.onPressConfirm());
    expect(scene.deviceSettings[late!.id]).toMatchObject({ status: 'completed', sceneValue: [13107] });
  },
);

test('a new scene holds what a socket does that has power again, though the lamps were dimmed before', async () => {
  const { deviceStore, hardware, network, scene } = await openScene([LAMP, SOCKET]);
  const [, socket] = deviceStore.realDevices;
  network.networkTaskScheduler.resume();
  // Sets what the app expects of the socket to on, and then the power goes. Choosing a lightness
  // for the scene is no choice for a socket, so in contrast to a lamp it is stored as it is found
  // after its return, which is [0].
  socket!.setValue([1]);
  hardware[1]!.power(false);
  await network.networkTaskScheduler.states.inquire(socket!);
  await scene.draft.onEndSetLightness(0.5);
  hardware[1]!.power(true);
  await when(() => !socket!.node.isSilent, { timeout: 60_000 });
  await vi.advanceTimersByTimeAsync(1000);
  await scene.draft.onPressConfirm();
  expect(scene.deviceSettings[socket!.id]).toMatchObject({ status: 'completed', sceneValue: [0] });
});

test('a scene whose page is left and opened again keeps the light of a lamp that has power again by then', async () => {
  const { deviceStore, hardware, network, scene } = await openScene([LAMP, LAMP]);
  const [, late] = deviceStore.realDevices;
  network.networkTaskScheduler.resume();
  await scene.draft.onEndSetLightness(0.5);
  await scene.draft.onPressConfirm();
  await late!.output.onPressUiToggleDevice();
  hardware[1]!.power(false);
  await when(() => late!.node.isSilent);
  // beginEdit returns the function that ends the edit. The page is left after two seconds, while
  // the lamp is still silent, and opened again. The second edit has to start from the scene's
  // 32768 and not from the off state that the first one left on the lamp.
  const leave = scene.draft.beginEdit();
  await vi.advanceTimersByTimeAsync(2000);
  leave();
  scene.draft.beginEdit();
  await vi.advanceTimersByTimeAsync(30_000);
  hardware[1]!.power(true);
  await when(() => !late!.node.isSilent, { timeout: 60_000 });
  await vi.advanceTimersByTimeAsync(1000);
  await scene.draft.onPressConfirmEdit();
  expect(scene.deviceSettings[late!.id]).toMatchObject({ status: 'completed', sceneValue: [32768] });
});

test.each([
  ['hears', 13107, 5000, ['cut', 'return', 'dim']],
  ['misses', 32768, 1300, ['cut', 'dim', 'return']],
  ['misses, without power once more,', 32768, 5000, ['cut', 'return', 'cut unnoticed', 'dim', 'return']],
])(
  'a lamp that has no power while its scene is edited, and %s what somebody else tells it, is saved as %i',
  async (_, lightness, pause, events) => {
    const ann = await openBench({ devices: [LAMP, LAMP, LAMP] });
    const ben = await ann.invite('Ben');
    const { deviceStore, hardware, network } = ann;
    network.networkTaskScheduler.resume();
    const [, , lamp] = deviceStore.realDevices;
    const scene = network.sceneStore.createScene();
    scene.draft.selection.choose(deviceStore.realDevices);
    await scene.draft.onPressConfirm();
    scene.draft.beginEdit();
    await vi.advanceTimersByTimeAsync(3000);
    // Unlike 'cut', the event 'cut unnoticed' neither chooses a light nor waits until the app
    // knows of the loss. The app may thus believe that the lamp heard Ben, although it didn't.
    const happen: Record<string, () => Promise<unknown>> = {
      async cut() {
        hardware[2]!.power(false);
        await scene.draft.onEndSetLightness(0.5);
        await when(() => lamp!.node.isSilent, { timeout: 60_000 });
      },
      'cut unnoticed': async () => hardware[2]!.power(false),
      async return() {
        hardware[2]!.power(true);
        await when(() => !lamp!.node.isSilent, { timeout: 60_000 });
        await vi.advanceTimersByTimeAsync(1000);
        expect(lamp!.value).toEqual([0]);
      },
      dim: () => ben.network.groupStore.defaultRoom!.output.light.release({ lightness: 0.2 }),
    };
    for (const event of events) {
      await happen[event]!();
      await vi.advanceTimersByTimeAsync(pause);
    }
    await scene.draft.onPressConfirmEdit();
    expect(scene.deviceSettings[lamp!.id]).toMatchObject({ status: 'completed', sceneValue: [lightness] });
  },
);

// Confirming the light fixes it for the scene before the scene is created. One lamp is silent at
// that moment and comes back later, and then the whole room goes dark, yet both must be created
// with 32768.
test('a new scene keeps the light that was confirmed for it, though the room goes dark before it has a name', async () => {
  const { hardware, network, outputs, scene } = await openScene([LAMP, LAMP]);
  network.networkTaskScheduler.resume();
  const goDark = () => network.groupStore.defaultRoom!.output.light.release({ lightness: 0 });
  const levels = () => Object.values(scene.deviceSettings).map(({ sceneValue }) => sceneValue[0]);
  hardware[1]!.power(false);
  await vi.advanceTimersByTimeAsync(30_000);
  void scene.draft.onEndSetLightness(0.5);
  void scene.draft.confirmLight();
  await vi.advanceTimersByTimeAsync(10_000);
  hardware[1]!.power(true);
  await vi.advanceTimersByTimeAsync(10_000);
  await goDark();
  await scene.draft.create();
  expect(levels()).toEqual([32768, 32768]);
  await scene.draft.onPressConfirm();
  // Storing must not leave a trace in the room. The lamps are dark before the confirm and have to
  // be dark after it, although the scene they now hold is lit.
  expect(await outputs()).toMatchObject([{ isOn: false }, { isOn: false }]);
  await scene.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 32768 }, { lightness: 32768 }]);

  await goDark();
  // Confirming again replaces the light that was fixed before. The room is dark now, so the next
  // scene is created with [0, 0] and not with the earlier 32768.
  await scene.draft.confirmLight();
  await scene.draft.create();
  expect(levels()).toEqual([0, 0]);
});

test('a new scene keeps what somebody else and a curtain have only begun to do when its light is confirmed', async () => {
  const { deviceStore, invite, network, scene } = await openScene([LAMP, CURTAIN]);
  const ben = await invite('Ben');
  network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(10_000);
  void ben.network.groupStore.defaultRoom!.output.light.release({ lightness: 0.2 });
  void deviceStore.realDevices[1]!.output.onPressUiToggleDevice();
  // Half a second is too short for the changes to be over. The scene must hold where they lead,
  // 13107 for the lamp that Ben dims and 65535 for the curtain that is opening, and not a level
  // somewhere on the way.
  await vi.advanceTimersByTimeAsync(500);
  await scene.draft.confirmLight();
  await scene.draft.create();
  expect(Object.values(scene.deviceSettings).map(({ sceneValue }) => sceneValue[0])).toEqual([13107, 65535]);
});

test('a silent lamp is a problem before its last attempt, as soon as no other lamp waits for the scene', async () => {
  const { hardware, scene } = await openScene([LAMP, LAMP]);
  hardware[1]!.power(false);
  void scene.draft.onPressConfirm();
  await vi.advanceTimersByTimeAsync(30_000);
  expect([statuses(scene), scene.members.process.problem]).toEqual(['completed pending', true]);
  scene.members.process.cancel();
  await vi.advanceTimersByTimeAsync(60_000);
  // A minute after the cancel there is still neither a problem nor running work, so a cancelled
  // process doesn't start again by itself.
  expect([scene.members.process.problem, scene.members.process.running]).toEqual([false, false]);
});

test('no lamp waits for those that are known to have no power, and soon these are named as a problem', async () => {
  const { hardware, network, scene } = await openScene([LAMP, LAMP, LAMP, LAMP]);
  network.networkTaskScheduler.resume();
  // The silent lamps sit between the two that work. The last lamp must be completed after one
  // second although it comes after them, and the problem must show within three seconds instead of
  // after a full round of attempts.
  for (const lamp of hardware.slice(1, 3)) lamp.power(false);
  await scene.draft.onEndSetLightness(0.5);
  await vi.advanceTimersByTimeAsync(5000);
  void scene.draft.onPressConfirm();
  await vi.advanceTimersByTimeAsync(1000);
  expect(statuses(scene)).toBe('completed pending pending completed');
  await vi.advanceTimersByTimeAsync(2000);
  expect(scene.members.process.problem).toBe(true);
});

// The work is stopped either before the lamp shows the light or before it stores it. The dimming
// to 0.1 comes later than that and is the last word, so nothing that is left of the work may store
// the scene or put back the old light. After a minute the lamp is still at 6554 and pending, and
// only a retry gives it the scene with 32768.
test.each(['LightLightnessSet', 'SceneStore'] as const)(
  'a lamp that somebody dims after they have put its scene off stays dimmed, and lacks the scene: %s is on its way',
  async (message) => {
    const { deviceStore, hardware, network, outputs, scene } = await openScene([LAMP]);
    await deviceStore.realDevices[0]!.output.light.release({ lightness: 0.5 });
    const mend = hardware[0]!.fail({ does: 'lose the message', message });
    void scene.draft.onPressConfirm();
    await expect.poll(() => scene.members.process.problem, { timeout: 60_000 }).toBe(true);
    scene.members.process.cancel();
    await network.groupStore.defaultRoom!.output.light.release({ lightness: 0.1 });
    mend();
    await vi.advanceTimersByTimeAsync(60_000);
    expect([statuses(scene), await outputs()]).toMatchObject(['pending', [{ lightness: 6554 }]]);
    await scene.onPressRetry();
    await scene.onPressRecall();
    expect([statuses(scene), await outputs()]).toMatchObject(['completed', [{ lightness: 32768 }]]);
  },
);

// Each row pairs a device with a command to its room that is expected not to change what this
// device does. The outcome is therefore the opposite of a lamp that is dimmed: the scene is still
// completed, and the device goes back to off, which it was before the work began.
test.each<[DeviceType, number[], string, (room: GroupOutput) => unknown]>([
  [CURTAIN, [0xffff, 2700], 'turns its room off', (room) => room.onPressToggleGenericOnOff()],
  [CURTAIN, [0xffff, 2700], 'is dimming its room', ({ light }) => light.move({ lightness: 0.3 })],
  [SOCKET, [1], 'dims its room', ({ light }) => light.release({ lightness: 0.3 })],
  [SOCKET, [1], 'is dimming its room', ({ light }) => light.move({ lightness: 0.3 })],
  [LAMP, [0xffff], 'warms its room', ({ light }) => light.release({ temperature: 0 })],
  [LAMP, [0xffff], 'lets the colours of its room run', (room) => room.startColorEffect()],
  [TUNABLE, [0xffff, 2700], 'colours its room', ({ light }) => light.release({ hue: 0.5, saturation: 1 })],
])(
  'a %s that stores a scene as %j returns to how it was, though somebody %s meanwhile',
  async (type, value, _, change) => {
    const { deviceStore, hardware, network, outputs, scene } = await openScene([type]);
    scene.members.enlist(deviceStore.realDevices[0]!, value);
    const mend = hardware[0]!.fail({ does: 'lose the message', message: 'SceneStore' });
    void scene.onPressRetry();
    await vi.advanceTimersByTimeAsync(3000);
    // The device was off and is on now, because it has to show the light of the scene to store it.
    // The SceneStore is lost, so it is caught in this state when the work is cancelled.
    expect(await outputs()).toMatchObject([{ isOn: true }]);
    scene.members.process.cancel();
    await change(network.groupStore.defaultRoom!.output);
    mend();
    await vi.advanceTimersByTimeAsync(8000);
    expect([statuses(scene), await outputs()]).toMatchObject(['completed', [{ isOn: false }]]);
  },
);

test('a new scene leaves out lamps that hold as many as they can, or will once they are heard again', async () => {
  const { deviceStore, scene, sceneStore } = await openScene([LAMP, LAMP, LAMP]);
  const [full, silent, free] = deviceStore.realDevices;
  for (let number = 100; !full!.place.isAtSceneLimit; number++) full!.place.heldScenes.add(number);
  // These scenes are noted for the silent lamp but never sent to it, so they count towards its
  // limit only as a promise. It takes twelve of them. The first lamp is filled with numbers it
  // holds already, and both must be passed over, which is why chooseFree returns false and leaves
  // only the third.
  while (!silent!.place.isAtSceneLimit) {
    const missed = sceneStore.createScene();
    missed.members.enlist(silent!);
    sceneStore.addScene(missed);
  }
  expect(scene.draft.chooseFree(deviceStore.realDevices)).toBe(false);
  expect(scene.draft.uiSelectedDevices).toEqual([free]);
  expect(sceneStore.basicScenes).toHaveLength(12);
});

test('scenes that are stored at the same time keep a light each', async () => {
  const { deviceStore, outputs, sceneStore } = await openScene([LAMP, LAMP]);
  const scenes = [32768, 13107].map((lightness) => {
    const scene = sceneStore.createScene();
    for (const lamp of deviceStore.realDevices) scene.members.enlist(lamp, [lightness]);
    sceneStore.addScene(scene);
    return scene;
  });
  // A lamp stores whatever it shows at that moment. Two scenes that are told at once must
  // therefore take turns on each lamp, or one would be stored with the light of the other, and
  // both recalls would show the same level.
  await Promise.all(scenes.map((scene) => scene.members.tell('updating')));
  await scenes[0]!.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 32768 }, { lightness: 32768 }]);
  await scenes[1]!.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 13107 }, { lightness: 13107 }]);
});

test('a lamp without a free register has not stored the scene', async () => {
  const { hardware, scene } = await openScene([LAMP]);
  // The lamp answers here, but with a refusal, which must not count as stored. The work isn't
  // cancelled and goes on trying, so the same promise resolves once the lamp accepts, and the flag
  // for a full device is cleared again.
  const mend = hardware[0]!.fail({ does: 'refuse', message: 'SceneStore' });
  const isDone = scene.draft.onPressConfirm();
  await expect.poll(() => scene.members.process.problem, { timeout: 30_000 }).toBe(true);
  expect(statuses(scene)).toBe('pending');
  // The phone may not know who has filled it.
  await expect.poll(() => scene.members.process.isDeviceFull, { timeout: 30_000 }).toBe(true);
  mend();
  await isDone;
  expect(scene.members.process.isDeviceFull).toBe(false);
  expect(statuses(scene)).toBe('completed');
});

// The phone must be able to write down that a lamp holds a scene before the lamp is told.
// Otherwise the lamp could keep a scene that the app knows nothing about. Without room no
// SceneStore leaves for ten seconds, and the waiting work goes on by itself as soon as there is
// room.
test('a lamp is given a scene only when the phone has room to note that', async () => {
  const { simulator, scene } = await openScene([LAMP]);
  const isTold = () => simulator.log.messages.some(({ name }) => name === 'SceneStore');
  const makeRoom = limitRoom(mmkvService.mmkv, 0);
  const isDone = scene.draft.onPressConfirm();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(isTold()).toBe(false);
  makeRoom();
  await isDone;
  expect(isTold()).toBe(true);
});

test('a lamp that answers only while its scene server talks to somebody stores the scene, too', async () => {
  const { hardware, scene, simulator } = await openScene([LAMP]);
  hardware[0]!.fail({ does: 'lose the message', message: 'SceneStore', times: 3 });
  await scene.draft.onPressConfirm();
  expect(statuses(scene)).toBe('completed');
  const told = simulator.log.messages.filter(({ destination }) => destination === hardware[0]!.address);
  // Three lost attempts come first. Then the app changes the publication of a model, stores the
  // scene, and sends a second ModelPublicationSet, so the change is made only when plain attempts
  // have failed and is followed by another one afterwards. Messages of other kinds are left out of
  // the comparison.
  expect(told.flatMap(({ name = '' }) => (/Scene|Publication/.test(name) ? [name] : []))).toEqual([
    'SceneStore',
    'SceneStore',
    'SceneStore',
    'ModelPublicationSet',
    'SceneStore',
    'ModelPublicationSet',
  ]);
});

test('a deleted scene stays listed until the last lamp has forgotten it', async () => {
  const { hardware, scene, sceneStore, restart } = await openScene([LAMP, LAMP]);
  await scene.draft.onPressConfirm();
  const mend = hardware[1]!.fail({ does: 'lose the message', message: 'SceneDelete' });
  const isDeleted = scene.onPressDelete();
  await expect.poll(() => scene.members.process.problem, { timeout: 30_000 }).toBe(true);
  scene.members.process.cancel();
  await isDeleted;
  // One lamp has forgotten the scene and the other has not, so the scene has to stay listed for a
  // retry to find it. This must hold after a restart too.
  expect([sceneStore.basicScenes.length, scene.members.openWork]).toEqual([1, 'deleting']);
  mend();
  const { network } = await restart();
  const [again] = network.sceneStore.basicScenes;
  await again!.onPressRetry();
  expect(network.sceneStore.basicScenes).toEqual([]);
  // A switch that sleeps may recall it yet.
  const later = await restart();
  expect(later.network.sceneStore.createScene().sceneNumber).toBeGreaterThan(scene.sceneNumber);
});

test('a new scene takes the next number and the first colour that is free', async () => {
  const { scene, sceneStore } = await openScene([LAMP]);
  await scene.draft.onPressConfirm();
  // Confirming twice must not list the scene twice or use up a number, so the next scene gets 7
  // after 6.
  await scene.draft.onPressConfirm();
  expect(sceneStore.basicScenes).toEqual([scene]);
  const next = sceneStore.createScene();
  expect([scene.sceneNumber, scene.color, next.sceneNumber, next.draft.uiColor]).toEqual([
    6,
    '#343739',
    7,
    '#DA7373',
  ]);
  // Names are compared without regard to case or surrounding spaces, so ' evening ' clashes with
  // the stored 'Evening'. The stored scene doesn't clash with itself, nor with a draft that isn't
  // in the store.
  next.draft.onChangeSceneName(' evening ');
  expect([next.draft.uiHasUniqueName, scene.draft.uiHasUniqueName]).toEqual([false, true]);
});

test('a scene may be called like a light preset, and is called after its symbol', async () => {
  const { scene } = await openScene([LAMP]);
  // An empty name lets the symbol name the scene. The second symbol replaces the name that came
  // from the first, so a name taken from a symbol does not count as one that somebody typed.
  scene.draft.onChangeSceneName('');
  for (const [icon, name] of [
    ['ui/moon', 'Night'],
    ['ui/coffee', 'Coffee break'],
  ] as const) {
    scene.draft.onChangeIcon(icon);
    expect([scene.draft.uiName, scene.draft.uiHasUniqueName]).toEqual([name, true]);
  }
});

test('a scene of a former home reaches the members outside its group, and no other lamp that knows its number', async () => {
  const { network, deviceStore, outputs, scene, sceneStore } = await openScene([LAMP, LAMP, LAMP]);
  const [inside, outside, stranger] = deviceStore.realDevices;
  const group = network.groupStore.createGroup();
  group.draft.selection.choose([inside!]);
  await group.draft.onPressCreateGroup();
  const keep = async (kept: typeof scene, lamps: readonly Device[], lightness: number) => {
    for (const lamp of lamps) await lamp.output.light.release({ lightness });
    kept.draft.selection.choose(lamps);
    await kept.draft.onPressConfirm();
  };
  await keep(scene, [inside!, outside!], 0.5);
  // The scene now belongs to a group that only its first lamp is in, and a third lamp knows the
  // same number with another light. A recall to the group alone would miss the second lamp, and
  // one to everybody would take the stranger from 65535 to 13107. The app's own view of the lamps
  // is checked for the same mistake.
  scene.update({ groupId: group.id });
  const other = sceneStore.createScene();
  other.update({ sceneNumber: scene.sceneNumber });
  await keep(other, [stranger!], 0.2);

  await network.groupStore.allGroup!.output.light.release({ lightness: 1 });
  await scene.onPressRecall();
  expect((await outputs()).map((output) => output!.lightness)).toEqual([32768, 32768, 0xffff]);
  expect(deviceStore.realDevices.map(({ output }) => output.lightness)).toEqual([32768, 32768, 0xffff]);
});

test('a scene that is recalled in one group is shown on no lamp outside it', async () => {
  const { network, deviceStore, outputs, scene } = await openScene([LAMP, LAMP]);
  const group = network.groupStore.createGroup();
  group.draft.selection.choose(deviceStore.realDevices.slice(0, 1));
  await group.draft.onPressCreateGroup();
  await scene.draft.onEndSetLightness(0.5);
  await scene.draft.onPressConfirm();
  // Both lamps are members and both are at full light before the recall. Only the one in the group
  // may go back to 32768, on the hardware and in the app alike.
  await scene.draft.onEndSetLightness(1);
  await scene.onPressRecall(group);
  expect((await outputs()).map((output) => output!.lightness)).toEqual([32768, 0xffff]);
  expect(deviceStore.realDevices.map(({ output }) => output.lightness)).toEqual([32768, 0xffff]);
});

test('a scene that is edited before there is a connection keeps its light, and shows it as soon as there is one', async () => {
  const { network, outputs, scene } = await openScene([LAMP, LAMP]);
  await scene.draft.onEndSetLightness(0.5);
  await scene.draft.onPressConfirm();
  await scene.draft.onEndSetLightness(1);
  const lights = () => Object.values(scene.deviceSettings).map(({ sceneValue }) => sceneValue[0]);

  network.link.disconnect();
  scene.draft.beginEdit();
  const isSaved = scene.draft.onPressConfirmEdit();
  // Checked before anything is awaited and without a connection: saving must not replace the
  // stored light with the 65535 that the lamps show. Once connected, the save completes and leaves
  // the lamps at that full light.
  expect(lights()).toEqual([32768, 32768]);
  network.link.connect();
  await isSaved;
  expect((await outputs()).map((output) => output!.lightness)).toEqual([0xffff, 0xffff]);

  network.link.disconnect();
  // This time the edit stays open while the connection returns, so the lamps have to show the
  // stored 32768 as soon as it is there. The light chosen after that is saved as usual.
  const end = scene.draft.beginEdit();
  network.link.connect();
  await when(() => network.link.isConnected);
  expect((await outputs()).map((output) => output!.lightness)).toEqual([32768, 32768]);
  await scene.draft.onEndSetLightness(0.2);
  await scene.draft.onPressConfirmEdit();
  end();
  expect(lights()).toEqual([13107, 13107]);
});

// The first step takes 0.1, the next one the second level, and so on in turn. In the second row
// that level equals the chosen 0.5, so a look at the lamp afterwards may find 32768 although it
// was at 0.1 when it stored the scene. The app has to take notice of the commands as well as of
// the result.
test.each([
  ['dims the room', [0.1, 0.2], 60],
  ['dims the room for a moment', [0.1, 0.5], 75],
] as const)(
  'a scene that is saved while somebody else %s holds the light that was chosen for it',
  async (_, levels, pause) => {
    const ann = await openBench({ devices: [LAMP, LAMP, LAMP] });
    const ben = await ann.invite('Ben');
    const lamps = ann.deviceStore.realDevices;
    for (const lamp of lamps) await lamp.output.light.release({ lightness: 0.5 });
    const scene = ann.network.sceneStore.createScene();
    scene.draft.onChangeSceneName('Evening');
    scene.draft.selection.choose(lamps);
    const room = ben.network.groupStore.roomGroups[0]!;
    let isSaved = false;
    const saving = scene.draft.onPressConfirm().then(() => {
      isSaved = true;
    });
    for (let step = 1; step <= 12 && !isSaved; step += 1) {
      await room.output.light.release({ lightness: levels[(step + 1) % 2]! });
      await vi.advanceTimersByTimeAsync(pause);
    }
    await saving;
    expect(statuses(scene)).toBe('completed completed completed');
    // The other phone repeats its last command, which could follow the recall.
    await vi.advanceTimersByTimeAsync(500);
    await scene.onPressRecall();
    expect(await ann.outputs()).toMatchObject(lamps.map(() => ({ lightness: 32768 })));
  },
);

// The last number limits how often the app may ask for the state of the device, which it does once
// per attempt. Dimming a room doesn't concern a socket, so one attempt must do, while the lamp may
// need up to four.
test.each<[DeviceType, number[], object, number]>([
  [LAMP, [32768], { lightness: 32768 }, 4],
  [SOCKET, [1], { isOn: true }, 1],
])(
  'a %s holds a scene as %j, however often somebody else dims its room for a moment',
  async (type, value, light, attempts) => {
    const ann = await openBench({ devices: [LAMP, LAMP, type] });
    const ben = await ann.invite('Ben');
    ann.simulator.air.delay = () => 50;
    const scene = ann.network.sceneStore.createScene();
    scene.members.enlist(ann.deviceStore.realDevices[2]!, value);
    const room = ben.network.groupStore.roomGroups[0]!.output.light;
    const dimForMoment = () => {
      void room.release({ lightness: 0.1 });
      setTimeout(() => room.release({ lightness: 0.5 }), 100);
    };
    let checks = 0;
    // The app asks at the end of each attempt what the device does.
    ann.simulator.accident = (message) => {
      // The first two checks each set off another short dimming, and from the third on the room is
      // left alone. Each dimming returns to 0.5 after 100 ms, the very light of the scene, so the
      // lamp looks right again although it was disturbed.
      if (/^(LightLightness|GenericOnOff)Get/.test(message) && ++checks < 3) dimForMoment();
      return undefined;
    };
    dimForMoment();
    await scene.onPressRetry();
    // What has ended before the device stores its light is no trouble.
    expect(checks).toBeLessThanOrEqual(attempts);
    await vi.advanceTimersByTimeAsync(500);
    await scene.onPressRecall();
    expect((await ann.outputs())[2]).toMatchObject(light);
  },
);

test('a scene holds the light that was chosen for it, whatever another phone tells the lamp that connects it', async () => {
  const ann = await openBench({ devices: [LAMP, LAMP] });
  const ben = await ann.invite('Ben');
  for (const { network } of [ann, ben]) network.networkTaskScheduler.resume();
  const lamps = ann.deviceStore.realDevices;
  for (const lamp of lamps) await lamp.output.light.release({ lightness: 0.5 });
  const scene = ann.network.sceneStore.createScene();
  scene.draft.onChangeSceneName('Evening');
  scene.draft.selection.choose(lamps);
  // This is the lamp through which Ben's phone is connected.
  const own = ben.deviceStore.realDevices.find(({ reach }) => reach.isConnected)!;
  const isToldByAnn = new RegExp(`^LightLightnessSet .* to ${own.deviceMeshAddress.asNumber}$`);
  // Both apps ask the lamps what they do, and then there is silence.
  await vi.advanceTimersByTimeAsync(3000);
  // Somebody who has just connected again hasn't heard the other phone since.
  ann.network.link.disconnect();
  ann.network.link.connect();
  await when(() => ann.network.link.isConnected);
  await vi.advanceTimersByTimeAsync(3000);
  // Only the first matching message sets off a tap, 50 ms later, though the counter goes on
  // falling with further ones. That it ends below 1 proves that the disturbance took place,
  // without which the test would show nothing.
  let taps = 1;
  ann.simulator.accident = (message) => {
    if (isToldByAnn.test(message) && taps-- > 0) setTimeout(own.output.onPressToggleDevice, 50);
    return undefined;
  };
  await scene.draft.onPressConfirm();
  expect(taps).toBeLessThan(1);
  await scene.onPressRecall();
  expect(await ann.outputs()).toMatchObject(lamps.map(() => ({ lightness: 32768 })));
});

test('the slider of a scene stands where the lamps are that can be reached', async () => {
  const { scene, network, deviceStore, hardware } = await openScene([LAMP, LAMP]);
  network.networkTaskScheduler.resume();
  const { realDevices: lamps } = deviceStore;
  for (const { output } of lamps) await output.light.release({ lightness: 0.6 });
  hardware[1]!.power(false);
  network.networkTaskScheduler.states.ask(lamps);
  await when(() => lamps[1]!.reach.isUnreachable, { timeout: 60_000 });
  // The lamp without power must not pull the slider down. If it counted as dark, the mean of both
  // would be 0.3.
  expect(scene.draft.uiLightness).toBeCloseTo(0.6);
});

test('an open curtain without power still reads as open while a scene that closes it is edited, and the scene still does, until somebody chooses otherwise', async () => {
  const { scene, network, deviceStore, hardware } = await openScene([LAMP, CURTAIN]);
  network.networkTaskScheduler.resume();
  const [, curtain] = deviceStore.realDevices;
  curtain!.output.setSceneValue([0, 2700]);
  hardware[1]!.power(false);
  const putOff = async (work: Promise<void>) => {
    await vi.advanceTimersByTimeAsync(60_000);
    scene.members.process.cancel();
    await work;
  };
  await putOff(scene.draft.onPressConfirm());
  expect(scene.deviceSettings[curtain!.id]).toMatchObject({ status: 'pending', sceneValue: [0, 2700] });
  // Now the app takes the curtain for open while the scene still closes it. Opening the editor and
  // saving without a choice must change neither, so the scene keeps [0, 2700]. Only the release to
  // 0.2 in the second edit is a choice, and it replaces the level with 13107 although the curtain
  // cannot hear it.
  curtain!.output.setSceneValue([0xffff, 2700]);
  scene.draft.beginEdit();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(curtain!.output.isDeviceOn).toBe(true);
  await putOff(scene.draft.onPressConfirmEdit());
  expect(scene.deviceSettings[curtain!.id]!.sceneValue).toEqual([0, 2700]);

  scene.draft.beginEdit();
  await vi.advanceTimersByTimeAsync(60_000);
  await curtain!.output.light.release({ lightness: 0.2 });
  await putOff(scene.draft.onPressConfirmEdit());
  expect(scene.deviceSettings[curtain!.id]!.sceneValue).toEqual([13107, 2700]);
});
