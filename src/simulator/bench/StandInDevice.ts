/*
 * Implements NodeDevice on top of a plain record: the getters read from it and the setters replace
 * it through change. The binding and loading steps do no work of their own, apart from saving the
 * node.
 */
import { Effect } from 'effect';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { NodeDevice } from '@/mesh/nodes/NodeContext';

/** A device that keeps its record and does nothing else. */
export class StandInDevice implements NodeDevice {
  /**
   * Keeps the last backup handed to restoreWithBackup, whose values aren't applied to the record.
   */
  restoredFrom: KvoDeviceWithBackupJson | undefined;

  constructor(
    readonly node: MeshDbNode,
    private record: KvoDeviceJson,
  ) {}

  get id() {
    return this.record.id;
  }

  get type() {
    return this.record.type;
  }

  get name() {
    return this.record.name;
  }

  get roomId() {
    return this.record.roomId;
  }

  get ports() {
    return this.record.ports;
  }

  get lastMigration() {
    return this.record.lastMigration;
  }

  get asKvoJson() {
    return this.record;
  }

  setRoomId = (roomId: string) => this.change({ roomId });
  setDeviceMeshAddress = (meshAddress: number) => this.change({ meshAddress });
  setLastMigration = (lastMigration: string | null) => this.change({ lastMigration });
  loadDefaultValues(): void {}
  /**
   * The save starts when the effect is run, not when this is called. A rejected save becomes a
   * defect and not a typed error.
   */
  bindDeviceCoreNordic = () => Effect.promise(() => this.node.save());
  async bindDeviceNordic(): Promise<void> {}

  async restoreWithBackup(backup: KvoDeviceWithBackupJson): Promise<void> {
    this.restoredFrom = backup;
  }

  private change(values: Partial<KvoDeviceJson>): void {
    // Makes a new object, so a record read earlier through asKvoJson keeps its old values.
    this.record = { ...this.record, ...values };
  }
}
