import { expect, test } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { openBench } from '@/simulator/bench/openBench';
import type { SettingName, SettingValue } from './settings/deviceSettings';

interface Choice<Name extends SettingName = SettingName> {
  type: DeviceType;
  name: Name;
  value: SettingValue<Name>;
}

const noBackup = { groups: [], scenes: [], schedules: [] };

const choices: Choice[] = [
  { type: 'de.rozize.lighting.pad', name: 'lightingPadSensor', value: false },
  {
    type: 'de.kesseboehmer.flapfitting',
    name: 'flapFittingSettings',
    value: { blockingTime: 60, holdOpenTime: 20 },
  },
  {
    type: 'com.orvanta.furniture.sensor.mains',
    name: 'furnitureSensorSettings',
    value: { maxBrightness: 500, switchOnDelay: 0, followUpTime: 60, offDimming: 10 },
  },
];

test.each(choices)(
  '$name is stored, and follows its device into another identity',
  async ({ type, name, value }) => {
    const { add, deviceStore } = await openBench({ devices: [type] });
    const [former] = deviceStore.realDevices;
    await former!.settings.save(name, value);
    expect(former!.asKvoJson[name]).toEqual(value);

    const { primaryDevice: successor } = await add(type);
    expect(successor!.settings.get(name)).not.toEqual(value);
    await successor!.upkeep.restoreWithBackup({ ...former!.asKvoJson, backup: noBackup });
    expect(successor!.settings.get(name)).toEqual(value);
  },
);

test('a setting that the device did not take is not noted', async () => {
  const { deviceStore, hardware } = await openBench({ devices: ['de.rozize.lighting.pad'] });
  const [pad] = deviceStore.realDevices;
  const mend = hardware[0]!.fail({ does: 'refuse' });
  await expect(pad!.settings.save('lightingPadSensor', false)).rejects.toMatchObject({
    _tag: 'MeshRefusedError',
  });
  expect([pad!.settings.get('lightingPadSensor'), pad!.isProcessing]).toEqual([true, false]);
  mend();
  await pad!.settings.save('lightingPadSensor', false);
  expect(pad!.settings.get('lightingPadSensor')).toBe(false);
});
