import { computed, makeObservable } from 'mobx';
import type { Device } from '@/devices/model/Device';
import { RoomMove } from '@/devices/tasks/RoomMove';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Group } from './Group';

/** What stands in a room, whether it follows the room or not. Empty for any other group. */
export class RoomContents {
  constructor(private readonly room: Group) {
    makeObservable(this, { nodes: computed, devices: computed, guests: computed, listed: computed });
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

  /** Parts of boxes that are in other rooms: lights, and switches that a box hears. */
  get guests(): Device[] {
    const { id } = this.room;
    return this.deviceStore.devices.filter(({ roomId, node }) => roomId === id && node.roomId !== id);
  }

  /** What people find there, box or part. */
  get listed(): Device[] {
    return [...this.devices, ...this.guests];
  }

  /** Guests go to their boxes: only whole boxes can be chosen to move. */
  async sendGuestsHome(): Promise<void> {
    const { guests } = this;
    for (const guest of guests) guest.update({ roomId: guest.node.roomId ?? null });
    for (const { primaryDevice: box } of new Set(guests.map(({ node }) => node))) {
      if (!box?.place.deviceRoom) continue;
      const move = new RoomMove(this.room, [box]);
      move.setTargetRoom(box.place.deviceRoom);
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
