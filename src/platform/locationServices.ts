import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { appState } from './appState';

/** Whether the phone locates itself, without which older Android versions find no Bluetooth device. */
export interface LocationServices {
  isOn(): Promise<boolean>;
  onChange(listener: (isOn: boolean) => void): () => void;
  /** Asks the phone's owner to switch them on. Rejects when the answer is no. */
  requestOn(): Promise<void>;
}

export const locationServices: LocationServices = {
  isOn: hasServicesEnabledAsync,
  /** The system tells no app, but people leave the app to change the setting. */
  onChange(listener) {
    let last: boolean | undefined;
    return appState.onChange(async (state) => {
      if (state !== 'active') return;
      const isOn = await hasServicesEnabledAsync();
      if (isOn !== last) listener(isOn);
      last = isOn;
    });
  },
  requestOn: enableNetworkProviderAsync,
};
