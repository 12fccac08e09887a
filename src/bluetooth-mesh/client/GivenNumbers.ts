import type { KeyValueStore } from '@/platform/keyValueStore';
import { isCount, read } from './storedRecords';

/** Both ends included. */
interface Run {
  low: number;
  high: number;
}

type Kind = 'groups' | 'scenes' | 'phones';

/**
 * The addresses of groups and other phones and the numbers of scenes that a network has had. Devices and phones may go
 * on with one that was deleted here, or that a restored copy doesn't know, so nothing new gets it.
 */
export class GivenNumbers {
  constructor(
    private readonly store: KeyValueStore,
    private readonly networkId: string,
  ) {}

  /** In ascending order. */
  runsOf(kind: Kind): Run[] {
    const stored = read(this.store, this.keyOf(kind));
    return Array.isArray(stored)
      ? stored.filter(isRun).map(([low, high]: [number, number]) => ({ low, high }))
      : [];
  }

  /** Throws when the store refuses: nobody may be told of the numbers then. */
  add(kind: Kind, numbers: readonly number[]): void {
    const known = this.runsOf(kind);
    const added = numbers.filter((number) => !known.some(({ low, high }) => number >= low && number <= high));
    if (added.length === 0) return;
    const runs: Run[] = [];
    for (const run of [...known, ...added.map((number) => ({ low: number, high: number }))].sort(
      (a, b) => a.low - b.low,
    )) {
      const last = runs.at(-1);
      if (last && run.low <= last.high + 1) last.high = Math.max(last.high, run.high);
      else runs.push({ ...run });
    }
    this.store.set(this.keyOf(kind), JSON.stringify(runs.map(({ low, high }) => [low, high])));
  }

  private keyOf(kind: Kind): string {
    return `${kind}.${this.networkId}`;
  }
}

const isRun = (value: unknown): boolean =>
  Array.isArray(value) && value.length === 2 && value.every((number) => isCount(number, 0x10000));
