import { expect, test } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';
const pass = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

test('a home with one lamp belongs to whoever looks at the app, and to work until it has ended', async () => {
  const ann = await openBench({ devices: [LAMP] });
  const ben = await ann.invite('Ben');
  const connected = () => [ann, ben].map(({ network }) => network.link.isConnected);
  expect(connected()).toEqual([true, false]);

  ann.phone.appState.set('background');
  ben.phone.appState.set('active');
  await pass(10_000);
  expect(connected()).toEqual([false, true]);

  ben.phone.shareSheet.staysOpen = true;
  const sharing = ben.network.onPressShare();
  await pass(1000);
  ben.phone.appState.set('background');
  await pass(20_000);
  expect(connected()).toEqual([false, true]);
  ben.phone.shareSheet.close();
  await sharing;
  ben.phone.appState.set('active');

  const group = ben.network.groupStore.createGroup();
  group.draft.onChangeName('Reading');
  group.draft.selection.choose(ben.deviceStore.realDevices);
  const making = group.draft.onPressCreateGroup();
  ben.phone.appState.set('background');
  ann.phone.appState.set('active');
  await making;
  expect(group.members.process.done).toBe(true);
  await pass(10_000);
  expect(connected()).toEqual([true, false]);
});
