/*
 * Checks that wifi.follow learns a network's name that the phone didn't tell at first. The fake
 * library keeps its latest answer until refresh is called, which wifi does before it starts to
 * listen and whenever the app becomes active again. The simulated phone's app state plays the
 * visit to the settings.
 */
import { expect, test, vi } from 'vitest';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
// The browser's form would be taken without the ending.
import { wifi } from './wifi.ts';

/** Like the library, it answers what it heard first, until it is told to ask the phone again. */
const phone = vi.hoisted(() => {
  const listeners = new Set<(state: object) => void>();
  const tells = { ssid: undefined as string | undefined };
  let latest: object = { type: 'wifi', details: {} };
  return {
    tells,
    configure: () => {},
    NetInfoStateType: { wifi: 'wifi' },
    addEventListener: (listener: (state: object) => void) => {
      listeners.add(listener);
      listener(latest);
      return () => listeners.delete(listener);
    },
    refresh: async () => {
      latest = { type: 'wifi', details: { ...tells } };
      for (const listener of listeners) listener(latest);
    },
  };
});
vi.mock('@react-native-community/netinfo', () => phone);
vi.mock('expo-location', () => ({ requestForegroundPermissionsAsync: async () => {} }));

test('the name of the Wi-Fi is known once the owner has allowed it, at the next visit or at the return from the settings', async () => {
  const heard: unknown[] = [];
  const follow = () => wifi.follow((network) => heard.push(network?.ssid));
  const stop = follow();
  // The listener is added only after the permission and the refresh have settled, hence the wait.
  // A network without a name is told as null, which is heard as undefined.
  await vi.waitFor(() => expect(heard).toEqual([undefined]));
  phone.tells.ssid = 'Home';
  simulatedPhone.appState.set('background');
  simulatedPhone.appState.set('active');
  await vi.waitFor(() => expect(heard.at(-1)).toBe('Home'));
  stop();
  phone.tells.ssid = 'Garden';
  heard.length = 0;
  follow();
  // Exactly one entry: had follow listened before it refreshed, the kept "Home" would come first.
  await vi.waitFor(() => expect(heard).toEqual(['Garden']));
});
