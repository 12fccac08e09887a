import { expect, test } from 'vitest';
import { modulesForDevice } from './modulesForDevice';

test('modules keep the numbers by which the device counts them', () => {
  const modules = modulesForDevice('de.fela.wallswitch.2button.mains');
  expect(modules.map(({ id, icon }) => [id, icon])).toEqual([
    [2, 'devices/felaSwitch2Buttons1'],
    [3, 'devices/felaSwitch2Buttons2'],
  ]);
});
