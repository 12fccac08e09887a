import { Effect } from 'effect';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { isConnectionLost, NordicDFU } from '@/link/firmware/NordicDFU';
import { homeWith, settled } from '@/simulator/home/TestPhone';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { otaService } from './otaService';

const PACKAGE = 'file:///android_asset/firmware_orvanta.zip';

/** A lamp that was told to wait for firmware. */
async function lampInUpdateMode() {
  const { simulator, phone, first: lamp, address } = await homeWith('com.orvanta.led.white');
  await phone.ask(address, Messages.BootloaderEnter());
  await settled();
  const uploads = vi.fn(simulator.installFirmware);
  simulatedPhone.firmware.receiver = uploads;
  return { lamp, bootloader: lamp.bootloader!, uploads };
}

beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => void vi.useRealTimers());

test('a lamp in update mode takes new firmware, and the progress is told', async () => {
  const { lamp, bootloader } = await lampInUpdateMode();
  const percents: number[] = [];
  const progress = otaService.rxProgress.subscribe((percent) => percents.push(percent));
  const deviceAddress = bootloader.id.toLowerCase();
  await Effect.runPromise(otaService.update({ deviceAddress, filePath: PACKAGE }));
  expect(lamp.bootloader).toBeUndefined();
  progress.unsubscribe();
  expect(percents.slice(0, 3)).toEqual([0, 5, 10]);
});

test.each([
  [{}, 'No deviceAddress defined'],
  [{ deviceAddress: 'P' }, 'No filePath defined'],
])('nothing is sent with %j', async (options, message) => {
  const { uploads } = await lampInUpdateMode();
  await expect(NordicDFU.startDFU(options)).rejects.toThrow(`NordicDFU.startDFU: ${message}`);
  expect(uploads).not.toHaveBeenCalled();
});

test.each([
  ['GATT ERROR', '133', true],
  ['DFU DEVICE DISCONNECTED', '4096', true],
  ['INVALID OBJECT', '8197', false],
  ['The device has gone', 'DFUErrorDeviceDisconnected', true],
])('the failure "%s" (%s) is a lost connection: %s', async (message, code, isLost) => {
  const { bootloader } = await lampInUpdateMode();
  bootloader.failure = { percent: 50, message, code };
  const error = await Effect.runPromise(
    Effect.flip(otaService.update({ deviceAddress: bootloader.id, filePath: PACKAGE })),
  );
  expect(error).toMatchObject({ _tag: 'DfuError', code, cause: { message } });
  expect(isConnectionLost(error.cause as Error)).toBe(isLost);
});

test('an upload ends when it is aborted, and only then the next one may start', async () => {
  const { bootloader, uploads } = await lampInUpdateMode();
  const options = { deviceAddress: bootloader.id, filePath: PACKAGE, retries: 3 };
  const upload = NordicDFU.startDFU(options);
  await expect(NordicDFU.startDFU(options)).rejects.toMatchObject({ code: 'BUSY' });
  NordicDFU.abortDFU();
  await expect(upload).rejects.toMatchObject({ message: 'DFU ABORTED' });
  await NordicDFU.startDFU(options);
  expect(uploads).toHaveBeenCalledTimes(2);
  expect(uploads.mock.lastCall?.[0]).toMatchObject({ deviceName: null, retries: 3 });
});
