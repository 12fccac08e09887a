import { makeAutoObservable, observableRef } from 'mobx';
import type { HelpEntry } from './HelpEntry';

/** Hands a page of the manual to the view that shows it. */
export class HelpStore {
  helpSelected: HelpEntry | null = null;

  constructor() {
    makeAutoObservable(this, { helpSelected: observableRef }, { autoBind: true });
  }

  setHelp(help: HelpEntry): void {
    this.helpSelected = help;
  }
}
