import type { Effect } from 'effect';
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import type { Bytes } from '@/bluetooth-mesh/values/bytes';
import type { MetricsService } from '@/core/metrics/metricsService';
import type { MeshService } from '@/core/services/MeshService';
import type { MeshMissingResponseError, MeshSendTimeoutError } from '@/core/services/meshErrors';
import type { KeyValueStore } from '@/platform/keyValueStore';
import type { BackupStore } from '../backups/BackupStore';
import type { KvoDeviceJson } from '../formats/deviceRecord';
import type { KvoDeviceWithBackupJson, KvoNodeWithBackupJson } from '../formats/nodeBackup';
import type { MeshDbNode } from './MeshDbNode';

/** What a node asks of the devices that it carries. */
export interface NodeDevice {
  readonly id: string;
  readonly type: string;
  readonly name: string;
  readonly roomId: string | null;
  readonly ports: readonly number[] | null;
  readonly lastMigration: string | null;
  readonly asKvoJson: KvoDeviceJson;
  setRoomId(roomId: string): void;
  setDeviceMeshAddress(address: number): void;
  loadDefaultValues(): void;
  setLastMigration(version: string | null): void;
  restoreWithBackup(device: KvoDeviceWithBackupJson): Promise<void>;
  /** The vendor's own models, bindings and versions of a node that has just joined. */
  bindDeviceCoreNordic(): Effect.Effect<unknown, unknown, MeshService>;
  /** Everything after that; ends with the devices on the node's ports. */
  bindDeviceNordic(backup?: KvoNodeWithBackupJson): Promise<void>;
}

type Send<Failure> = (
  message: AccessMessage,
  destination: number,
  useDeviceKey?: boolean,
  key?: Bytes,
) => Effect.Effect<void, Failure, MeshService>;

/** What a node asks of its network. */
export interface NodeNetwork {
  /** The network's mesh UUID. */
  readonly id: string;
  readonly applicationKey: ApplicationKey;
  readonly groupStore: {
    readonly groups: readonly {
      readonly id: string;
      readonly deviceEntries: readonly { readonly deviceId: string }[];
    }[];
  };
  readonly sceneStore: {
    readonly scenes: readonly {
      readonly id: string;
      readonly deviceSettings: Readonly<Record<string, { readonly sceneValue: readonly number[] }>>;
    }[];
  };
  readonly ctx: { readonly metricsService: Pick<MetricsService, 'trackAddDevice' | 'trackDeleteDevice'> };
  /** Succeeds when the message has left the phone. */
  readonly meshSendAccessMessage: Send<MeshSendTimeoutError | MeshMissingResponseError>;
  readonly meshSendAccessMessageUnacknowledged: Send<MeshSendTimeoutError>;
}

/** What a node asks of the store that owns it. */
export interface NodeDeviceStore {
  readonly ctx: { readonly network: NodeNetwork };
  /** A device of the class that belongs to the record's type. It joins no list. */
  instanciateDevice(node: MeshDbNode, record: KvoDeviceJson): NodeDevice;
  /** The network forgets the device. */
  willDeleteDevice(device: NodeDevice): void;
  /** Takes the node out of the network and saves that. */
  deleteNode(node: MeshDbNode): Promise<void>;
}

export interface NodeContext {
  deviceStore: NodeDeviceStore;
  mmkvService: { readonly mmkv: KeyValueStore };
  meshLib: Pick<BleMeshLibrary, 'asyncSendAccessMessageUnacknowledged' | 'asyncSendAccessMessage'>;
  backupStore: Pick<BackupStore, 'hasBackup' | 'addBackup' | 'getBackup' | 'deleteBackup'>;
}
