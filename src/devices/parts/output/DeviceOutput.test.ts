import { expect, test, vi } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';

test('a moving slider sends little, and the value at which it is released comes last and is saved', async () => {
  const { deviceStore, simulator, outputs } = await openBench({ devices: ['com.orvanta.led.white'] });
  const [lamp] = deviceStore.realDevices;
  const save = vi.spyOn(lamp!.node, 'save');
  for (const lightness of [0.1, 0.2, 0.3, 0.4]) lamp!.output.onSetLightnessDebounced(lightness);
  await lamp!.output.onEndSetLightness(0.6);
  expect(await outputs()).toEqual([{ isOn: true, lightness: 39321 }]);
  const sent = simulator.log.messages.filter(({ name }) => name === 'LightLightnessSetUnacknowledged');
  expect([sent.length, save.mock.calls.length]).toEqual([2, 1]);
});

test('the released value is sent even if the one before it could not be', async () => {
  const { deviceStore, network, outputs } = await openBench({ devices: ['com.orvanta.led.white'] });
  const [lamp] = deviceStore.realDevices;
  vi.spyOn(network.bleMeshLibrary, 'asyncSendAccessMessageUnacknowledged').mockRejectedValueOnce(
    new Error('no link'),
  );
  lamp!.output.onSetLightnessDebounced(0.1);
  await lamp!.output.onEndSetLightness(1);
  expect(await outputs()).toEqual([{ isOn: true, lightness: 0xffff }]);
});

test('a preset shows as much as each light can', async () => {
  const { deviceStore, outputs } = await openBench({
    devices: ['com.orvanta.led.white', 'de.rozize.zen', 'com.generic.led.rgb'],
  });
  const lightPreset = { lightness: 1, temperature: 0, hue: 0.5, saturation: 0.5 };
  for (const light of deviceStore.realDevices) await light.output.uiApplyPreset({ lightPreset } as never);
  expect(await outputs()).toEqual([
    { isOn: true, lightness: 0xffff },
    { isOn: true, lightness: 0xffff, temperature: 2700 },
    { isOn: true, lightness: 0xffff, hue: 32768, saturation: 32768 },
  ]);
});

test('a colour run is seen in a dark room, goes on until it is stopped, and is found again after a restart', async () => {
  const bench = await openBench({ devices: ['com.generic.led.rgb'] });
  const { simulator, outputs } = bench;
  const hue = async () => {
    simulator.clock.advance(2000);
    const [output] = await outputs();
    return Number(output?.hue);
  };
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
  expect([output.colorRun, await ask()]).toEqual([null, 'fast']);
  await output.stopColorEffect();
  expect([await hue(), await ask()]).toEqual([await hue(), null]);
});
