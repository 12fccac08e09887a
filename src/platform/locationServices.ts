import { sendIntent } from 'expo-linking';
import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';

/** Whether the phone locates itself, without which older Android versions find no Bluetooth device. */
export interface LocationServices {
  isOn(): Promise<boolean>;
  /** Asks the phone's owner to switch them on. Rejects when the answer is no. */
  requestOn(): Promise<void>;
}

/** Nobody says no in fewer milliseconds. */
const QUICKEST_ANSWER = 500;

export const locationServices: LocationServices = {
  isOn: hasServicesEnabledAsync,
  async requestOn() {
    const begin = Date.now();
    try {
      await enableNetworkProviderAsync();
    } catch (error) {
      if (Date.now() - begin > QUICKEST_ANSWER) throw error;
      // A phone without Google's services doesn't ask, but has the setting.
      await sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');
    }
  },
};
