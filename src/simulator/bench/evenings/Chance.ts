/** Spreads neighbouring numbers over all 32 bits. */
function mix(seed: number): number {
  let bits = Math.imul(seed ^ (seed >>> 16), 0x45d9f3b);
  bits = Math.imul(bits ^ (bits >>> 16), 0x45d9f3b);
  return (bits ^ (bits >>> 16)) >>> 0;
}

const hash = (text: string, seed: number): number =>
  [...text].reduce((sum, character) => mix(Math.imul(sum, 31) + character.charCodeAt(0)), mix(seed));

/** Decides whatever is left to chance, always the same way for the same seed. */
export class Chance {
  private draws = 0;

  constructor(private readonly seed: number) {}

  /** From 0 up to 1. */
  next = (): number => mix(this.seed + Math.imul(++this.draws, 0x9e3779b9)) / 2 ** 32;

  below(end: number): number {
    return Math.floor(this.next() * end);
  }

  happens(probability: number): boolean {
    return this.next() < probability;
  }

  anyOf<Item>(items: readonly Item[]): Item {
    return items[this.below(items.length)]!;
  }

  /** Others that come or go don't change which one it is, so that an evening can be shortened. */
  oneOf<Item extends { name: string }>(items: readonly Item[]): Item | undefined {
    return this.shuffled(items)[0];
  }

  some<Item extends { name: string }>(items: readonly Item[], most: number): Item[] {
    return this.shuffled(items).slice(0, 1 + this.below(most));
  }

  private shuffled<Item extends { name: string }>(items: readonly Item[]): Item[] {
    const salt = this.below(2 ** 32);
    const rank = new Map(items.map((item) => [item, hash(item.name, salt)]));
    return [...items].sort((a, b) => rank.get(a)! - rank.get(b)!);
  }
}
