/*
 * Declares what a node may reach outside itself, cut down to the members it needs. A node is
 * constructed with a `NodeContext` and gets to its `NodeNetwork` through the device store in
 * there. Everything here is a type, so nothing of it remains at run time.
 */
import type { Effect } from 'effect';
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { Wish } from '@/bluetooth-mesh/client/Turns';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import type { Bytes } from '@/bluetooth-mesh/values/bytes';
import type { MetricsService } from '@/core/metrics/metricsService';
import type { MeshService } from '@/core/services/MeshService';
import type { MeshMissingResponseError, MeshSendTimeoutError } from '@/core/services/meshErrors';
import type { Device } from '@/devices/model/Device';
import type { DeviceStore } from '@/devices/store/DeviceStore';
import type { LinkContact } from '@/network/link/LinkContact';
import type { KeyValueStore } from '@/platform/keyValueStore';
import type { BackupStore } from '../backups/BackupStore';
import type { Request } from './NodeMesh';

/** What a node asks of its network. */
export interface NodeNetwork {
  /** The network's mesh UUID. */
  readonly id: string;
  /**
   * Its raw bytes are the key for messages to elements; its index identifies it when the node is
   * given it.
   */
  readonly applicationKey: ApplicationKey;
  readonly groupStore: {
    readonly groups: readonly {
      readonly id: string;
      /**
       * Asks for no more than an object with an `id`, so device records can be checked as well as
       * live devices.
       */
      readonly members: { isWanted(device: { id: string }): boolean };
    }[];
    /**
     * A backup takes this room's id when the node has none.
     */
    getOrCreateDefaultRoom(): { readonly id: string };
  };
  readonly sceneStore: {
    readonly scenes: readonly {
      readonly id: string;
      readonly members: { isWanted(device: { id: string }): boolean };
      /**
       * Keyed by device id. A backup reads the entry of each device that `isWanted` accepts
       * without checking for it, so membership and settings have to agree.
       */
      readonly deviceSettings: Readonly<Record<string, { readonly sceneValue: readonly number[] }>>;
    }[];
  };
  readonly numbers: { retireDevice(device: Device): void };
  readonly networkTaskScheduler: {
    welcomeBack(devices: readonly Device[], wereSilent: boolean, known?: Device): void;
    readonly states: { settle(device: Device, status: AccessMessage): void };
  };
  /** A node has stored something new of itself. */
  noteChange(): void;
  readonly ctx: { readonly metricsService: Pick<MetricsService, 'trackAddDevice' | 'trackDeleteDevice'> };
  readonly link: {
    /** Succeeds when the message has left the phone. */
    send(
      message: Request,
      destination: number,
      useDeviceKey: boolean,
      key: Bytes,
      wish: Wish,
    ): Effect.Effect<void, MeshSendTimeoutError | MeshMissingResponseError, MeshService>;
    /**
     * `NodeMesh` races `say` against the awaited answer, and `silence` against a question whether
     * the node is there.
     */
    readonly contact: Pick<LinkContact, 'say' | 'silence'>;
  };
}

export interface NodeContext {
  deviceStore: DeviceStore;
  mmkvService: { readonly mmkv: KeyValueStore };
  /**
   * `isReceivingFrom` lets `NodeMesh` tell whether an answer is just coming in from an address.
   */
  meshLib: Pick<
    BleMeshLibrary,
    'asyncSendAccessMessageUnacknowledged' | 'asyncSendAccessMessage' | 'isReceivingFrom'
  >;
  /**
   * Entries are found by node id and network id together. When a node's UUID changes, the backup
   * is first added under the new id, and the former entry is deleted separately.
   */
  backupStore: Pick<BackupStore, 'hasBackup' | 'openedAt' | 'addBackup' | 'getBackup' | 'deleteBackup'>;
}
