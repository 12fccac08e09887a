import { AppState } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
// The browser's form would be taken without the ending.
import { firmwareUploader } from './firmwareUploader.ts';

const phone = vi.hoisted(() => ({
  uploads: 0,
  refusals: ['UNSEEN'],
  tell: undefined as ((state: string) => void) | undefined,
}));
vi.mock('./os', () => ({ os: { name: 'android', version: 31 } }));
vi.mock('./appState', () => ({
  appState: {
    onChange(listener: (state: string) => void) {
      phone.tell = listener;
      return () => {};
    },
  },
}));
vi.mock('expo', () => ({
  requireNativeModule: () => ({
    async start() {
      const code = phone.refusals.shift();
      if (code) throw Object.assign(new Error('refused'), { code });
      phone.uploads += 1;
    },
  }),
}));

test('an upload that Android refuses to an app that was left begins when somebody is back', async () => {
  const seen = vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  onTestFinished(() => seen.mockRestore());
  const upload = firmwareUploader.start({
    deviceAddress: 'A',
    deviceName: null,
    filePath: 'lamp.zip',
    alternativeAdvertisingNameEnabled: true,
  });
  await vi.waitUntil(() => phone.tell);
  expect(phone.uploads).toBe(0);
  phone.tell?.('active');
  await upload;
  expect(phone.uploads).toBe(1);
});
