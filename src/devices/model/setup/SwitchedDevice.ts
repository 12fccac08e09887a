import { Effect } from 'effect';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import type { DeviceCategory } from '@/catalogue/VendorEntry';
import type { DeviceType } from '@/catalogue/vendorMap';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { NordicMeshDevice } from '../messaging/NordicMeshDevice';

/** The message that switches a device, and what it shows afterwards. */
interface Switching {
  sends: [isOn: boolean, transitionSeconds?: number];
  shows: number;
}

interface SwitchingRule {
  on: Switching;
  off: Switching;
}

/** One push, whichever way the device moves. */
const tvLift: SwitchingRule = {
  on: { sends: [false, 0], shows: 0 },
  off: { sends: [false, 0], shows: 0 },
};
/** A pulse of two seconds starts the motor, and another one stops it. */
const motor: SwitchingRule = {
  on: { sends: [true, 2], shows: 1 },
  off: { sends: [true, 2], shows: 0 },
};
const socket: SwitchingRule = {
  on: { sends: [true], shows: 1 },
  off: { sends: [false], shows: 0 },
};

/** All other devices are lights, which come back as they were. */
const switchingRules = new Map<string, SwitchingRule>(
  Object.entries({
    'com.orvanta.tvlift': tvLift,
    'com.orvanta.motor': motor,
    'com.orvanta.lift.wardrobe': motor,
    'com.orvanta.wallcontroller.actuator': socket,
    'com.orvanta.socket.actuator': socket,
    'de.jung.socket': socket,
    'de.ledvance.socket': socket,
  } satisfies { [type in DeviceType]?: SwitchingRule }),
);

const neverSwitched: ReadonlySet<DeviceCategory> = new Set(['zentrio', 'unknown', 'permanent']);

/** Switches the device, and keeps what it shows in step. */
export abstract class SwitchedDevice extends NordicMeshDevice {
  onPressToggleDevice = (): void => {
    this.toggleOnOffGeneric().catch((error) => this.logger.error('could not switch', error));
  };

  async toggleOnOffGeneric(): Promise<void> {
    if (!this.network.isNetworkConnected || this.isSensor) return;
    if (neverSwitched.has(vendorUtils.getCategory(this.type))) return;
    await (this.isDeviceOn ? this.setGenericOff() : this.setGenericOn());
    await this.saveToStorage();
  }

  async setGenericOn(): Promise<void> {
    const rule = switchingRules.get(this.type)?.on;
    await this.meshSetGenericOnOffUnack(...(rule?.sends ?? [true]));
    if (rule) this.setValue([rule.shows]);
    else this.handleGenericOn();
  }

  async setGenericOff(): Promise<void> {
    const rule = switchingRules.get(this.type)?.off;
    this.noteLastLight();
    await this.meshSetGenericOnOffUnack(...(rule?.sends ?? [false]));
    if (rule) this.setValue([rule.shows]);
    else this.handleGenericOff();
  }

  /** The device was switched on, perhaps with its group: it shows its last light. */
  handleGenericOn(): void {
    const wasOff = !this.lastValue[0];
    this.showLevel(wasOff ? deviceFormatter.getDefaultOnValues(this.type) : this.lastValue);
  }

  handleGenericOff(): void {
    this.noteLastLight();
    this.showLevel(deviceFormatter.getDefaultOffValues(this.type));
  }

  /** A group is also switched off while some of its members are off already: they keep what they showed before. */
  private noteLastLight(): void {
    if (this.isDeviceOn) this.setLastValue(this.value);
  }

  /** Colours stay as they are. */
  private showLevel([level]: readonly number[]): void {
    this.setValue([level!, ...this.value.slice(1)]);
  }

  /** The value as a scene stores it. */
  getSceneValue(value: readonly number[]): readonly number[] {
    return value;
  }

  setSceneValue(value: readonly number[]): void {
    this.setValue(value);
  }

  /** Asks a light what it shows. */
  queryStatus() {
    const read = () => {
      if (this.isHsl) return this.meshGetLightHsl();
      if (this.isCtl) return this.meshGetLightCtl();
      return this.isLightness ? this.meshGetLightness() : Effect.void;
    };
    return Effect.asVoid(Effect.suspend(read));
  }

  /** Sends a light what the app shows. */
  async syncValue(): Promise<void> {
    const { lightness, temperature, hue, saturation } = this;
    if (this.isHsl) await this.meshSetHslUnack(lightness, hue, saturation);
    else if (this.isCtl) await this.meshSetCtlUnack(lightness, temperature);
    else if (this.isLightness) await this.meshSetLightnessUnack(lightness);
  }
}
