import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  FIRMWARE_UPDATE_SERVICE,
  PROVISIONING_SERVICE,
  PROXY_SERVICE,
} from '@/bluetooth-mesh/bearer/gattServices';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { currentFirmwareVersion } from '@/catalogue/firmware';
import type { Comeback } from './SimulatedDevice';
import { homeWith, settled } from './TestPhone';

const PACKAGE = 'firmware_configurator.zip';

beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

/** A light that was told to wait for firmware. */
async function waitingLight() {
  const { simulator, phone, first: light, address } = await homeWith('de.rozize.zen');
  light.record.memory.settings.firmware = '4.0.0';
  await phone.ask(address, Messages.BootloaderEnter());
  await settled();
  const scan = async () => {
    const found = new Map<string, readonly string[]>();
    const stop = simulator.radio.scan({
      found: ({ id, serviceUuids }) => found.set(id, serviceUuids),
      failed: () => {},
    });
    await settled(600);
    stop();
    return [...found];
  };
  const upload = (file: string, deviceAddress: string, onProgress = (_percent: number) => {}) => {
    const filePath = `file:///android_asset/${file}`;
    const options = { deviceAddress, deviceName: null, filePath, alternativeAdvertisingNameEnabled: true };
    return simulator.installFirmware(options, onProgress);
  };
  return { phone, light, scan, upload };
}

test('a device that waits for firmware has another id, and takes only its own firmware', async () => {
  const { light, scan, upload } = await waitingLight();
  const [[id, services] = ['']] = await scan();
  expect([id === light.id, services]).toEqual([false, [FIRMWARE_UPDATE_SERVICE]]);
  await expect(upload('firmware_remote_control.zip', id)).rejects.toThrow('no firmware for this device');
  await expect(upload(PACKAGE, light.id)).rejects.toThrow('GATT ERROR');
  const interrupted = upload(PACKAGE, id, (percent) => percent === 50 && light.power(false));
  await expect(interrupted).rejects.toMatchObject({ code: 'DFUErrorDeviceDisconnected' });
  expect(await scan()).toEqual([]);
  light.power(true);
  light.reach = 'by devices';
  expect(await scan()).toEqual([]);
  light.reach = 'by everybody';
  const progress: number[] = [];
  await upload(PACKAGE, id, (percent) => progress.push(percent));
  expect([progress[0], progress.at(-1), light.record.memory.settings.firmware]).toEqual([
    0,
    100,
    currentFirmwareVersion,
  ]);
});

test.each<[Comeback, seen: string[][]]>([
  ['as a member', [[PROXY_SERVICE.uuid]]],
  ['as a new device', [[PROVISIONING_SERVICE.uuid]]],
  ['without mesh service', [[]]],
  ['without firmware', [[FIRMWARE_UPDATE_SERVICE]]],
  ['silent', []],
])('with new firmware a device may come back %s', async (comeback, seen) => {
  const { light, scan, upload } = await waitingLight();
  light.comeback = comeback;
  await upload(PACKAGE, light.bootloader!.id);
  expect((await scan()).map(([, services]) => services)).toEqual(seen);
  expect(light.address === undefined).toBe(comeback === 'as a new device');
});
