import { MemoryRadio } from '../bearer/MemoryRadio';
import type { MeshNodeState, NodeMessage } from '../stack/MeshNode';
import type { ProxyKind } from '../stack/proxy/ProxyServer';
import { MeshAir } from './MeshAir';
import { MeshPeripheral } from './MeshPeripheral';

export const NETWORK_KEY = '7DD7364CD842AD18C17C2B820C84C3D6';
export const APPLICATION_KEY = '63964771734FBD76E3B40519D1D94A48';
export const PHONE = 0x7fff;

/** The text that makes a network current, with the devices that `nodes` name. */
export const networkJson = (changes: Record<string, unknown> = {}): string =>
  JSON.stringify({
    meshName: 'Home',
    netKeys: [{ index: 0, key: NETWORK_KEY }],
    appKeys: [{ index: 0, boundNetKey: 0, key: APPLICATION_KEY }],
    provisioners: [{ allocatedUnicastRange: [{ lowAddress: '0001', highAddress: '1000' }] }],
    nodes: [],
    unicastAddress: PHONE.toString(16),
    ...changes,
  });

/** Simulated devices around one phone. */
export class TestHome {
  constructor(
    readonly radio = new MemoryRadio(),
    readonly air = new MeshAir(),
    readonly proxies?: ProxyKind,
  ) {}

  add(
    id: string,
    state?: MeshNodeState,
    received: (message: NodeMessage) => void = () => {},
  ): MeshPeripheral {
    const device = new MeshPeripheral(
      {
        id,
        name: `Lamp ${id}`,
        uuid: new Uint8Array(16).fill(id.charCodeAt(0)),
        air: this.air,
        elementCount: () => 2,
        received,
        stateChanged: () => {},
        proxyKind: () => this.proxies ?? 'sound',
      },
      state,
    );
    this.radio.add(device);
    this.air.join(device);
    return device;
  }

  /** A device that is a member of the network already. */
  addNode(id: string, address: number, received?: (message: NodeMessage) => void): MeshPeripheral {
    const state: MeshNodeState = {
      address,
      elementCount: 2,
      networkKey: NETWORK_KEY,
      deviceKey: address.toString(16).padStart(32, '0'),
      applicationKeys: [{ index: 0, key: APPLICATION_KEY }],
      iv: { ivIndex: 0, isIvUpdating: false },
      sequence: { ivIndex: 0, next: 0 },
    };
    return this.add(id, state, received);
  }
}

/** What every node says when it is asked for its network keys, or for a setting that is a number. */
export function answerTo([first, second]: Uint8Array): Uint8Array | undefined {
  if (first !== 0x80) return undefined;
  return second === 0x42 ? Uint8Array.of(0x80, 0x43, 0, 0) : Uint8Array.of(0x80, second! + 2, 1);
}
