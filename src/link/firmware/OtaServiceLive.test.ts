import { Effect, Fiber, ManagedRuntime, Stream } from 'effect';
import { beforeEach, expect, test, vi } from 'vitest';
import { OtaService } from '@/core/services/OtaService';
import type { FirmwareUpload } from '@/platform/firmwareUploader';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { isConnectionLost, NordicDFU } from './NordicDFU';
import { OtaServiceLive } from './OtaServiceLive';

const ota = ManagedRuntime.make(OtaServiceLive).runSync(OtaService);
const upload = { deviceAddress: 'c3:53:c0:39:2f:99', filePath: 'file:///android_asset/firmware.zip' };

const receiver = vi.fn<typeof simulatedPhone.firmware.receiver>();

beforeEach(() => {
  simulatedPhone.os.name = 'android';
  simulatedPhone.firmware.receiver = receiver.mockReset();
});

test('an upload reaches the device and tells its progress', async () => {
  receiver.mockImplementation(async (_upload: FirmwareUpload, progress) => [0, 50, 100].forEach(progress));
  const progress = Effect.runFork(Stream.runCollect(Stream.take(ota.progress, 3)));
  await Effect.runPromise(ota.startDfu(upload));
  expect(await Effect.runPromise(Fiber.join(progress))).toEqual([
    { percent: 0 },
    { percent: 50 },
    { percent: 100 },
  ]);
  expect(receiver.mock.calls[0]![0]).toEqual({
    ...upload,
    deviceAddress: 'C3:53:C0:39:2F:99',
    deviceName: null,
    alternativeAdvertisingNameEnabled: true,
  });
});

test.each([
  [{}, 'No deviceAddress defined'],
  [{ deviceAddress: 'P' }, 'No filePath defined'],
])('nothing is sent with %j', async (options, message) => {
  await expect(NordicDFU.startDFU(options)).rejects.toThrow(`NordicDFU.startDFU: ${message}`);
  expect(receiver).not.toHaveBeenCalled();
});

test.each([
  ['android', 'GATT ERROR', '133', true, 3],
  ['android', 'DFU DEVICE DISCONNECTED', '4096', true, 3],
  ['android', 'DFU FILE INVALID', '4099', false, 1],
  ['ios', 'The device has gone', 'DFUErrorDeviceDisconnected', true, 1],
] as const)(
  'on %s "%s" (%s) is a lost connection: %s, after %i attempts',
  async (name, message, code, isLost, attempts) => {
    simulatedPhone.os.name = name;
    receiver.mockRejectedValue(Object.assign(new Error(message), { code }));
    const error = await Effect.runPromise(Effect.flip(ota.startDfu({ ...upload, retries: 2 })));
    expect(error).toMatchObject({ _tag: 'DfuError', code, cause: { message } });
    expect(isConnectionLost(error.cause as Error)).toBe(isLost);
    expect(receiver).toHaveBeenCalledTimes(attempts);
  },
);
