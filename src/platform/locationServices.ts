import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';

/** Whether the phone locates itself, without which older Android versions find no Bluetooth device. */
export interface LocationServices {
  isOn(): Promise<boolean>;
  /** Asks the phone's owner to switch them on. Rejects when the answer is no. */
  requestOn(): Promise<void>;
}

export const locationServices: LocationServices = {
  isOn: hasServicesEnabledAsync,
  requestOn: enableNetworkProviderAsync,
};
