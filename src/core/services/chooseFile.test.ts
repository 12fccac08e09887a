import { expect, onTestFinished, test } from 'vitest';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { chooseFile } from './chooseFile';
import { permissionsService } from './permissionsService';

test('whoever lets the app read no photos and media still chooses a file', async () => {
  const { os, permissions, filePicker } = simulatedPhone;
  const { version } = os;
  onTestFinished(() => {
    os.version = version;
    delete permissions.answers.READ_EXTERNAL_STORAGE;
  });
  os.version = 31;
  permissions.answers.READ_EXTERNAL_STORAGE = 'never_ask_again';
  filePicker.choose({ name: 'home.linvo', text: '{}' });
  expect(await chooseFile(permissionsService)).toMatchObject({ name: 'home.linvo' });
  filePicker.choose();
  expect(await chooseFile(permissionsService)).toBeUndefined();
});
