import type { Appliance } from '../Appliance';
import type { JungProperties } from './JungPropertyServer';

const BUTTON_LAYOUT = 0x5001;

const inTwoBytes = (value: number): number[] => [value & 0xff, value >> 8];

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
      ? inTwoBytes(this.device.settings.buttonLayout)
      : this.memory[id];
  }

  /** With other keys the device is another one: it has to join the network anew. */
  write(id: number, value: readonly number[]): void {
    this.memory[id] = value;
    if (id !== BUTTON_LAYOUT) return;
    const [low = 0, high = 0] = value;
    this.device.settings.buttonLayout = low + 256 * high;
    this.device.host.leaveNetwork?.();
  }
}
