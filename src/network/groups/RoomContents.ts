import { computed, makeObservable } from 'mobx';
import type { Device } from '@/devices/model/Device';
import { RoomMove } from '@/devices/tasks/RoomMove';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Group } from './Group';

/** What stands in a room, whether it follows the room or not. Empty for any other group. */
export class RoomContents {
  constructor(private readonly room: Group) {
    makeObservable(this, { nodes: computed, devices: computed, deviceCount: computed });
  }

  get nodes(): MeshDbNode[] {
    const { id, type } = this.room;
    return type === 'room' ? this.deviceStore.nodes.filter(({ roomId }) => roomId === id) : [];
  }

  /** Without the parts of boxes. */
  get devices(): Device[] {
    const nodes = new Set(this.nodes);
    return this.deviceStore.realDevices.filter(({ node }) => nodes.has(node));
  }

  /** With the parts of boxes, which have names of their own. */
  get deviceCount(): number {
    return this.deviceStore.devices.filter(({ roomId }) => roomId === this.room.id).length;
  }

  /** Lights on boxes that are in other rooms go there, too: only whole boxes can be chosen to move. */
  async returnParts(): Promise<void> {
    const { id } = this.room;
    for (const { roomId, devices, primaryDevice } of this.deviceStore.nodes) {
      const parts = devices.filter((device) => device.roomId === id);
      if (roomId === id || parts.length === 0 || !primaryDevice) continue;
      for (const part of parts) part.update({ roomId: roomId ?? null });
      const move = new RoomMove(this.room, [primaryDevice]);
      move.setTargetRoom(primaryDevice.place.deviceRoom ?? null);
      await move.onPressConfirmMoving();
    }
  }

  get migratedCount(): number {
    return this.nodes.filter((node) => !node.hasUpdateToCome).length;
  }

  get isMigrationRequired(): boolean {
    return this.migratedCount < this.nodes.length;
  }

  private get deviceStore() {
    return this.room.ctx.network.deviceStore;
  }
}
