import type { GattRadio } from './GattRadio';
import { MemoryRadio } from './MemoryRadio';

/** The radio of the page: simulated devices join it. */
export const simulatedRadio = new MemoryRadio();

export const openGattBearer = (): GattRadio => simulatedRadio;
