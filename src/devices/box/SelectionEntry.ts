/*
 * Tells whether a type can go onto a box now, by setting the slots it needs against PortPlan's
 * runs of free slots.
 */
import { computed, makeObservable } from 'mobx';
import { requiredSlotCountForType } from '@/catalogue/deviceTypes';
import type { PortPlan } from './PortPlan';

export type SlotCategory = 'actuator' | 'sensor';

/** A type that the user can put on the ports of a box. */
export class SelectionEntry {
  constructor(
    private readonly store: PortPlan,
    readonly type: string,
    readonly category: SlotCategory,
  ) {
    makeObservable(this, { available: computed });
  }

  get requiredSlots(): number {
    return requiredSlotCountForType(this.type);
  }

  get available(): boolean {
    if (this.category === 'sensor') return true;
    // Only the run from the highlighted slot counts: with 2, 4 and 5 free, a two-slot type is
    // unavailable.
    const firstRun = this.store.freeActuatorSlotGroups[0] ?? [];
    return firstRun.length >= this.requiredSlots && !this.store.isActuatorSelected;
  }
}
