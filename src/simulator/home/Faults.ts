import type { MessageName } from '@/bluetooth-mesh/messages/Messages';
import type { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';

/** What a phone and a device that isn't in a network yet say to each other. The last one comes from the device. */
export type ProvisioningStep = 'ProvisioningInvite' | 'ProvisioningStart' | 'ProvisioningComplete';

export interface Fault {
  does: 'lose the message' | 'lose the answer' | 'refuse' | 'drop the link';
  /** Only with this message; else with any. */
  message?: MessageName | ProvisioningStep;
  /** Only with this property. */
  property?: KvoPropertyId | GenericUserPropertyKey;
  /** Only with this part of a file. */
  chunk?: number;
  /** How often; else always. */
  times?: number;
}

/** How a device misbehaves. */
export class Faults {
  private readonly list: { fault: Fault; left: number }[] = [];

  /** Answers the function that mends it. */
  add(fault: Fault): () => void {
    const entry = { fault, left: fault.times ?? Number.POSITIVE_INFINITY };
    this.list.push(entry);
    return () => {
      entry.left = 0;
    };
  }

  /** What goes wrong with a message, if anything. It counts as one of the fault's times. */
  meet(message: string, details: { property?: number; chunk?: number } = {}): Fault['does'] | undefined {
    const fits = <Value>(wanted: Value | undefined, value: Value | undefined) =>
      wanted === undefined || wanted === value;
    const entry = this.list.find(
      ({ fault, left }) =>
        left > 0 &&
        fits<string>(fault.message, message) &&
        fits<number>(fault.property, details.property) &&
        fits(fault.chunk, details.chunk),
    );
    if (entry) entry.left--;
    return entry?.fault.does;
  }
}
