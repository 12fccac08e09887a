import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { metricsService } from '@/core/metrics/metricsService';
import { v4 } from '@/core/stdlib/uuid';
import { emptyNode } from '@/mesh/nodes/emptyNode';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Device } from '../model/Device';
import { emptyDevice } from '../model/record/emptyDevice';
import { DeviceList } from './DeviceList';

/** A device that was scanned and is to join. */
export interface JoiningPeripheral {
  id: string;
  meshUUID: string | null;
  type: string | null;
  macBytes: string | null;
  hardwareVersion: string | null;
}

/** Lets new devices into the network. */
export abstract class DeviceAdmission extends DeviceList {
  /** The node that is joining. It belongs to the network once it has. */
  provisioningNode: MeshDbNode | undefined;

  /** Deletes what is left of nodes that are gone. */
  async initStore(): Promise<void> {
    await this.ctx.backupStore.cleanBackups(
      this.network.id,
      this.nodes.map(({ id }) => id),
    );
  }

  nodeFromPeripheral(peripheral: JoiningPeripheral): MeshDbNode {
    const { meshUUID, type, id, macBytes, hardwareVersion } = peripheral;
    const node = this.createNode(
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
    const device = this.instanciateDevice(node, {
      ...emptyDevice,
      id: meshUUID,
      type,
      icon: deviceFormatter.getIconForType(type),
      name: this.ctx.translationService.getDeviceNameForType(type),
    });
    device.loadDefaultValues();
    return device;
  }

  /**
   * A node has joined, for the first time or again. It is here at once, and stored when this resolves. Its record
   * comes first: a stored network names no node without one.
   */
  async updateOrCreateNode(node: MeshDbNode): Promise<void> {
    const known = this.nodes.find(({ id }) => id === node.id);
    if (known) {
      await known.updateWithNode(node);
      // It may be here only because its first record could not be stored.
      await this.saveNetwork();
      return;
    }
    this.setNodes([...this.nodes, node]);
    await node.save();
    await this.saveNetwork();
    this.track(metricsService.trackAddDevice, node);
  }

  protected async saveNetwork(): Promise<void> {
    if (!(await this.network.save())) throw new Error('The network could not be saved');
  }

  /** Nothing waits for the statistics, and nothing fails with them. */
  protected track(event: (usage: { type: string }) => Promise<void>, { type }: { type: string }): void {
    event({ type }).catch((error) => this.logger.debug('not counted', error));
  }
}
