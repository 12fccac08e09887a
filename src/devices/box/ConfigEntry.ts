/*
 * Holds which slots of a PortPlan one entry takes, counted from firstSlot for as many as its type
 * requires. The press and move handlers change this MobX state; removal and deselecting the others
 * go through the plan.
 */
import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { requiredSlotCountForType } from '@/catalogue/deviceTypes';
import { clamp } from '@/core/stdlib/number';
import * as uuid from '@/core/stdlib/uuid';
import { generateSlots } from './generateSlots';
import type { PortPlan } from './PortPlan';
import type { SlotCategory } from './SelectionEntry';

const LAST_SLOT = 5;

/** A light or actuator on the ports of a box. */
export class ConfigEntry {
  readonly id = uuid.v4();
  selected = false;

  constructor(
    readonly store: PortPlan,
    readonly type: string,
    public firstSlot: number,
    readonly category: SlotCategory,
    /** False for what the box itself prescribes. */
    public configurable = true,
  ) {
    makeObservable(this, {
      firstSlot: observable,
      configurable: observable,
      selected: observable,
      usedSlots: computed,
      setSelected: action,
      setFirstSlot: action,
      onPressToggle: actionBound,
      onPressRemove: actionBound,
      onMove: actionBound,
    });
  }

  get requiredSlots(): number {
    return requiredSlotCountForType(this.type);
  }

  get usedSlots(): number[] {
    return this.slotsFrom(this.firstSlot);
  }

  setSelected(selected: boolean): void {
    this.selected = selected;
  }

  /**
   * Clamps the first slot only and doesn't look at the ones after it; onMove asks fitsAt
   * beforehand.
   */
  setFirstSlot(slot: number): void {
    this.firstSlot = clamp(slot, 0, LAST_SLOT);
  }

  /**
   * The first press selects the entry, a second one removes it from the plan.
   */
  onPressToggle(): void {
    if (this.selected) {
      this.onPressRemove();
    } else {
      this.store.deselectAll();
      this.setSelected(true);
    }
  }

  onPressRemove(): void {
    this.store.removeActuatorConfig(this);
  }

  /**
   * A move to a place that doesn't fit is dropped without a word, and the entry stays where it
   * was.
   */
  onMove(targetSlot: number): void {
    if (this.fitsAt(targetSlot)) this.setFirstSlot(targetSlot);
  }

  /** Whether all slots from there on are free or its own. */
  fitsAt(targetSlot: number): boolean {
    // Its own slots count as usable, so that it can shift by less than its size: from 1 and 2 to 2
    // and 3, only 3 has to be free.
    const usable = new Set([...this.store.freeActuatorSlots, ...this.usedSlots]);
    return this.slotsFrom(targetSlot).every((slot) => usable.has(slot));
  }

  private slotsFrom(first: number): number[] {
    return generateSlots(this.requiredSlots).map((offset) => first + offset);
  }
}
