import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { firstHome } from './home/firstHome';
import { Simulator } from './home/Simulator';
import { type SimulatedPhone, simulatedPhone } from './phone/SimulatedPhone';

const ANDROID_12 = 31;

/** The simulated home and phone of a page. */
class PageSimulator extends Simulator {
  constructor(readonly phone: SimulatedPhone) {
    super(globalThis.window && openKeyValueStore('simulator'));
    const { os, permissions, bluetooth, location, firmware } = phone;
    this.radio.askPermission = async () => {
      const permission = os.version >= ANDROID_12 ? 'BLUETOOTH_SCAN' : 'ACCESS_FINE_LOCATION';
      return os.name === 'ios' || permissions.check(permission);
    };
    bluetooth.onChange((isOn) => this.radio.switch('bluetooth', isOn));
    location.onChange((isOn) => this.radio.switch('location', isOn));
    this.radio.requestLocation = location.requestOn;
    firmware.receiver = this.installFirmware;
  }

  /** The app's own mesh library, for scripts in the page. Loaded late, since its radio is this one. */
  openLibrary = async (): Promise<BleMeshLibrary> => {
    const { BleMeshLibrary } = await import('@/bluetooth-mesh/BleMeshLibrary');
    return new BleMeshLibrary();
  };
}

declare global {
  interface SimulatorControls extends PageSimulator {}
}

export const simulator = new PageSimulator(simulatedPhone);

if (globalThis.window) {
  window.simulator = simulator;
  window.addEventListener('pagehide', () => simulator.storeNow());
  if (simulator.isNew) for (const type of firstHome) simulator.add(type);
}
