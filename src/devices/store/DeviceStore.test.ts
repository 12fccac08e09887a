import { autorun } from 'mobx';
import { expect, test } from 'vitest';
import { isGatewayType, isSocketType } from '@/catalogue/deviceTypes';
import { modulesForDevice } from '@/catalogue/format/modulesForDevice';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { openBench } from '@/simulator/bench/openBench';

/** As its owner has set it up. */
const inUse = (record: KvoDeviceJson): KvoDeviceJson => ({
  ...record,
  // A socket has no buttons, whatever the catalogue says.
  modules: (isSocketType(record.type) ? [] : modulesForDevice(record.type)).map((module) => ({
    ...module,
    target: { type: 'scene', sceneId: 'evening' },
    publishRetransmitCount: 2,
    publishRetransmitIntervalSteps: 1,
  })),
  furnitureSensorSettings: { maxBrightness: 500, switchOnDelay: 1, followUpTime: 60, offDimming: 5 },
  enoceanTeachedInList: [{ address: '0180ABCD', secret: '00', bottomLeft: 1 }],
  lastMigration: '5.0.0',
  isFavorite: true,
  ...(isGatewayType(record.type) && { gatewayMqttSettings: { url: 'mqtt://home', topic: 'lamps' } }),
});

test('every type of the catalogue gives a device that keeps its record', async () => {
  const { deviceStore, nodes } = await openBench({ devices: [...vendorMap.keys()] as DeviceType[] });
  const devices = nodes.flatMap((node) =>
    node.asKvoJson.kvo_devices.map((record) => ({ node, record: inUse(record) })),
  );
  const written = devices.map(({ node, record }) => deviceStore.instanciateDevice(node, record).asKvoJson);
  expect(written).toEqual(devices.map(({ record }) => record));
});

test('new devices get the lowest number that is free', async () => {
  const { deviceStore } = await openBench({ devices: ['de.rozize.zen', 'de.rozize.zen', 'de.rozize.zen'] });
  const [first, second, third] = deviceStore.realDevices;
  first!.setName('Lamp 1');
  second!.setName('Lamp 3');
  third!.setName('lamp 2');
  expect([deviceStore.getUniqueName('new', 'Lamp'), deviceStore.getUniqueName(third!.id, 'Lamp')]).toEqual([
    'Lamp 2',
    'lamp 2',
  ]);
});

test('no two names differ in what nobody sees', async () => {
  const { deviceStore } = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.led.white'] });
  const [lamp, other] = deviceStore.realDevices;
  lamp!.draft.onChangeDeviceName(' Desk ');
  await lamp!.draft.onPressSave();
  other!.draft.onChangeDeviceName('Desk');
  expect([lamp!.name, other!.draft.uiHasUniqueName]).toEqual(['Desk', false]);
});

test('the home lists devices by what they do', async () => {
  const { deviceStore } = await openBench({
    devices: [
      'com.orvanta.wallswitch',
      'de.rozize.lighting.pad',
      'io.mirelo.ombrix',
      'com.orvanta.led.white',
    ],
  });
  expect(deviceStore.sectionData.map(({ data }) => data.map(({ type }) => type))).toEqual([
    ['com.orvanta.led.white'],
    [
      'de.rozize.lighting.pad.sensor',
      'de.rozize.lighting.pad.sensor',
      'de.rozize.lighting.pad',
      'com.orvanta.wallswitch',
    ],
    ['io.mirelo.ombrix'],
  ]);
});

test('what one device does changes no list of devices', async () => {
  const { deviceStore } = await openBench({ devices: ['de.rozize.zen', 'com.orvanta.led.white'] });
  const drawn: string[][] = [];
  const endDrawing = autorun(() => {
    const { byRoom, filterCategories } = deviceStore;
    drawn.push([...byRoom.flatMap(({ data }) => data.map(({ type }) => type)), ...filterCategories]);
  });
  const [lamp] = deviceStore.realDevices;
  await lamp!.output.onPressUiToggleDevice();
  await lamp!.output.light.release({ lightness: 0.3 });
  expect(lamp!.output.isDeviceOn).toBe(true);
  expect(drawn).toHaveLength(1);
  endDrawing();
});

test('a chosen category without devices hides nothing: nobody could take it back', async () => {
  const { deviceStore } = await openBench({ devices: ['de.rozize.zen', 'com.orvanta.wallswitch'] });
  const shown = () => deviceStore.byRoom.flatMap(({ data }) => data.map(({ type }) => type));
  deviceStore.onSelectFilter('sensor');
  expect(shown()).toHaveLength(2);
  deviceStore.onSelectFilter('controller');
  expect(shown()).toEqual(['com.orvanta.wallswitch']);
});
