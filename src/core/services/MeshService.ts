import { Context, type Effect } from 'effect';
import type { Wish } from '@/bluetooth-mesh/client/Turns';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { Payload } from '@/bluetooth-mesh/values/bytes';
import type { MeshSendTimeoutError } from './meshErrors';

export type MeshMessageListener = (message: AccessMessage) => void;

/** Sends access messages, and hands on those that come in. */
export class MeshService extends Context.Service<
  MeshService,
  {
    /** Succeeds when the phone has sent the message, which says nothing about an answer. */
    send(
      destination: number,
      opcodeValue: number,
      payload: Payload,
      useDeviceKey: boolean,
      key: readonly number[],
      wish?: Wish,
    ): Effect.Effect<void, MeshSendTimeoutError>;
    /** Makes Android read a device's services anew at the next connection. */
    readonly setClearCacheRequired: Effect.Effect<void>;
    addMessageListener(listener: MeshMessageListener): void;
    removeMessageListener(listener: MeshMessageListener): void;
  }
>()('MeshService') {}
