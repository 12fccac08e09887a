/*
 * Checks on a simulated bench that a light told "defaultValues" starts after a power cut with the
 * state it had when that was chosen. The tests take a snapshot from outputs(), make the choice
 * through the power part, then change the light or delete it and let it be found again. Switching
 * the simulated hardware off and on comes last, and the outputs are compared with the snapshot.
 */
import { expect, test } from 'vitest';
import { isActuator } from '@/catalogue/deviceTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';
import type { Device } from '../model/Device';

const COLOR_BOX = 'com.orvanta.zentrio.esp.rgb.1c';

/** The light, and the node that it is on. */
type Choice = (light: Device, node: Device) => Promise<unknown>;

const choose: Choice = ({ power }) => power.configureOnPowerUp('defaultValues');

/** As "Set for all devices" does it. */
const chooseForAll: Choice = async (light, node) => {
  // The network setting has to be in place first, because followNetwork reads it when its turn
  // comes. The node is told before the light, one after the other.
  light.network.settings.setPowerManagementDefault('defaultValues');
  for (const { power } of [node, light]) await power.followNetwork();
};

const rows: [string, DeviceType, Choice][] = [
  ['coloured', COLOR_BOX, choose],
  ['tunable', 'de.rozize.zen', choose],
  [
    'its driver is told once more',
    'com.orvanta.dali.mw',
    async (light, driver) => {
      await chooseForAll(light, driver);
      // applyOnPowerUp runs again for the driver, but sendDefault returns early for a device that
      // is no light, so the light's stored start value has to survive.
      await driver.power.followNetwork();
    },
  ],
  [
    'it is set up once more',
    COLOR_BOX,
    async (light, box) => {
      await chooseForAll(light, box);
      await box.setup.configureDevice();
    },
  ],
];

test.each(rows)(
  'a light that was off when "Custom state" was chosen comes back in its colour: %s',
  async (_, type, decide) => {
    const { deviceStore, hardware, outputs } = await openBench({ devices: [type] });
    const light = deviceStore.devices.find((device) => isActuator(device.type))!;
    // One share serves both kinds of light: 0.6 becomes hue and saturation on an HSL light, and
    // temperature on others.
    const show = (share: number) =>
      light.output.light.release({
        lightness: 0.5,
        ...(light.isHsl ? { hue: share, saturation: share } : { temperature: share }),
      });
    await show(0.6);
    // Taken while the light is still on, so the final comparison also demands that it comes back
    // lit.
    const [chosen] = await outputs();
    await light.output.setGenericOff();
    await decide(light, deviceStore.realDevices[0]!);
    expect(await outputs()).toMatchObject([{ isOn: false }]);

    // A different colour after the choice tells the stored value from the latest one: coming back
    // with 0.2 instead of 0.6 fails.
    await show(0.2);
    for (const isOn of [false, true]) hardware[0]!.power(isOn);
    expect(await outputs()).toEqual([chosen]);
  },
);

test.each<DeviceType>(['com.orvanta.dali.mw', 'de.rozize.lighting.pad'])(
  'a light on %s comes back as bright as it was when "Custom state" was chosen, though its driver was told later',
  async (type) => {
    const { deviceStore, hardware, outputs } = await openBench({ devices: [type] });
    const light = deviceStore.devices.find((device) => isActuator(device.type))!;
    const [driver] = deviceStore.realDevices;
    await light.output.light.release({ lightness: 0.5 });
    const [chosen] = await outputs();
    await chooseForAll(light, driver!);
    await driver!.power.followNetwork();

    await light.output.light.release({ lightness: 1 });
    for (const isOn of [false, true]) hardware[0]!.power(isOn);
    expect(await outputs()).toEqual([chosen]);
  },
);

test('a light that is found anew on a driver with "Custom state" keeps its white after a power cut', async () => {
  const { deviceStore, hardware, outputs, nodes } = await openBench({ devices: ['com.orvanta.dali.mw'] });
  const [driver] = deviceStore.realDevices;
  const [isNow] = await outputs();
  await driver!.power.configureOnPowerUp('defaultValues');
  await nodes[0]!.deleteAllVirtualDevices();
  await driver!.setup.configureDevice();
  for (const isOn of [false, true]) hardware[0]!.power(isOn);
  // Apart from isOn and lightness, each field must equal its value from before the light was
  // deleted.
  expect(await outputs()).toEqual([{ ...isNow, isOn: true, lightness: 0xffff }]);
});
