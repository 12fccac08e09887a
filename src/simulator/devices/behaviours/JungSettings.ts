import type { Appliance } from '../Appliance';
import { toBytes, toNumber } from '../littleEndian';
import type { JungProperties } from './JungPropertyServer';

const BUTTON_LAYOUT = 0x5001;

/** What a Jung device keeps for all its elements together. */
export class JungSettings implements JungProperties {
  private readonly memory: Record<number, readonly number[]>;

  constructor(
    private readonly device: Appliance,
    initial: Readonly<Record<number, readonly number[]>>,
  ) {
    this.memory = device.remember('settings', { ...initial });
  }

  read(id: number): readonly number[] | undefined {
    return id === BUTTON_LAYOUT && id in this.memory
      ? toBytes(this.device.settings.buttonLayout)
      : this.memory[id];
  }

  /** With other keys the device is another one: it has to join the network anew. */
  write(id: number, value: readonly number[]): void {
    this.memory[id] = value;
    if (id !== BUTTON_LAYOUT) return;
    this.device.settings.buttonLayout = toNumber(value);
    this.device.host.leaveNetwork?.();
  }
}
