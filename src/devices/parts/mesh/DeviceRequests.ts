import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { Accepts } from '@/mesh/messages/accepting';
import { EffectUtils } from '@/mesh/messages/EffectUtils';
import { DevicePart } from '../DevicePart';

/** The ways in which a device is asked and told things with the network's application key. */
export abstract class DeviceRequests extends DevicePart {
  /** Resolves with the device's answer, and rejects without one. */
  ask<Status extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Status>,
    address = this.device.deviceMeshAddress.asNumber,
    timeout?: number,
  ): Promise<Status> {
    return runPromiseSafe(this.device.node.mesh.sendAppMessage(message, isAnswer, address, timeout));
  }

  /** Asks up to three times. */
  askRetried<Status extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Status>,
    address = this.device.deviceMeshAddress.asNumber,
  ): Promise<Status> {
    const exchange = this.device.node.mesh.sendAppMessage(message, isAnswer, address);
    return runPromiseSafe(EffectUtils.retryMessage(exchange));
  }

  /** Waits for no answer and for no other exchange: controls feel immediate. */
  tell(message: AccessMessage, address = this.device.deviceMeshAddress.asNumber): Promise<void> {
    return this.device.node.mesh.tell(message, address);
  }
}
