import type { PerhapsJoinedDevice } from '@/bluetooth-mesh/client/PerhapsJoined';
import { getIconForType } from '@/catalogue/deviceTypes';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { metricsService } from '@/core/metrics/metricsService';
import { v4 } from '@/core/stdlib/uuid';
import { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import { emptyNode } from '@/mesh/nodes/emptyNode';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Device } from '../model/Device';
import { emptyDevice } from '../model/record/emptyDevice';
import type { DeviceStore } from './DeviceStore';

/** A device that was scanned and is to join. */
export interface JoiningPeripheral {
  id: string;
  meshUUID: string | null;
  type: string | null;
  macBytes: string | null;
  hardwareVersion: string | null;
}

/** Lets new devices into the network. */
export class DeviceAdmission {
  /** The node that is joining. It belongs to the network once it has. */
  provisioningNode: MeshDbNode | undefined;

  constructor(private readonly store: DeviceStore) {}

  nodeFromPeripheral(peripheral: JoiningPeripheral): MeshDbNode {
    const { meshUUID, type, id, macBytes, hardwareVersion } = peripheral;
    const node = this.store.createNode(
      emptyNode(meshUUID ?? v4(), type ?? GENERIC_TYPE, id, macBytes, hardwareVersion),
    );
    this.provisioningNode = node;
    node.addDevice(this.deviceFromPeripheral(node, peripheral));
    return node;
  }

  deviceFromPeripheral(node: MeshDbNode, peripheral: JoiningPeripheral): Device {
    const { meshUUID } = peripheral;
    const type = peripheral.type ?? GENERIC_TYPE;
    if (!meshUUID) throw new Error('peripheral.meshUUID is null');
    const device = this.store.instanciateDevice(node, {
      ...emptyDevice,
      id: meshUUID,
      type,
      icon: getIconForType(type),
      name: this.store.ctx.translationService.getDeviceNameForType(type),
    });
    device.loadDefaultValues();
    return device;
  }

  /**
   * A node has joined, for the first time or again, perhaps under another UUID. It is here at once, and stored when
   * this resolves. Its record comes first: a stored network names no node without one.
   */
  async updateOrCreateNode(node: MeshDbNode, UUID = node.UUID): Promise<void> {
    const isNew = !this.store.nodes.includes(node);
    if (isNew) this.store.setNodes([...this.store.nodes, node]);
    const deleteFormer = UUID === node.UUID ? undefined : await node.takeUUID(UUID);
    await node.save();
    await this.store.network.store();
    deleteFormer?.();
    if (isNew) this.store.track(metricsService.trackAddDevice, node);
  }

  /**
   * Devices may have got their keys just before the app ended, or while the phone could store nothing but those. They
   * are listed as what they were, or are to become, with their set-up still to come. The mesh library goes on keeping
   * the keys of those that can't be stored yet.
   */
  async takeJoined(): Promise<void> {
    const { network, nodes, logger } = this.store;
    // The mesh library tells who has joined the network that it is in.
    if (!network.bleMeshLibrary.isIn(network.networkId)) return;
    // A damaged record may be that of one of them. One that was never written has nothing to lose.
    if (network.unreadableNodes.some(({ isStored }) => isStored)) return;
    for (const device of network.bleMeshLibrary.perhapsJoinedDevices) {
      if (nodes.some(({ meshAddress }) => meshAddress.asNumber === device.address)) continue;
      // It has joined anew since, perhaps as what nobody would take for it.
      if (network.numbers.hasRetired(device))
        network.bleMeshLibrary.settlePerhapsJoined(device.address, false);
      else await this.take(device).catch(() => logger.error('could not store who has joined', device.uuid));
    }
  }

  private async take({
    uuid,
    name,
    manufacturerData,
    address,
    deviceKey,
    joinedAt = Date.now(),
  }: PerhapsJoinedDevice): Promise<void> {
    const { network, returning } = this.store;
    const serviceData = uuid.replaceAll('-', '');
    const peripheral = new ScanAdvertisement({ id: '', localName: name, manufacturerData, serviceData });
    const joining = this.provisioningNode?.UUID === uuid ? this.provisioningNode : undefined;
    const known = returning.nodeOf(peripheral) ?? joining;
    // Another phone has let it in since, and has shared its key.
    if (known?.deviceKey !== deviceKey && (known?.kvo_node.joinedAt ?? 0) > joinedAt) {
      network.bleMeshLibrary.settlePerhapsJoined(address, false);
      return;
    }
    const node = known ?? this.nodeFromPeripheral(peripheral);
    node.setMeshAddress(address);
    node.setDeviceKey(deviceKey, joinedAt);
    if (!node.roomId) node.setRoomId(network.groupStore.getOrCreateDefaultRoom().id);
    node.backups.create();
    await this.updateOrCreateNode(node, uuid);
  }
}
