/*
 * Sends firmware through OtaService to a simulated lamp that waits in update mode, and checks
 * progress, refused options and the number of attempts. Each test leads from a home with one lamp
 * to its bootloader, whose uploads are counted on their way to the simulator. The timers are faked
 * and run on by themselves, so that no simulated delay is waited for in real time.
 */
import { Effect, Fiber, ManagedRuntime, Stream } from 'effect';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { OtaService } from '@/core/services/OtaService';
import { homeWith, settled } from '@/simulator/home/TestPhone';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { isConnectionLost, NordicDFU } from './NordicDFU';
import { OtaServiceLive } from './OtaServiceLive';

const PACKAGE = 'file:///android_asset/firmware_orvanta.zip';

const ota = ManagedRuntime.make(OtaServiceLive).runSync(OtaService);

/** A lamp that was told to wait for firmware. */
async function lampInUpdateMode() {
  const { simulator, phone, first: lamp, address } = await homeWith('com.orvanta.led.white');
  await phone.ask(address, Messages.BootloaderEnter());
  await settled();
  // The spy still installs the firmware; it only counts the calls.
  const uploads = vi.fn(simulator.installFirmware);
  simulatedPhone.firmware.receiver = uploads;
  return { lamp, bootloader: lamp.bootloader!, uploads };
}

beforeEach(() => void vi.useFakeTimers().setTimerTickMode('nextTimerAsync'));
afterEach(() => {
  vi.useRealTimers();
  simulatedPhone.os.name = 'android';
});

test('a lamp in update mode takes new firmware, and the progress is told', async () => {
  const { lamp, bootloader } = await lampInUpdateMode();
  // The reader starts before the upload, or it would miss the first steps. It ends with 100, which
  // takeUntil still lets through.
  const progress = Effect.runFork(
    ota.progress.pipe(
      Stream.takeUntil(({ percent }) => percent === 100),
      Stream.runCollect,
    ),
  );
  // startDFU turns the address into upper case, so one in lower case has to reach the lamp too.
  const deviceAddress = bootloader.id.toLowerCase();
  await Effect.runPromise(ota.startDfu({ deviceAddress, filePath: PACKAGE }));
  expect(lamp.bootloader).toBeUndefined();
  const percents = (await Effect.runPromise(Fiber.join(progress))).map(({ percent }) => percent);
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
  ['android', 'GATT ERROR', '133', true, 3],
  ['android', 'DFU DEVICE DISCONNECTED', '4096', true, 3],
  ['android', 'INVALID OBJECT', '8197', false, 1],
  ['ios', 'The device has gone', 'DFUErrorDeviceDisconnected', true, 1],
] as const)(
  'on %s, "%s" (%s) is a lost connection: %s; attempts: %i',
  async (os, message, code, isLost, attempts) => {
    simulatedPhone.os.name = os;
    const { bootloader, uploads } = await lampInUpdateMode();
    bootloader.failure = { percent: 50, message, code };
    const upload = ota.startDfu({ deviceAddress: bootloader.id, filePath: PACKAGE, retries: 2 });
    // The flip makes the failure the result, so an upload that succeeds fails the test.
    const error = await Effect.runPromise(Effect.flip(upload));
    expect(error).toMatchObject({ _tag: 'DfuError', code, cause: { message } });
    // The Android rows are recognised by their message, the iOS row by its code.
    expect(isConnectionLost(error.cause as Error)).toBe(isLost);
    expect(uploads).toHaveBeenCalledTimes(attempts);
  },
);
