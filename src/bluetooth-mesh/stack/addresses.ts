/**
 * Sorts mesh addresses into ranges by their bounds alone.
 */
export const UNASSIGNED = 0x0000;
export const ALL_NODES = 0xffff;

export const isUnicast = (address: number): boolean => address > 0 && address < 0x8000;
/** All nodes and virtual addresses included. */
export const isGroup = (address: number): boolean => address >= 0x8000;
/**
 * 0xb529 is virtual, 0xc105 an ordinary group.
 */
export const isVirtual = (address: number): boolean => address >= 0x8000 && address < 0xc000;
