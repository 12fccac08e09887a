import { Effect, type Result } from 'effect';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshService } from '@/core/services/MeshService';
import type { Accepts } from '@/mesh/messages/accepting';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import type { ExchangeFailure } from '@/mesh/nodes/NodeExchanges';
import { DeviceModel } from '../DeviceModel';

export type Answer<Status> = Result.Result<Status, ExchangeFailure>;

/** The ways in which a device is asked and told things with the network's application key. */
export abstract class DeviceRequests extends DeviceModel {
  /** Succeeds with the device's answer. */
  meshSendAppMessage<Status extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Status>,
    timeout = 5000,
  ): Effect.Effect<Status, ExchangeFailure, MeshService> {
    return this.node.meshSendAppMessage(message, isAnswer, this.deviceMeshAddress.asNumber, timeout);
  }

  /** Never rejects: a missing answer is one side of the result. */
  protected ask<Status extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Status>,
    address = this.deviceMeshAddress.asNumber,
  ): Promise<Answer<Status>> {
    return this.node.meshSendAccessMessageAsync(message, address, isAnswer);
  }

  /** Asks up to three times. */
  protected askRetried<Status extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Status>,
    address = this.deviceMeshAddress.asNumber,
  ): Promise<Answer<Status>> {
    const exchange = this.node.meshSendAppMessage(message, isAnswer, address);
    return runPromiseSafe(Effect.result(EffectUtils.retryMessage(exchange)));
  }

  /** Waits for no answer and for no other exchange: controls feel immediate. */
  protected tell(message: AccessMessage, address = this.deviceMeshAddress.asNumber): Promise<void> {
    return this.node.meshSendAccessMessageUnacknowledgedAsync(message, address);
  }
}
