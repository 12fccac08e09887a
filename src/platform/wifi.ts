import { addEventListener, configure, NetInfoStateType, refresh } from '@react-native-community/netinfo';
import { requestForegroundPermissionsAsync } from 'expo-location';
import { appState } from './appState';

export interface WifiNetwork {
  ssid: string;
  /** From 0 to 100. iPhones don't tell it. */
  strength: number | null;
}

/** The Wi-Fi that the phone is on. */
export interface Wifi {
  /** Tells the network at once and whenever it changes; null without one. Answers the function that ends it. */
  follow(listener: (network: WifiNetwork | null) => void): () => void;
}

// What else the library finds out would take requests to somebody's server.
configure({ shouldFetchWiFiSSID: true, reachabilityShouldRun: () => false });

export const wifi: Wifi = {
  follow(listener) {
    let isFollowed = true;
    let unfollow = () => {};
    // The library keeps an answer without a name, although the phone would name the network by now.
    const stopRefreshing = appState.onChange((state) => void (state === 'active' && refresh()));
    const start = () => {
      if (!isFollowed) return;
      unfollow = addEventListener(({ type, details }) => {
        const { ssid, strength = null } = type === NetInfoStateType.wifi ? details : {};
        listener(ssid ? { ssid, strength } : null);
      });
    };
    // Both systems name the network only to apps that may locate the phone.
    requestForegroundPermissionsAsync().then(refresh).then(start, start);
    return () => {
      isFollowed = false;
      stopRefreshing();
      unfollow();
    };
  },
};
