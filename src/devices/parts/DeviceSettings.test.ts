/*
 * Follows settings from the app into simulated devices and back, comparing the record with what
 * the hardware holds. The tables choices and changes feed the parametrised tests: a row says which
 * field of the record is concerned and how it is changed. The tests then disturb the exchange by a
 * refusal, lost answers or a second writer, and expect record and device to agree once it is over.
 * A setting whose outcome is unknown stays in openSettings until the device is told again.
 */
import { when } from 'mobx';
import { expect, test } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { openBench } from '@/simulator/bench/openBench';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import type { JungDetectorControls } from '../families/jung/JungDetectorControls';
import type { Device } from '../model/Device';
import type { SettingName, SettingValue } from './settings/deviceSettings';

/**
 * In a Choice[] the name is the whole union, so the compiler does not notice a value that belongs
 * to another name.
 */
interface Choice<Name extends SettingName = SettingName> {
  type: DeviceType;
  name: Name;
  value: SettingValue<Name>;
}

type Change = (device: Device) => Promise<unknown>;

const LAMP = 'com.orvanta.led.white';
const noBackup = { groups: [], scenes: [], schedules: [] };

/**
 * Rows are also picked by index below, so their order matters. Each value has to differ from the
 * default, or a fresh device would have it already and the restore would prove nothing.
 */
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
    // The backup lists no groups, scenes or schedules; the value has to come from the former
    // record itself.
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
  // The refusal rejects before the value is recorded, so the former true remains, and isProcessing
  // is released even so.
  expect([pad!.settings.get('lightingPadSensor'), pad!.isProcessing]).toEqual([true, false]);
  mend();
  await pad!.settings.save('lightingPadSensor', false);
  expect(pad!.settings.get('lightingPadSensor')).toBe(false);
});

const save =
  ({ name, value }: Choice) =>
  ({ settings }: Device) =>
    settings.save(name, value);

/**
 * Where given, first brings the device into a known state that change then departs from, such as a
 * delay of 30 that becomes 90.
 */
interface Row {
  type: DeviceType;
  name: keyof KvoDeviceJson;
  first?: Change;
  change: Change;
}

const changes: Row[] = [
  { ...choices[0]!, change: save(choices[0]!) },
  { ...choices[2]!, change: save(choices[2]!) },
  {
    type: 'de.rozize.zen',
    name: 'powerManagementDefault',
    first: ({ power }) => power.configureOnPowerUp('turnOff'),
    change: ({ power }) => power.configureOnPowerUp('lastState'),
  },
  {
    type: 'de.rozize.zen',
    name: 'powerManagementDefault',
    first: async ({ output, power }) => {
      await output.light.release({ lightness: 1, temperature: 1 });
      await power.configureOnPowerUp('defaultValues');
    },
    // Moves the stored default from 1 to 0.5 by way of the light's current state, so the device is
    // told in more than one step.
    change: async ({ output, power }) => {
      await output.light.release({ lightness: 0.5, temperature: 0.5 });
      await power.saveCurrentAsDefault();
    },
  },
  {
    type: 'de.jung.sensor.motion.2m',
    name: 'jungSensorSettings',
    first: (device) => (device.controls as JungDetectorControls).setDelay(30),
    change: (device) => (device.controls as JungDetectorControls).setDelay(90),
  },
];

/**
 * Keeps only the states whose names match, so that whatever else the hardware remembers does not
 * disturb the comparison. The values are the live ones, not copies.
 */
const heldBy = ({ record }: SimulatedDevice) =>
  Object.entries(record.memory.states).filter(([name]) => /setting|power-up|default/.test(name));

// The first device is changed in peace and serves as the model. The second is told again during
// its change, the third is changed while it is being told again; both must end up like the first.
test.each(changes)(
  '$type that is told $name again keeps what somebody chooses meanwhile',
  async ({ type, name, first, change }) => {
    const { deviceStore, hardware } = await openBench({ devices: [type, type, type] });
    const { realDevices } = deviceStore;
    const [undisturbed, before, after] = realDevices;
    for (const device of realDevices) await first?.(device);
    await change(undisturbed!);

    const changed = change(before!);
    // Before the setting is open, tellOpen would find nothing to do and the two would never meet.
    await when(() => before!.settings.isOpen(name));
    await Promise.all([changed, before!.settings.tellOpen()]);

    // Marks the setting as if an answer had been lost, so that tellOpen sends the old value, which
    // the later choice must outlast.
    after!.settings.leaveOpen(name);
    const told = after!.settings.tellOpen();
    // Settings show that they are being told by isProcessing, the power-up behaviour by
    // isConfiguringPower.
    await when(() => after!.isProcessing || after!.isConfiguringPower);
    await Promise.all([told, change(after!)]);

    const states = realDevices.map(({ record }, index) => [record[name], heldBy(hardware[index]!)]);
    expect(states).toEqual(Array(3).fill(states[0]));
  },
);

test.each(changes)(
  'what $type was told, with all its answers lost, is soon what the app shows',
  async (row) => {
    const { deviceStore, hardware, network, simulator } = await openBench({ devices: [LAMP, row.type] });
    const [, device] = deviceStore.realDevices;
    const held = () => heldBy(hardware[1]!);
    await row.first?.(device!);
    // Needs a copy, since the hardware may alter its states in place.
    const before = structuredClone(held());
    const mend = hardware[1]!.fail({ does: 'lose the answer' });
    await expect(row.change(device!)).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
    // The device did take the change and only its answer was lost. Otherwise the last comparison
    // would hold without anything being told again.
    expect(held()).not.toEqual(before);
    mend();
    simulator.disconnectPhones();
    await when(() => !network.link.isConnected);
    // An empty list of open settings means that the device has confirmed the recorded value, which
    // is still the one from before the change.
    await when(() => network.link.isConnected && !device!.record.openSettings?.length);
    expect(held()).toEqual(before);
  },
);

test('a sensor with a battery gets a setting whose answers were lost when it is set up the next time', async () => {
  const bench = await openBench({ devices: [LAMP, 'com.orvanta.furniture.sensor.battery'] });
  const [, sensor] = bench.deviceStore.realDevices;
  const [, hardware] = bench.hardware;
  const held = () => hardware!.record.memory.states;
  const before = structuredClone(held());
  hardware!.wake();
  const mend = hardware!.fail({ does: 'lose the answer', message: 'KvoPropertySet' });
  // The row names the mains sensor, but save uses just its name and value, so it serves this one
  // too.
  await expect(save(choices[2]!)(sensor!)).rejects.toMatchObject({ _tag: 'MeshMissingResponseError' });
  expect(held()).not.toEqual(before);
  mend();
  hardware!.wake();
  const { module } = sensor!.controls!;
  module!.chooseGroup(bench.network.groupStore.defaultRoom!.id);
  module!.onPressStartConfiguration();
  await when(() => !module!.uiIsProcessing);
  expect([module!.hasChanges, held()]).toEqual([false, before]);
});
