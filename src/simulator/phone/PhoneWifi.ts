import type { Wifi, WifiNetwork } from '@/platform/wifi';
import { homeWifi } from '../devices/homeWifi';
import { Signal } from './Signal';

/** The Wi-Fi that the phone's owner has chosen; that of the home at first. */
export class PhoneWifi implements Wifi {
  private network: WifiNetwork | null = { ssid: homeWifi.ssid, strength: 80 };
  private readonly changed = new Signal<WifiNetwork | null>();

  join(network: WifiNetwork | null): void {
    this.network = network;
    this.changed.emit(network);
  }

  follow = (listener: (network: WifiNetwork | null) => void): (() => void) => {
    listener(this.network);
    return this.changed.add(listener);
  };
}
