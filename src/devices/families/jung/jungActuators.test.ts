import { expect, test } from 'vitest';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { openBench } from '@/simulator/bench/openBench';
import type { DeviceOfKind } from '../DeviceOfKind';

test('a socket is set up, tells its versions, switches, and takes the colour of its light', async () => {
  const { add, outputs, simulator } = await openBench({ devices: [] });
  const node = await add('de.jung.socket');
  const socket = node.primaryDevice as DeviceOfKind<'jungSocket'>;
  expect(node).toMatchObject({ firmwareVersion: '1.2.3.4', bootloaderVersion: '3.1.2-5' });
  expect(socket.nodeDevices).toEqual([socket]);

  await socket.output.toggleOnOffGeneric();
  expect(await outputs()).toEqual([{ isOn: true }]);

  simulator.log.clear();
  expect(await socket.own.setLedOnMode()).toEqual({ userAccess: 3, value: [100, 0, 0, 0] });
  expect(simulator.log.messages.map(({ payload }) => toHex(payload))).toEqual([
    '01A00364000000',
    '01A00364000000',
  ]);
  await expect(socket.own.properties.meshGetManufacturerProperty(0x6004)).rejects.toMatchObject({
    _tag: 'JungPropertyDoesNotExistError',
    propertyId: 0x6004,
  });
});
