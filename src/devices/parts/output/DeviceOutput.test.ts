/*
 * Plays out what people do with lamps and rooms in a simulated home and checks that the hardware
 * and the app agree afterwards. Every test opens its own bench, acts on the output of a lamp or
 * its room, and mostly compares what the simulated lamps show with the app's own state. Sliders
 * speak in fractions while lamps answer in 16-bit levels, so 0.8 is expected as 52428. Where order
 * matters, slow confirmations and advanced timers place a press while earlier messages are still
 * under way.
 */
import { expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';

test('a moving slider sends little, and the value at which it is released comes last and is saved', async () => {
  const { deviceStore, simulator, outputs } = await openBench({ devices: ['com.orvanta.led.white'] });
  const [lamp] = deviceStore.realDevices;
  const save = vi.spyOn(lamp!.node, 'save');
  // This slider has no pause between messages, so a move made while one is on its way is dropped,
  // not kept. 0.1 leaves at once, and 0.2 to 0.4 are lost.
  for (const lightness of [0.1, 0.2, 0.3, 0.4]) lamp!.output.light.move({ lightness });
  await lamp!.output.light.release({ lightness: 0.6 });
  // 0.6 of 65535 is 39321.
  expect(await outputs()).toEqual([{ isOn: true, lightness: 39321 }]);
  const sent = simulator.log.messages.filter(({ name }) => name === 'LightLightnessSetUnacknowledged');
  // The two messages are 0.1 and 0.6. A move returns before the light is stored, so the single
  // save comes from the release.
  expect([sent.length, save.mock.calls.length]).toEqual([2, 1]);
});

test('the released value is sent even if the one before it could not be', async () => {
  const { deviceStore, network, outputs } = await openBench({ devices: ['com.orvanta.led.white'] });
  const [lamp] = deviceStore.realDevices;
  // The one send that fails is the move to 0.1. HeldValue catches that error before it queues the
  // release; a rejected message in the chain would keep the release from being sent.
  vi.spyOn(network.bleMeshLibrary, 'asyncSendAccessMessageUnacknowledged').mockRejectedValueOnce(
    new Error('no link'),
  );
  lamp!.output.light.move({ lightness: 0.1 });
  await lamp!.output.light.release({ lightness: 1 });
  expect(await outputs()).toEqual([{ isOn: true, lightness: 0xffff }]);
});

test('a preset shows as much as each light can', async () => {
  const { deviceStore, outputs } = await openBench({
    devices: ['com.orvanta.led.white', 'de.rozize.zen', 'com.generic.led.rgb'],
  });
  // The same preset goes to all three. commandFor prefers colour to white and white to bare
  // brightness, and drops what the lamp lacks. Temperature 0 is the low end of the lamp's range,
  // here 2700, and hue 0.5 is 32767.5, rounded up to 32768.
  const lightPreset = { lightness: 1, temperature: 0, hue: 0.5, saturation: 0.5 };
  for (const light of deviceStore.realDevices) await light.output.light.release(lightPreset);
  expect(await outputs()).toEqual([
    { isOn: true, lightness: 0xffff },
    { isOn: true, lightness: 0xffff, temperature: 2700 },
    { isOn: true, lightness: 0xffff, hue: 32768, saturation: 32768 },
  ]);
});

test('a colour run is seen in a dark room, goes on until it is stopped, and is found again after a restart', async () => {
  const bench = await openBench({ devices: ['com.generic.led.rgb'] });
  const { simulator, outputs } = bench;
  // The clock moves on before the reading, so two calls in a row tell whether the hue still
  // changes.
  const hue = async () => {
    simulator.clock.advance(2000);
    const [output] = await outputs();
    return Number(output?.hue);
  };
  // For a light that is off or white, a colour at full saturation is sent ahead of the run, which
  // nobody would see otherwise.
  await bench.deviceStore.realDevices[0]!.output.startColorEffect('fast');
  expect(await outputs()).toMatchObject([{ isOn: true, saturation: 0xffff }]);
  const running = await hue();
  expect(running).toBeGreaterThan(5000);
  expect(await hue()).toBeGreaterThan(running);

  const { deviceStore } = await bench.restart();
  const { output } = deviceStore.realDevices[0]!;
  const ask = async () => {
    await output.askColorRun();
    return output.colorRun;
  };
  // The speed is held in memory alone, so it is null after the restart until askColorRun has
  // compared two hues taken about a second apart.
  expect([output.colorRun, await ask()]).toEqual([null, 'fast']);
  await output.stopColorEffect();
  // The values are awaited from left to right, so one hue is read before the question and one
  // after it. They are equal only if the colours stand still.
  expect([await hue(), await ask()]).toEqual([await hue(), null]);
});

test.each([
  ['the light', 50],
  ['the light', 300],
  ['its room', 250],
])('colours that %s lets run stand still if somebody stops them after %i ms', async (who, pause) => {
  const { deviceStore, network, outputs, simulator } = await openBench({ devices: ['com.generic.led.rgb'] });
  const runner = who === 'the light' ? deviceStore.realDevices[0]! : network.groupStore.defaultRoom!;
  simulator.radio.confirmations = Array(20).fill(40);
  const isStarted = runner.output.startColorEffect('fast');
  // The start is not awaited, so the stop can arrive while the start is still inquiring or
  // sending. For the lamp, press queues it behind the start; without that, a late start message
  // could set the colours going again.
  await vi.advanceTimersByTimeAsync(pause);
  await Promise.all([isStarted, runner.output.stopColorEffect()]);
  await vi.advanceTimersByTimeAsync(1000);
  const stopped = await outputs();
  await vi.advanceTimersByTimeAsync(1000);
  // A run that had survived the stop would have changed the hue within this second.
  expect([runner.output.colorRun, await outputs()]).toEqual([null, stopped]);
});

test('a colour run that is started just when its page has opened is shown, one of a lamp without power is not', async () => {
  const { deviceStore, hardware } = await openBench({ devices: ['com.generic.led.rgb'] });
  const { output } = deviceStore.realDevices[0]!;
  // The question needs a second between its two readings. The start counts up runChanges
  // meanwhile, so the answer is thrown away and can't overwrite what the start has noted.
  const isAsked = output.askColorRun();
  await output.startColorEffect('fast');
  await isAsked;
  expect(output.colorRun).toBe('fast');
  hardware[0]!.fail({ does: 'lose the message' });
  // The lamp doesn't answer the inquiry that comes first, so the start fails before any colour
  // command is sent.
  await expect(output.startColorEffect('slow')).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
  // The speed noted before is still 'fast'; colorRun hides it because the lamp is silent.
  expect(output.colorRun).toBeNull();
});

test('dimmed slowly until they are off, lamps come back as they were, alone and with their group', async () => {
  const { deviceStore, network, outputs } = await openBench({ devices: [LAMP, 'de.rozize.zen', LAMP] });
  const lamps = deviceStore.realDevices;
  const room = network.groupStore.defaultRoom!.output;
  const levels = async () => (await outputs()).map((output) => output!.lightness);
  await room.light.release({ lightness: 0.8 });
  for (const { light, switchOn } of [
    { light: lamps[0]!.output.light, switchOn: () => lamps[0]!.output.onPressUiToggleDevice() },
    { light: room.light, switchOn: () => room.onPressToggleGenericOnOff() },
  ]) {
    for (const lightness of [0.5, 0.2, 0.01]) {
      light.move({ lightness });
      // A move is dropped while the one before it is busy. Reading the lamps in between gives each
      // faint step time to arrive.
      await outputs();
    }
    await light.release({ lightness: 0 });
    expect((await levels())[0]).toBe(0);
    // The lamp itself remembers 0.01, about 655. Because it was dimmed off, setGenericOn sends the
    // last level the app has kept, 52428, instead of a plain switch-on.
    await switchOn();
    expect(await levels()).toEqual([52428, 52428, 52428]);
    expect(lamps.map(({ value }) => value[0])).toEqual([52428, 52428, 52428]);
  }
  // One went out by itself, the others at once.
  lamps[0]!.output.light.move({ lightness: 0.01 });
  await outputs();
  await lamps[0]!.output.light.release({ lightness: 0 });
  // The first press puts out the two lamps still lit, the second lights all three. The first lamp
  // must not lose its old level on the way.
  await room.onPressToggleGenericOnOff();
  await room.onPressToggleGenericOnOff();
  expect(await levels()).toEqual([52428, 52428, 52428]);
});

test.each(['the lamp', 'its room'])(
  'what was dimmed until it was off with %s comes back as it was, after a restart too',
  async (held) => {
    const bench = await openBench({ devices: [LAMP, 'de.rozize.zen'] });
    // Two different levels, 52428 and 26214, would show it if the room brought both lamps back at
    // the same brightness.
    const brightness = [0.8, 0.4];
    for (const [index, lamp] of bench.deviceStore.realDevices.entries())
      await lamp.output.light.release({ lightness: brightness[index] });
    // A restart hands out new stores, so the output has to be looked up again in whichever bench
    // is current.
    const outputOf = ({ deviceStore, network }: Pick<typeof bench, 'deviceStore' | 'network'>) =>
      held === 'its room' ? network.groupStore.defaultRoom!.output : deviceStore.realDevices[0]!.output;
    const { light } = outputOf(bench);
    light.move({ lightness: 0.03 });
    await bench.outputs();
    await light.release({ lightness: 0 });
    await bench.outputs();
    const output = outputOf(await bench.restart());
    if ('onPressUiToggleDevice' in output) await output.onPressUiToggleDevice();
    else await output.onPressToggleGenericOnOff();
    expect(await bench.outputs()).toMatchObject([{ lightness: 52428 }, { lightness: 26214 }]);
  },
);

test('a lamp that somebody else lights after it was dimmed until it was off comes back as they left it', async () => {
  const { deviceStore, network, outputs, tell } = await openBench({ devices: [LAMP] });
  network.networkTaskScheduler.resume();
  const [lamp] = deviceStore.realDevices;
  await lamp!.output.light.release({ lightness: 0.8 });
  await lamp!.output.light.release({ lightness: 0 });
  const dim = (level: number, number: number) =>
    tell(lamp!.deviceMeshAddress, Messages.LightLightnessSetUnacknowledged(level, number));
  await dim(20_000, 200);
  await vi.advanceTimersByTimeAsync(2000);
  await tell(lamp!.deviceMeshAddress, Messages.GenericOnOffSetUnacknowledged(false, 201));
  await vi.advanceTimersByTimeAsync(2000);
  // The mark left by dimming to 0 no longer counts here. If it did, the press would send the old
  // 52428 instead of 20000.
  await lamp!.output.onPressUiToggleDevice();
  expect([await outputs(), lamp!.value]).toMatchObject([[{ lightness: 20_000 }], [20_000]]);
});

test('a tap right after a drag switches off what the finger has lit, however slow the phone is', async () => {
  const { deviceStore, network, outputs, simulator } = await openBench({ devices: [LAMP] });
  const lamp = deviceStore.realDevices[0]!.output;
  const room = network.groupStore.defaultRoom!.output;
  for (const { light, tap } of [
    { light: lamp.light, tap: () => lamp.onPressUiToggleDevice() },
    { light: room.light, tap: () => room.onPressToggleGenericOnOff() },
  ]) {
    simulator.radio.confirmations = [250, 250];
    light.move({ lightness: 0.2 });
    const isReleased = light.release({ lightness: 0.5 });
    // The tap comes before the release is confirmed. It waits its turn and then finds the lamp lit
    // at 0.5, so it switches off; judged at once, an unlit lamp would be switched on.
    await tap();
    await isReleased;
    expect([await outputs(), lamp.isDeviceOn, room.isPowerOn]).toMatchObject([
      [{ isOn: false }],
      false,
      false,
    ]);
  }
});

test('lamps that tell another phone how dim they are, while they are dimmed until they are off, come back as they were', async () => {
  const ann = await openBench({ devices: [LAMP, 'de.rozize.zen', 'com.generic.led.rgb'] });
  const ben = await ann.invite('Ben');
  for (const { network } of [ann, ben]) network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(8000);
  const room = ann.network.groupStore.defaultRoom!.output;
  await room.light.release({ lightness: 0.8 });
  await vi.advanceTimersByTimeAsync(3000);
  // These faint levels may be reported back by the lamps during the drag. None of them may replace
  // 52428 as the level to return to.
  for (const lightness of [0.3, 0.05, 0.02]) {
    room.light.move({ lightness });
    await vi.advanceTimersByTimeAsync(700);
  }
  await room.light.release({ lightness: 0 });
  await vi.advanceTimersByTimeAsync(3000);
  await room.onPressToggleGenericOnOff();
  expect((await ann.outputs()).map((output) => output!.lightness)).toEqual([52428, 52428, 52428]);
});

test.each([
  { pause: 150, confirmation: 300 },
  // Its answer to the question after each tap arrives when the next one has left.
  { pause: 650, confirmation: 10 },
])("each of several taps turns a lamp round, its own as its room's: %o", async ({ pause, confirmation }) => {
  const { deviceStore, network, outputs, simulator } = await openBench({ devices: [LAMP, LAMP] });
  simulator.air.delay = () => 60;
  network.networkTaskScheduler.resume();
  await vi.advanceTimersByTimeAsync(5000);
  // The phone is connected to the other one.
  const lamp = deviceStore.realDevices[1]!.output;
  const room = network.groupStore.defaultRoom!.output;
  for (const { tap, isOn } of [
    { tap: () => lamp.onPressUiToggleDevice(), isOn: true },
    { tap: () => room.onPressToggleGenericOnOff(), isOn: false },
  ]) {
    simulator.radio.confirmations = Array(50).fill(confirmation);
    // Three is odd, so the state must end up reversed: the lamp goes from off to on, then the room
    // from on to off. A lost or doubled tap would leave it the other way.
    for (let taps = 0; taps < 3; taps += 1) {
      void tap();
      await vi.advanceTimersByTimeAsync(pause);
    }
    // Taps still queued behind slow confirmations get time to finish before lamp and app are
    // compared.
    await vi.advanceTimersByTimeAsync(3000);
    expect([(await outputs())[1], lamp.isDeviceOn, room.isPowerOn]).toMatchObject([{ isOn }, isOn, isOn]);
  }
});
