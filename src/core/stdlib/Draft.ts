import { action, actionBound, makeObservable, observableRef } from 'mobx';

/** What a page shows of stored values: them, and above them what somebody has chosen there and not saved yet. */
export class Draft<Values extends object> {
  private chosen: Partial<Values> = {};

  constructor(private readonly stored: () => Values) {
    makeObservable<this, 'chosen'>(this, { chosen: observableRef, choose: action, forget: actionBound });
  }

  get values(): Values {
    return { ...this.stored(), ...this.chosen };
  }

  choose(values: Partial<Values>): void {
    this.chosen = { ...this.chosen, ...values };
  }

  /** Once it is saved, or given up. */
  forget(): void {
    this.chosen = {};
  }
}
