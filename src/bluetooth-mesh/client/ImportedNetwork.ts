/*
 * Turns the JSON text of a configuration database into the few values that the stack needs.
 * `parseNetwork` walks through the database and hands each value to a small checker with its path;
 * the checker returns it typed or throws a `TypeError`. The first misfit ends the import, so there
 * is no partial network.
 */
import { fromHex } from '../values/bytes';

export interface ImportedNode {
  uuid: string;
  name?: string;
  /** Of the first element. */
  address: number;
  /**
   * At least 1. The node takes up consecutive addresses: 3 elements from address 5 fill 5 to 7.
   */
  elementCount: number;
  /** Nobody can set up a node without it, but it answers under the application key and keeps its addresses. */
  deviceKey?: Uint8Array;
}

/** What the stack needs of a configuration database. */
export interface ImportedNetwork {
  networkKey: Uint8Array;
  networkKeyIndex: number;
  /**
   * In the order of the database, which matters: `MeshClient` offers the first as its application
   * key.
   */
  applicationKeys: Uint8Array[];
  nodes: ImportedNode[];
  /** The phone's own. */
  address: number;
  /** From which new devices get their addresses, both ends included. */
  unicastRanges: { low: number; high: number }[];
}

/** Every error names the field only: the text around it holds keys. */
export function parseNetwork(json: string): ImportedNetwork {
  const database = record(parseJson(json), 'database');
  // Only the first network key counts. An empty list fails here as "netKeys.0".
  const networkKey = record(list(database.netKeys, 'netKeys')[0], 'netKeys.0');
  // The ranges of all provisioners end up in one list. The provisioners may be missing altogether,
  // but one that is there needs its list of ranges.
  const ranges = list(database.provisioners ?? [], 'provisioners').flatMap((provisioner, i) =>
    list(
      record(provisioner, `provisioners.${i}`).allocatedUnicastRange,
      `provisioners.${i}.allocatedUnicastRange`,
    ),
  );
  return {
    networkKey: key(networkKey.key, 'netKeys.0.key'),
    networkKeyIndex: wholeNumber(networkKey.index, 'netKeys.0.index', 0xfff),
    applicationKeys: list(database.appKeys, 'appKeys').map((entry, i) =>
      key(record(entry, `appKeys.${i}`).key, `appKeys.${i}.key`),
    ),
    nodes: list(database.nodes, 'nodes').map(parseNode),
    address: unicast(database.unicastAddress, 'unicastAddress'),
    unicastRanges: ranges.map((entry, i) => {
      // The number counts across provisioners: after one with two ranges, the first range of the
      // next is 2.
      const { lowAddress, highAddress } = record(entry, `allocatedUnicastRange.${i}`);
      return { low: unicast(lowAddress, 'lowAddress'), high: unicast(highAddress, 'highAddress') };
    }),
  };
}

/**
 * A missing UUID or name doesn't stop the import, a wrong address does. A device key may be
 * absent, but not malformed.
 */
function parseNode(value: unknown, index: number): ImportedNode {
  const path = `nodes.${index}`;
  const node = record(value, path);
  return {
    uuid: typeof node.UUID === 'string' ? node.UUID : '',
    ...(typeof node.name === 'string' && { name: node.name }),
    address: unicast(node.unicastAddress, `${path}.unicastAddress`),
    elementCount: Math.max(1, list(node.elements ?? [], `${path}.elements`).length),
    ...(node.deviceKey ? { deviceKey: key(node.deviceKey, `${path}.deviceKey`) } : {}),
  };
}

function parseJson(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    // The parser's own error may quote the text, keys included, so it isn't passed on.
    throw new TypeError('The network is no JSON text');
  }
}

function record(value: unknown, path: string): Record<string, unknown> {
  // `typeof` calls null and arrays objects too.
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw misfit(path);
  return value as Record<string, unknown>;
}

function list(value: unknown, path: string): unknown[] {
  if (!Array.isArray(value)) throw misfit(path);
  return value;
}

function key(value: unknown, path: string): Uint8Array {
  // 32 hexadecimal digits, in either case, make 16 bytes.
  if (typeof value !== 'string' || !/^[0-9a-f]{32}$/i.test(value)) throw misfit(path);
  return Uint8Array.from(fromHex(value));
}

function unicast(value: unknown, path: string): number {
  // Four digits from "0001" to "7FFF": "000A" gives 10, while "8000" and above are no unicast
  // addresses.
  if (typeof value !== 'string' || !/^[0-7][0-9a-f]{3}$/i.test(value) || value === '0000') throw misfit(path);
  return Number.parseInt(value, 16);
}

function wholeNumber(value: unknown, path: string, highest: number): number {
  // `highest` is included. A number written as text, such as "5", doesn't fit.
  if (!Number.isInteger(value) || (value as number) < 0 || (value as number) > highest) throw misfit(path);
  return value as number;
}

const misfit = (path: string) => new TypeError(`The network's field "${path}" doesn't fit`);
