interface Named {
  name: string;
}

/** The first with a name keeps it, the others are numbered: Lamp, Lamp 2. */
export function deduplicateNames<Item extends Named>(items: readonly Item[]): Item[] {
  const names = items.map(({ name }) => name.trimEnd());
  const known = new Set(names);
  const given = new Set<string>();
  return items.map((item, index) => {
    const stem = names[index]!;
    let name = stem;
    for (let number = 2; given.has(name) || (name !== stem && known.has(name)); number += 1) {
      name = `${stem} ${number}`;
    }
    given.add(name);
    return { ...item, name };
  });
}

export const addSuffixToDuplicates = <Item extends Named>(
  items: readonly Item[],
  names: readonly string[],
  suffix: string,
): Item[] =>
  items.map((item) => (names.includes(item.name) ? { ...item, name: `${item.name} ${suffix}` } : item));
