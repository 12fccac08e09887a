import { Option } from 'effect';
import { findMatchingDeviceInBackup } from '../backups/findMatchingDeviceInBackup';
import type { KvoNodeWithBackupJson, NodeBackup } from '../formats/nodeBackup';
import type { MeshDbNode } from './MeshDbNode';

/**
 * What a node was before it could lose anything. There is one backup for each node, and as long as it is there, the
 * set-up counts as unfinished.
 */
export class NodeBackups {
  constructor(private readonly node: MeshDbNode) {}

  /** What the node is now, with what each device belongs to, so that it can join again after a reset. */
  get present(): KvoNodeWithBackupJson {
    const { groupStore, sceneStore } = this.node.network;
    const membershipsOf = (device: { id: string }) => ({
      groups: groupStore.groups.filter(({ members }) => members.isWanted(device)).map(({ id }) => id),
      scenes: sceneStore.scenes
        .filter(({ members }) => members.isWanted(device))
        .map(({ id, deviceSettings }) => ({ id, value: [...deviceSettings[device.id]!.sceneValue] })),
      schedules: [],
    });
    const record = this.node.asKvoJson;
    return {
      ...record,
      kvo_devices: record.kvo_devices.map((device) => ({ ...device, backup: membershipsOf(device) })),
    };
  }

  find(): Option.Option<NodeBackup> {
    return this.store.getBackup(this.node.id, this.node.network.id);
  }

  /** One that is there stays: by now the node may have lost something. Throws when it can't be stored. */
  create(openedAt = new Date(), isForUpdate = false): NodeBackup {
    const { node } = this;
    node.logger.trace('create backup');
    const former = Option.getOrUndefined(this.find());
    const isRight = former !== undefined && (isForUpdate || !former.isForUpdate);
    const backup = isRight ? former : this.write(former ?? this.latest, openedAt, isForUpdate);
    node.setSetupComplete(false);
    return backup;
  }

  /** Before the node gets firmware. If it comes back under its key, it has lost nothing. */
  createForUpdate(): NodeBackup {
    return this.create(new Date(), true);
  }

  /** Whether the node was only to get firmware, and has the same key as before. */
  get isForUpdate(): boolean {
    const backup = Option.getOrUndefined(this.find());
    return backup?.isForUpdate === true && backup.node.deviceKey === this.node.deviceKey;
  }

  /** If the phone can't store that, the set-up still counts as unfinished, and its repetition does no harm. */
  delete(): void {
    const { node } = this;
    node.logger.trace('delete backup');
    try {
      this.store.deleteBackup(node.id, node.network.id);
      // A copy that was made meanwhile says that it isn't finished.
      if (!node.setupComplete) node.network.noteChange();
      node.setSetupComplete(true);
    } catch (error) {
      node.logger.error('could not delete the backup', error);
    }
  }

  /** For a node that gets another UUID. Answers how to delete what is stored under the former one. */
  copyTo(UUID: string): () => void {
    const { id: former, network } = this.node;
    const backup = Option.getOrUndefined(this.find());
    const openedAt = this.store.openedAt(former, network.id);
    if (backup) this.store.addBackup(UUID, backup.node, network.id, backup.name, backup.roomId, openedAt);
    return () => this.store.deleteBackup(former, network.id);
  }

  /** Gives the devices back what they had. */
  async restoreWithBackup(backup: KvoNodeWithBackupJson): Promise<void> {
    const { node } = this;
    node.logger.trace('restore with backup');
    for (const device of node.devices) {
      const former = findMatchingDeviceInBackup(device, backup);
      if (former) await device.upkeep.restoreWithBackup(former);
      device.update({ lastMigration: node.firmwareVersion });
    }
  }

  private get latest(): NodeBackup {
    const { roomId, primaryDevice, network } = this.node;
    return {
      node: this.present,
      name: primaryDevice?.nameLabel ?? '',
      roomId: roomId ?? network.groupStore.getOrCreateDefaultRoom().id,
    };
  }

  private write({ node, name, roomId }: NodeBackup, openedAt: Date, isForUpdate: boolean): NodeBackup {
    const { id, network } = this.node;
    return this.store.addBackup(id, node, network.id, name, roomId, openedAt, isForUpdate);
  }

  private get store() {
    return this.node.ctx.backupStore;
  }
}
