import { actionBound, computed, makeObservable, observable } from 'mobx';

/** A name as it is typed. It has to differ from those that are taken. */
export class NamingInputStore {
  readonly maxChars: number;
  name: string;
  private readonly taken: ReadonlySet<string>;

  constructor(name: string, taken: readonly string[]) {
    this.name = name;
    // A name that is longer already can still be changed.
    this.maxChars = Math.max(20, name.length);
    this.taken = new Set(taken.map((other) => other.trim()));
    makeObservable(this, {
      name: observable,
      hasUniqueName: computed,
      hasValidName: computed,
      setName: actionBound,
    });
  }

  get charCount(): number {
    return this.name.length;
  }

  get hasUniqueName(): boolean {
    return !this.taken.has(this.name.trim());
  }

  get hasValidName(): boolean {
    return this.name.trim() !== '' && this.hasUniqueName;
  }

  setName(name: string): void {
    this.name = name.slice(0, this.maxChars);
  }
}
