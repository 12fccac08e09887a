import type { GattRadio } from '@/bluetooth-mesh/bearer/GattRadio';
import type { MessageName } from '@/bluetooth-mesh/messages/Messages';
import type { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { DeviceType } from '@/devices/catalogue/vendorMap';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';

/**
 * A home full of simulated devices, and everything that a person could do to them. Pages have it as
 * `window.simulator`, tests make their own.
 */
export interface Simulator {
  /** Bluetooth as a phone in the home hears it: `new MeshBridge(simulator.radio, store)`. */
  readonly radio: GattRadio;
  readonly devices: readonly SimulatedDevice[];
  /** What phones and devices said to each other, oldest first. */
  readonly log: { readonly messages: readonly LoggedMessage[]; clear(): void };
  /** The time of the devices. */
  readonly clock: { readonly now: number; advance(milliseconds: number): void };

  /** A new device as it comes out of its box: on, in reach, in no network; battery devices sleep. */
  add(type: DeviceType, options?: NewDevice): SimulatedDevice;
  /** Finds a device by its id, its name or the address of one of its elements. Throws if there is none. */
  device(key: string | number): SimulatedDevice;
  remove(device: SimulatedDevice): void;
  /** Adds devices that are members of a network already, and answers the network. */
  seed(types: readonly DeviceType[]): NetworkDocument;
  /** Calls the listener after every change of any device. Answers the function that ends it. */
  subscribe(listener: () => void): () => void;
}

export interface NewDevice {
  firmware?: string;
  bootloader?: string;
}

export interface LoggedMessage {
  source: number;
  destination: number;
  opcode: number;
  payload: readonly number[];
  /** The message's name in the library. */
  name: string;
}

export interface SimulatedDevice {
  /** What phones know it by; another one while it waits for firmware. */
  readonly id: string;
  readonly name: string;
  readonly type: DeviceType;
  /** Of its first element; nothing while it is in no network. */
  readonly address: number | undefined;
  /** Whether its first light, relay or motor is on. */
  readonly isOn: boolean;
  readonly isAwake: boolean;
  /** Who reaches the device: phones and devices, only other devices, or nobody. */
  reach: 'everybody' | 'devices' | 'nobody';
  isBatteryLow: boolean;

  /** Buttons count from 0, as the modules of the app do. */
  press(button?: number): void;
  pressTwice(button?: number): void;
  /** Until `release`. */
  hold(button?: number): void;
  release(button?: number): void;
  /** Steps to the right, or to the left if negative. */
  turn(steps: number, wheel?: number): void;
  /** Somebody moves before the sensor. */
  move(sensor?: number): void;

  /** Wakes a battery device, as any press of a button does. */
  wake(): void;
  power(isOn: boolean): void;
  disconnect(): void;

  /** Makes the device misbehave. Answers the function that mends it. */
  fail(fault: Fault): () => void;
}

export interface Fault {
  does: 'lose the message' | 'lose the answer' | 'refuse' | 'drop the link';
  /** Only with this message; else with any. */
  message?: MessageName;
  /** Only with this property. */
  property?: KvoPropertyId;
  /** How often; else always. */
  times?: number;
}
