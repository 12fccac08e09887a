import { getIconForType } from '@/catalogue/deviceTypes';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { metricsService } from '@/core/metrics/metricsService';
import { v4 } from '@/core/stdlib/uuid';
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
   * A node has joined, for the first time or again. It is here at once, and stored when this resolves. Its record
   * comes first: a stored network names no node without one.
   */
  async updateOrCreateNode(node: MeshDbNode): Promise<void> {
    const known = this.store.nodes.find(({ id }) => id === node.id);
    if (known) {
      await known.updateWithNode(node);
      // It may be here only because its first record could not be stored.
      await this.store.saveNetwork();
      return;
    }
    this.store.setNodes([...this.store.nodes, node]);
    await node.save();
    await this.store.saveNetwork();
    this.store.track(metricsService.trackAddDevice, node);
  }
}
