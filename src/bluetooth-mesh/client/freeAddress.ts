import type { ImportedNetwork, ImportedNode } from './ImportedNetwork';

/** Below the addresses that phones give themselves. */
const WHOLE_RANGE = [{ low: 0x0001, high: 0x7eff }];

/**
 * The lowest run of free addresses for a new device. Those of former devices are used again only when
 * nothing else is left, since the other nodes ignore a newcomer there for a while.
 */
export function freeAddress(
  network: Pick<ImportedNetwork, 'address' | 'unicastRanges'> & {
    nodes: readonly Pick<ImportedNode, 'address' | 'elementCount'>[];
  },
  elementCount: number,
  remembered: ReadonlySet<number>,
): number | undefined {
  const taken = new Set([network.address]);
  for (const { address, elementCount: count } of network.nodes) {
    for (let i = 0; i < count; i++) taken.add(address + i);
  }
  const ranges = network.unicastRanges.length > 0 ? network.unicastRanges : WHOLE_RANGE;
  const search = (isFree: (address: number) => boolean) => {
    for (const { low, high } of ranges) {
      let free = 0;
      for (let address = low; address <= high; address++) {
        free = isFree(address) ? free + 1 : 0;
        if (free === elementCount) return address - elementCount + 1;
      }
    }
    return undefined;
  };
  return (
    search((address) => !taken.has(address) && !remembered.has(address)) ??
    search((address) => !taken.has(address))
  );
}
