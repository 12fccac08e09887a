/*
 * Turns a network document into mesh nodes and stands behind them as both their network and their
 * device store. The constructor reads the key, groups and scenes, then builds a node from each
 * record and hands it this same object as its store. Outgoing messages become effects that need a
 * `MeshService`, while incoming ones are passed to the node that owns the source address.
 */
import { Effect } from 'effect';
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import type { Bytes } from '@/bluetooth-mesh/values/bytes';
import { metricsService } from '@/core/metrics/metricsService';
import { MeshService } from '@/core/services/MeshService';
import { mmkvService } from '@/core/services/MMKVService';
import { BackupStore } from '@/mesh/backups/BackupStore';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { KvoNodeJson } from '@/mesh/formats/nodeRecord';
import { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { NodeDevice, NodeDeviceStore, NodeNetwork } from '@/mesh/nodes/NodeContext';
import { StandInDevice } from './StandInDevice';

export type CreateDevice = (node: MeshDbNode, record: KvoDeviceJson) => NodeDevice;

/** As much of a network as its nodes need. */
export class StandInNetwork implements NodeNetwork, NodeDeviceStore {
  readonly id: string;
  readonly applicationKey: ApplicationKey;
  readonly groupStore: NodeNetwork['groupStore'];
  readonly sceneStore: NodeNetwork['sceneStore'];
  readonly backupStore = new BackupStore({ mmkvService });
  readonly deviceStore: NodeDeviceStore = this;
  readonly ctx = { metricsService, network: this };
  nodes: MeshDbNode[];
  readonly forgottenDevices: NodeDevice[] = [];

  constructor(
    document: NetworkDocument,
    private readonly meshLib: BleMeshLibrary,
    private readonly createDevice: CreateDevice = (node, record) => new StandInDevice(node, record),
  ) {
    this.id = document.meshUUID;
    // Only the first key counts. The `!` merely quiets the compiler, so the document has to bring
    // at least one.
    this.applicationKey = ApplicationKey.fromJSON(document.appKeys[0]!);
    this.groupStore = { groups: document.kvo_groups };
    this.sceneStore = { scenes: document.kvo_scenes };
    // Stays last: each node is handed this network while it is being built, and the fields above
    // are set by then.
    this.nodes = document.nodes.map((record) => this.createNode(record));
  }

  /**
   * Doesn't add the node to `nodes`; that is up to the caller.
   */
  createNode(record: KvoNodeJson): MeshDbNode {
    const { meshLib, backupStore } = this;
    return new MeshDbNode({ deviceStore: this, mmkvService, meshLib, backupStore }, record);
  }

  instanciateDevice: CreateDevice = (node, record) => this.createDevice(node, record);

  willDeleteDevice(device: NodeDevice): void {
    this.forgottenDevices.push(device);
  }

  async deleteNode({ id }: MeshDbNode): Promise<void> {
    // Puts a new array in place, so whoever holds the old one still sees the node.
    this.nodes = this.nodes.filter((node) => node.id !== id);
  }

  /**
   * Sends nothing until the effect is run. The default key is read at each call, hence after the
   * constructor has set it.
   */
  meshSendAccessMessage = (
    { opcode, payload }: AccessMessage,
    destination: number,
    useDeviceKey = false,
    key: Bytes = this.applicationKey.raw,
  ) =>
    Effect.flatMap(MeshService, (mesh) =>
      mesh.send(destination, opcode.value, payload, useDeviceKey, Array.from(key)),
    );

  /**
   * Has to follow the field it copies, as fields are initialised in order.
   */
  meshSendAccessMessageUnacknowledged = this.meshSendAccessMessage;

  handleMeshMessage = (message: AccessMessage): void => {
    const source = message.source?.asNumber;
    if (source === undefined) return;
    // A node with address 5 and an element at 6 gets messages from both, along with the address
    // they came from.
    const owner = this.nodes.find(
      (node) => node.meshAddress.asNumber === source || node.hasElementWithMeshAddress(source),
    );
    owner?.handleMeshMessage(source, message);
  };
}
