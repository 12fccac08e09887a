/*
 * Runs presets against simulated lamps, from the slider to what the lamps put out, and checks
 * trying out, saving, returning and restarting. `openBench` gives each test its own network, and
 * `outputs` reads what the lamps do, as opposed to what the app believes. Lightness goes in as a
 * share of 1 and comes back on a scale up to 65535: 0.6 is 39321, and 0.3 is 19661, rounded from
 * 19660.5. The preset at index 1, called "dimmed", starts at 0.3.
 */
import { expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { openBench } from '@/simulator/bench/openBench';
import { TestPhone } from '@/simulator/home/TestPhone';

/**
 * A white lamp has a single level as its value, a colour lamp three: lightness, hue and
 * saturation.
 */
const LAMP = 'com.orvanta.led.white';
const COLOUR = 'com.orvanta.led.rgb';

test('a changed preset is tried out at once and, saved, comes back from the lamps', async () => {
  const { network, deviceStore, outputs } = await openBench({ devices: [LAMP, COLOUR] });
  const [bright, dimmed] = network.sceneStore.presetScenes;
  dimmed!.light.onSetLightnessFinish(0.6);
  expect(await outputs()).toMatchObject([{ lightness: 39321 }, { lightness: 39321 }]);
  // The other preset is recalled in between, so that the lamps can't pass by simply still showing
  // the light that was tried out. What comes back is 19661, the lightness from before the change,
  // since the lamps have stored nothing new yet.
  await bright!.onPressRecall();
  await dimmed!.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 19661 }, { lightness: 19661 }]);
  expect(dimmed!.light.hasChanges).toBe(true);

  await dimmed!.light.onPressSaveToDevices();
  expect([dimmed!.light.hasChanges, dimmed!.members.openWork]).toEqual([false, undefined]);
  await bright!.onPressRecall();
  await dimmed!.onPressRecall();
  expect(await outputs()).toMatchObject([
    { lightness: 39321 },
    { lightness: 39321, hue: 6371, saturation: 52428 },
  ]);
  // The app's own idea of the colour lamp has to agree with the lamp, in the order lightness, hue,
  // saturation.
  expect(deviceStore.realDevices[1]!.value).toEqual([39321, 6371, 52428]);
});

// Covers both ways out of a trial: leaving it without saving, and saving, after which the lamps
// also return to what they did before.
test('lamps on which a preset was tried out do again what they did', async () => {
  const { network, deviceStore, outputs } = await openBench({ devices: [LAMP, COLOUR] });
  await deviceStore.realDevices[0]!.output.light.release({ lightness: 0.5 });
  const before = await outputs();
  const dimmed = network.sceneStore.presetScenes[1]!;
  dimmed.light.onSetLightnessFinish(0.6);
  dimmed.light.onSetColorFinish(0.5, 1);
  await dimmed.light.endTrial();
  expect(await outputs()).toEqual(before);
  dimmed.light.onSetLightnessFinish(0.7);
  const isSaved = dimmed.light.onPressSaveToDevices();
  // Calls `endTrial` again and again for one second while the save may still be running. Lamps
  // store what they show, so putting them back in the middle would make them store the wrong
  // light; `endTrial` has to hold off while the process runs.
  for (let step = 0; step < 20; step++) {
    await dimmed.light.endTrial();
    await vi.advanceTimersByTimeAsync(50);
  }
  await isSaved;
  expect(await outputs()).toEqual(before);
  // 0.7 of 65535 is 45874.5, rounded to 45875. The recall proves that the lamps stored the tried
  // light and not the one they were put back to.
  await dimmed.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 45875 }, { lightness: 45875 }]);
});

// `LightTrial.end` takes silent lamps last and skips them, so the one without power must not hold
// up the others.
test('lamps on which a preset was tried out return at once, though another one has no power', async () => {
  const { network, hardware, outputs } = await openBench({ devices: [LAMP, LAMP, LAMP] });
  network.networkTaskScheduler.resume();
  await network.groupStore.allGroup!.output.light.release({ lightness: 0.5 });
  hardware[1]!.power(false);
  const { light } = network.sceneStore.presetScenes[1]!;
  await light.onSetLightnessFinish(0.9);
  await vi.advanceTimersByTimeAsync(5000);
  // Not awaited, as the question is what the lamps do after one second and not when the whole call
  // is over.
  void light.endTrial();
  await vi.advanceTimersByTimeAsync(1000);
  // Both lamps with power are back at 0.5, which is 32768. The empty object matches whatever is
  // read from the one without.
  expect(await outputs()).toMatchObject([{ lightness: 32768 }, {}, { lightness: 32768 }]);
});

test('a lamp that is back from a trial is shown as it is, though what it told another phone before arrives late', async () => {
  const { network, deviceStore, document, hardware, simulator } = await openBench({ devices: [LAMP, LAMP] });
  network.networkTaskScheduler.resume();
  const [, lamp] = deviceStore.realDevices;
  const phone = new TestPhone(simulator);
  // The second phone shares the network document but gets an address of its own, so that the
  // lamp's answer to it is not one to the first phone.
  const kvo_network = { ...document!.kvo_network, provisionerMeshAddress: '7FF0' };
  await phone.start({ ...document!, kvo_network }, hardware[1]!);
  const { light } = network.sceneStore.presetScenes[1]!;
  await light.onSetLightnessFinish(0.9);
  await vi.advanceTimersByTimeAsync(1000);
  // Slows the air down for the question of the other phone only. The delay is gone again before
  // the trial ends, so the newer messages can overtake the old answer.
  simulator.air.delay = () => 200;
  await phone.send(hardware[1]!.address!, Messages.LightLightnessGet());
  await Promise.resolve();
  simulator.air.delay = undefined;
  await light.endTrial();
  expect(lamp!.value).toEqual([0]);
  // Longer than the delay of 200, so the late answer has arrived by now. It must not bring the
  // tried light back into the app.
  await vi.advanceTimersByTimeAsync(300);
  expect(lamp!.value).toEqual([0]);
});

// Putting back a lamp that was off takes more than switching it off: it also has to remember 0.8,
// not the 0.3 of the trial, for the next time it is switched on.
test('lamps that were off while a preset was tried out come back as bright as they were', async () => {
  const { network, deviceStore, outputs } = await openBench({ devices: [LAMP, COLOUR] });
  const [lamp] = deviceStore.realDevices;
  const room = network.groupStore.defaultRoom!.output;
  await room.light.release({ lightness: 0.8 });
  await room.onPressToggleGenericOnOff();
  const { light } = network.sceneStore.presetScenes[1]!;
  await light.onSetLightnessFinish(0.3);
  await light.endTrial();
  await lamp!.output.onPressUiToggleDevice();
  // Only the first lamp was switched on, and it shows 0.8, which is 52428; the colour lamp is
  // still off.
  expect(await outputs()).toMatchObject([{ lightness: 52428 }, { isOn: false }]);
  // One lamp is on, so the first press switches the room off and the second switches it on. That
  // way the colour lamp has to show its remembered lightness too.
  await room.onPressToggleGenericOnOff();
  await room.onPressToggleGenericOnOff();
  expect(await outputs()).toMatchObject([{ lightness: 52428 }, { lightness: 52428 }]);
});

test('lamps that somebody changes while a preset is tried out stay as they are', async () => {
  const { network, deviceStore, outputs, tell } = await openBench({ devices: [LAMP, LAMP, LAMP, COLOUR] });
  const { light } = network.sceneStore.presetScenes[1]!;
  const lamps = deviceStore.realDevices;
  for (const lamp of lamps) await lamp.output.light.release({ lightness: 1 });
  // Speaks to the lamp directly, without the app's own controls, as a button on the wall might.
  const turnOff = (lamp: number) =>
    tell(
      lamps[lamp]!.deviceMeshAddress,
      Messages.GenericOnOffSetUnacknowledged(false, network.numbers.nextTID()),
    );
  await light.onSetLightnessFinish(0.6);
  await turnOff(0);
  await turnOff(1);
  // Only the second lamp is asked for its state, so the app knows that it went dark before the
  // next change begins.
  await lamps[1]!.output.queryStatus();
  // This lights all of them again, but for whoever sits under the second one it was dark.
  light.onSetColorFinish(0.5, 1);
  // Starts while the colour is still on its way. `LightTrial.begin` notes nothing new in that
  // state, so a half-finished change isn't taken for what the lamps did before.
  await light.onSetLightnessFinish(0.7);
  await turnOff(0);
  await light.endTrial();
  // The first lamp was switched off after the last change and is left alone. The second returns to
  // the darkness that was noted when the colour was tried. The other two are back at full
  // lightness, and the colour lamp has lost the tried hue of 0.5.
  expect(await outputs()).toMatchObject([
    { isOn: false },
    { isOn: false },
    { lightness: 0xffff },
    { lightness: 0xffff, hue: 0 },
  ]);
});

// A recall in the middle of the return may concern one lamp only. The others must still be put
// back, so each lamp is watched for commands by itself.
test('only the lamps of a scene that somebody recalls stay as they are when a trial ends', async () => {
  const { network, deviceStore, outputs, simulator } = await openBench({ devices: [LAMP, LAMP, LAMP] });
  simulator.air.delay = () => 60;
  const { light } = network.sceneStore.presetScenes[1]!;
  const reading = network.sceneStore.createScene();
  // The scene holds just the first lamp, at 0.2, which is 13107.
  reading.draft.selection.choose(deviceStore.realDevices.slice(0, 1));
  await reading.draft.onEndSetLightness(0.2);
  await reading.draft.onPressConfirm();
  await network.groupStore.allGroup!.output.light.release({ lightness: 0.5 });
  await light.onSetLightnessFinish(0.9);
  await vi.advanceTimersByTimeAsync(1000);
  // Not awaited yet: with 60 of delay on the air, the recall 100 later falls into the time in
  // which the lamps are being put back.
  const hasEnded = light.endTrial();
  await vi.advanceTimersByTimeAsync(100);
  await reading.onPressRecall();
  await hasEnded;
  expect(await outputs()).toMatchObject([{ lightness: 13107 }, { lightness: 32768 }, { lightness: 32768 }]);
});

// Two trials in a row on one lamp: the first is cut short by a recall, whose light of 0.3 stays,
// and must leave no trace in the second.
test('lamps keep a preset that was chosen after it was tried out, and what they do before the next trial', async () => {
  const { network, deviceStore, outputs } = await openBench({ devices: [LAMP] });
  const dimmed = network.sceneStore.presetScenes[1]!;
  await dimmed.light.onSetLightnessFinish(0.6);
  await dimmed.onPressRecall();
  await dimmed.light.endTrial();
  expect(await outputs()).toMatchObject([{ lightness: 19661 }]);
  // By chance the same as in the first trial.
  await deviceStore.realDevices[0]!.output.light.release({ lightness: 0.6 });
  // `begin` notes a lamp only if it differs from the light tried last. If 0.6 were still
  // remembered from the first trial, it would pass for that light and not be noted, and the lamp
  // could not return to 39321.
  await dimmed.light.onSetLightnessFinish(0.9);
  await dimmed.light.endTrial();
  expect(await outputs()).toMatchObject([{ lightness: 39321 }]);
});

// Upper and lower case don't count: "dimmed" and "Dimmed" are both the preset's own name, while
// "Dimmed light" is one that somebody gave it.
test.each([
  ['', false],
  ['dimmed', false],
  ['Dimmed', false],
  ['Dimmed light', true],
])('a preset that is stored as "%s" has a name of its own: %s', async (name, isCustom) => {
  const { network } = await openBench({ devices: [LAMP] });
  const dimmed = network.sceneStore.presetScenes[1]!;
  dimmed.update({ name });
  expect(dimmed.light.hasCustomName).toBe(isCustom);
});

test('a preset is switched off and on, and keeps its own name and colour', async () => {
  const { network, restart } = await openBench({ devices: [LAMP] });
  const dimmed = network.sceneStore.presetScenes[1]!;
  dimmed.light.onToggleLightness();
  expect(dimmed.light.lightPreset.lightness).toBe(0);
  dimmed.light.onToggleLightness();
  expect(dimmed.light.lightPreset.lightness).toBe(0.3);
  dimmed.light.onSetLightnessFinish(0.6);
  // A slider that passes 0.02 on its way to 0 changes only the draft. The lightness to return to
  // comes from the record, so it is 0.6 and not 0.02.
  dimmed.light.onSetLightness(0.02);
  dimmed.light.onSetLightnessFinish(0);
  dimmed.light.onToggleLightness();
  expect(dimmed.light.lightPreset.lightness).toBe(0.6);
  // Leaves the preset switched off, so 0 is what gets stored for the restart below.
  dimmed.light.onToggleLightness();
  expect([dimmed.light.hasCustomColor, dimmed.light.hasCustomName]).toEqual([false, false]);
  dimmed.draft.onChangeSceneName('Reading');
  dimmed.draft.onChangeColor('#DA7373');
  await dimmed.draft.onPressSave();
  const again = (await restart()).network.sceneStore.presetScenes[1]!;
  expect([again.color, again.light.hasCustomColor]).toEqual(['#DA7373', true]);
  expect([again.name, again.light.hasCustomName]).toEqual(['Reading', true]);
  again.light.onToggleLightness();
  // The lightness to return to isn't stored. After the restart it starts from the record's 0, so
  // full lightness takes its place.
  expect(again.light.lightPreset.lightness).toBe(1);
});

test('ten colours can be saved, and outlive a restart', async () => {
  const { network, restart } = await openBench({ devices: [LAMP] });
  // Eleven attempts: #000000 to #000009 fill the list, and the eleventh, #000000 again, finds no
  // room.
  for (let i = 0; i < 11; i++) network.presetStore.addColorPreset(`#00000${i % 10}`);
  network.presetStore.addTemperaturePreset(3000);
  await network.save();
  const { presetStore } = (await restart()).network;
  expect(presetStore.colorPresetsHexList).toHaveLength(10);
  presetStore.setEditMode(true);
  presetStore.deleteColorPreset(presetStore.colorPresets[0]!);
  // Nine colours are left, so the edit mode goes on. Deleting the only temperature below ends it,
  // although there are still colours.
  expect([presetStore.colorPresetsHexList[0], presetStore.isEditMode]).toEqual(['#000001', true]);
  presetStore.deleteTemperaturePreset(presetStore.temperaturePresets[0]!);
  expect([presetStore.temperaturePresetKelvinList, presetStore.isEditMode]).toEqual([[], false]);
});

// Buttons in the app use the changed preset from the record, without the copy in the lamps.
// `hasChanges` must stay true as long as a single lamp lacks the new light.
test('a changed preset counts at once in the app; saving it is offered until every lamp holds it', async () => {
  const { network, outputs, hardware } = await openBench({ devices: [LAMP, LAMP] });
  const dimmed = network.sceneStore.presetScenes[1]!;
  await dimmed.light.onSetLightnessFinish(0.6);
  await dimmed.light.endTrial();
  network.groupStore.allGroup!.output.onPressPreset(dimmed.light);
  expect(await outputs()).toMatchObject([{ lightness: 39321 }, { lightness: 39321 }]);

  const mend = hardware[1]!.fail({ does: 'refuse', message: 'SceneStore' });
  // Not awaited, since it goes on while the second lamp refuses to store; it comes to its end once
  // the lamp has been mended.
  const isSaved = dimmed.light.onPressSaveToDevices();
  await expect.poll(() => dimmed.members.process.problem, { timeout: 30_000 }).toBe(true);
  expect(dimmed.light.hasChanges).toBe(true);
  mend();
  await isSaved;
  expect(dimmed.light.hasChanges).toBe(false);
});

// A change that is still leaving the phone could reach lamps while they store the preset. `settle`
// waits for the last change, so each lamp needs no second attempt, even with slow confirmations.
test('a preset that is saved as soon as it was changed reaches each lamp at the first attempt, however slow the phone is', async () => {
  const { network, outputs, simulator } = await openBench({ devices: [LAMP, LAMP] });
  const { light, members } = network.sceneStore.presetScenes[1]!;
  simulator.radio.confirmations = [200, 200, 200];
  // Two changes follow each other without a wait. The later one has to win, which the recall at
  // the end shows with 39321.
  void light.onSetLightnessFinish(0.3);
  void light.onSetLightnessFinish(0.6);
  await light.settle();
  await light.onPressSaveToDevices();
  expect(members.process.tasks.map(({ retries }) => retries)).toEqual([0, 0]);
  await network.sceneStore.presetScenes[1]!.onPressRecall();
  expect(await outputs()).toMatchObject([{ lightness: 39321 }, { lightness: 39321 }]);
});

// Whether there are changes isn't stored but worked out from the record and the members' settings,
// so it has to come out the same after a restart: true for the changed preset and false for the
// other three.
test('a changed preset can still be saved after a restart', async () => {
  const { network, restart } = await openBench({ devices: [LAMP] });
  network.sceneStore.presetScenes[1]!.light.onSetLightnessFinish(0.6);
  await network.save();
  const changes = async () =>
    (await restart()).network.sceneStore.presetScenes.map(({ light }) => light.hasChanges);
  expect(await changes()).toEqual([false, true, false, false]);
});
