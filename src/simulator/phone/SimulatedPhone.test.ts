import { beforeEach, expect, test, vi } from 'vitest';
import { SimulatedPhone } from './SimulatedPhone';

let phone: SimulatedPhone;
beforeEach(() => {
  phone = new SimulatedPhone();
});

test('the back key asks the newest listener first and the navigation last', () => {
  const asked: string[] = [];
  const answer = (name: string, isHandled: boolean) => () => {
    asked.push(name);
    return isHandled;
  };
  phone.backKey.add(answer('page', false));
  const closeMenu = phone.backKey.add(answer('menu', true));
  phone.backKey.onUnhandled(answer('navigation', true));

  phone.backKey.press();
  closeMenu();
  phone.backKey.press();
  expect(asked).toEqual(['menu', 'page', 'navigation']);

  phone.os.name = 'ios';
  expect(phone.backKey.press()).toBe(false);
});

test('alerts wait for each other, also those that a button brings up', () => {
  const first = {
    title: 'First',
    buttons: [{ text: 'Go on', onPress: () => phone.alerts.show({ title: 'Third' }) }],
  };
  phone.alerts.show(first);
  phone.alerts.show({ title: 'Second' });
  const titles: (string | undefined)[] = [];
  for (const button of ['Go on', 'OK', 'OK']) {
    titles.push(phone.alerts.shown?.title);
    phone.alerts.press(button);
  }
  expect([...titles, phone.alerts.shown]).toEqual(['First', 'Second', 'Third', undefined]);
});

test('the app comes back to the front after a question about permissions', async () => {
  vi.useFakeTimers();
  const states: string[] = [];
  phone.appState.onChange((state) => states.push(state));
  phone.permissions.answers.CAMERA = 'denied';
  expect(await phone.permissions.requestAll(['BLUETOOTH_SCAN', 'CAMERA'])).toEqual(['granted', 'denied']);
  vi.runAllTimers();
  vi.useRealTimers();
  expect(states).toEqual(['active']);
  expect(await phone.permissions.check('BLUETOOTH_SCAN')).toBe(true);
});

test('a file needs its folder, and a folder lists what lies directly in it', async () => {
  const { files } = phone;
  const documents = files.paths.DocumentDirectoryPath;
  await expect(files.writeFile(`${documents}/Download/net.json`, 'text')).rejects.toThrow('no folder');
  await files.mkdir(`${documents}/Download`);
  await files.writeFile(`${documents}/Download/net.json`, 'text');
  await files.copyFile(`${documents}/Download/net.json`, `${documents}/ä.json`);
  expect(await files.readDir(documents)).toEqual([
    { name: 'Download', path: `${documents}/Download`, size: 0 },
    { name: 'ä.json', path: `${documents}/ä.json`, size: 4 },
  ]);
  await expect(files.readDir(`${documents}/Down`)).rejects.toThrow('no folder');
});

test('a chosen file is copied for the app, and choosing nothing is a refusal', async () => {
  phone.filePicker.choose({ name: 'my net.json', text: 'text' });
  const [file] = await phone.filePicker.pick();
  expect(file?.name).toBe('my net.json');
  expect(await phone.files.readFile(file!.uri)).toBe('text');
  phone.filePicker.choose();
  await expect(phone.filePicker.pick()).rejects.toThrow('No file');
});
