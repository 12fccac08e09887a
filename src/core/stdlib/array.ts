export const isEmpty = (value: unknown): boolean => Array.isArray(value) && value.length === 0;

/** Whether both lists hold the same elements, each compared by identity. */
export const compare = (a: unknown, b: unknown): boolean =>
  Array.isArray(a) &&
  Array.isArray(b) &&
  a.length === b.length &&
  a.every((element, index) => element === b[index]);

export function groupBy<Element>(
  list: readonly Element[],
  keyOf: (element: Element) => string | number,
): Record<string, Element[]> {
  const groups = new Map<string, Element[]>();
  for (const element of list) {
    const key = String(keyOf(element));
    const group = groups.get(key);
    if (group) group.push(element);
    else groups.set(key, [element]);
  }
  return Object.fromEntries(groups);
}

/** As many evenly spaced fractions from 0 to 1 as the list has entries. */
export const interpolationRange = (list: readonly unknown[]): number[] =>
  list.map((_, index) => index / (list.length - 1));
