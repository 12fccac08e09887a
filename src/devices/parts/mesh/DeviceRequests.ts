import { Effect, type Result } from 'effect';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshService } from '@/core/services/MeshService';
import type { Accepts } from '@/mesh/messages/accepting';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { ExchangeFailure } from '@/mesh/nodes/NodeExchanges';
import { DevicePart } from '../DevicePart';

export type Answer<Status> = Result.Result<Status, ExchangeFailure>;

/** The ways in which a device is asked and told things with the network's application key. */
export abstract class DeviceRequests extends DevicePart {
  /** Succeeds with the device's answer. */
  sendAppMessage<Status extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Status>,
    timeout = 5000,
  ): Effect.Effect<Status, ExchangeFailure, MeshService> {
    return this.device.node.meshSendAppMessage(
      message,
      isAnswer,
      this.device.deviceMeshAddress.asNumber,
      timeout,
    );
  }

  /** Never rejects: a missing answer is one side of the result. */
  ask<Status extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Status>,
    address = this.device.deviceMeshAddress.asNumber,
  ): Promise<Answer<Status>> {
    return this.device.node.meshSendAccessMessageAsync(message, address, isAnswer);
  }

  /** Asks up to three times. */
  askRetried<Status extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Status>,
    address = this.device.deviceMeshAddress.asNumber,
  ): Promise<Answer<Status>> {
    const exchange = this.device.node.meshSendAppMessage(message, isAnswer, address);
    return runPromiseSafe(Effect.result(EffectUtils.retryMessage(exchange)));
  }

  /** Waits for no answer and for no other exchange: controls feel immediate. */
  tell(message: AccessMessage, address = this.device.deviceMeshAddress.asNumber): Promise<void> {
    return this.device.node.meshSendAccessMessageUnacknowledgedAsync(message, address);
  }
}
