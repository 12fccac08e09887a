/*
 * Pairs each request to a node with its answer. A request takes the node's single permit,
 * registers what it waits for, sends, and then waits until the answer, a failure or the timeout
 * ends it. Answers arrive from the other side: `handleMeshMessage` gets what the elements send,
 * settles the waiting request if the message fits, and passes it on to the model concerned. The
 * two sides meet in `awaitedMessage`, which has room for one request, so the permit has to be held
 * for as long as it is set.
 */
import { Deferred, Effect, Semaphore } from 'effect';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { OpcodeToModelMap } from '@/bluetooth-mesh/messages/opcodes';
import { type Bytes, fromHex, toHex } from '@/bluetooth-mesh/values/bytes';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshService } from '@/core/services/MeshService';
import {
  MeshMissingResponseError,
  type MeshSendTimeoutError,
  MeshUnprovisionedNodeError,
} from '@/core/services/meshErrors';
import type { Accepts } from '../messages/accepting';
import { NodeComposition } from './NodeComposition';

/**
 * Doesn't include `MeshUnprovisionedNodeError`, which configuration messages add because they need
 * a device key.
 */
export type ExchangeFailure = MeshSendTimeoutError | MeshMissingResponseError;

/** Milliseconds for sending a message and for its answer together. */
const ANSWER_TIMEOUT = 5000;

/** Talks to the node: one request at a time, each with its own answer. */
export abstract class NodeExchanges extends NodeComposition {
  /**
   * One per node, so requests to different nodes don't wait for each other here.
   */
  private readonly messageSendLock = Semaphore.makeUnsafe(1);
  /**
   * Set while a request is under way. `discriminator` wants both the right sender and the right
   * kind of message. The sender must equal the destination, so the destination has to be an
   * element's own address: in Bluetooth mesh a message never comes from a group address.
   */
  private awaitedMessage:
    | { discriminator(message: AccessMessage): boolean; resolve(message: AccessMessage): void }
    | undefined;

  /** Succeeds with the answer. The time runs once the node's earlier exchanges have ended. */
  meshSendAccessMessage<Answer extends AccessMessage>(
    message: AccessMessage,
    destination: number,
    isAnswer: Accepts<Answer>,
    useDeviceKey = false,
    key: Bytes = this.network.applicationKey.raw,
    timeout = ANSWER_TIMEOUT,
  ): Effect.Effect<Answer, ExchangeFailure, MeshService> {
    // Listening starts before the message leaves, since an answer may be quicker than the news that it has left.
    const listen = Effect.sync(() => {
      this.logger.verbose('create message lock');
      const answer = Deferred.makeUnsafe<Answer>();
      this.awaitedMessage = {
        discriminator: (received) => received.source?.asNumber === destination && isAnswer(received),
        resolve: (received) => Deferred.doneUnsafe(answer, Effect.succeed(received as Answer)),
      };
      return answer;
    });
    // Runs however the exchange ends, also when it is interrupted, so that a late answer can't
    // settle a request that is over.
    const stopListening = Effect.sync(() => {
      this.awaitedMessage = undefined;
    });
    // The answer may win even before sending has finished. `Effect.never` follows the sending so
    // that its success doesn't end the race, while its failure does at once. The timeout spans
    // both parts.
    const sendAndWait = (answer: Deferred.Deferred<Answer>) => {
      const send = this.network.link.send(message, destination, useDeviceKey, key);
      return Effect.raceFirst(Deferred.await(answer), Effect.andThen(send, Effect.never)).pipe(
        Effect.timeoutOrElse({
          duration: timeout,
          orElse: () => Effect.fail(new MeshMissingResponseError()),
        }),
      );
    };
    // The permit encloses everything, including the release, so the next request finds
    // `awaitedMessage` empty. Waiting for the permit isn't part of the timeout: with 5000 ms each,
    // the second of two requests made together may end as late as about 10000 ms after the call.
    return Effect.acquireUseRelease(listen, sendAndWait, () => stopListening).pipe(
      this.messageSendLock.withPermits(1),
    );
  }

  /** Under the network's application key, to one of the node's elements. */
  meshSendAppMessage<Answer extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Answer>,
    elementAddress: number,
    timeout = ANSWER_TIMEOUT,
  ) {
    // Read when the method is called, not when the effect is run.
    const key = this.network.applicationKey.raw;
    return this.meshSendAccessMessage(message, elementAddress, isAnswer, false, key, timeout);
  }

  /** Under the node's own key, to the node itself. */
  meshSendConfigMessage<Answer extends AccessMessage>(message: AccessMessage, isAnswer: Accepts<Answer>) {
    // Suspended so that device key and address are read at the moment of running. An effect made
    // before the node has joined therefore works once it has its key.
    return Effect.suspend(
      (): Effect.Effect<Answer, ExchangeFailure | MeshUnprovisionedNodeError, MeshService> => {
        // Fails before the permit is asked for, so nothing is sent and no other request is held
        // up.
        if (!this.deviceKey) return Effect.fail(new MeshUnprovisionedNodeError());
        const key = fromHex(this.deviceKey);
        return this.meshSendAccessMessage(message, this.meshAddress.asNumber, isAnswer, true, key);
      },
    );
  }

  /**
   * Starts at once, unlike the effect it wraps, with the application key and the default timeout.
   */
  meshSendAccessMessageAsync<Answer extends AccessMessage>(
    message: AccessMessage,
    destination: number,
    isAnswer: Accepts<Answer>,
  ): Promise<Answer> {
    return runPromiseSafe(this.meshSendAccessMessage(message, destination, isAnswer));
  }

  meshSendConfigMessageAsync<Answer extends AccessMessage>(
    message: AccessMessage,
    isAnswer: Accepts<Answer>,
  ): Promise<Answer> {
    return runPromiseSafe(this.meshSendConfigMessage(message, isAnswer));
  }

  meshSendUnacknowledgedAccessMessage(
    message: AccessMessage,
    destination: number,
    useDeviceKey = false,
    key?: Bytes,
  ) {
    return this.network.link.sendUnacknowledged(message, destination, useDeviceKey, key);
  }

  /** Hands the message to the mesh library itself, so that it waits for no other. */
  async meshSendAccessMessageUnacknowledgedAsync(
    { opcode, payload }: AccessMessage,
    destination = this.meshAddress.asNumber,
  ): Promise<void> {
    this.logger.debug('send unack access message...', toHex(opcode.raw));
    // Turns the key's bytes into a plain array of numbers for the library call.
    const key = Array.from(this.network.applicationKey.raw);
    await this.ctx.meshLib.asyncSendAccessMessageUnacknowledged(
      destination,
      opcode.value,
      payload,
      false,
      key,
    );
  }

  /** Takes every message that one of the node's elements sends. */
  handleMeshMessage(source: number, message: AccessMessage): void {
    // There is no return after an answer has been settled: it goes on to its model like any other
    // message, so the model's controller learns of the state even when somebody else had asked.
    if (this.awaitedMessage?.discriminator(message)) {
      this.logger.debug('resolve awaited message', source);
      this.awaitedMessage.resolve(message);
    }
    // Comes after the settling, so a source without a known element ends the handling but not
    // before a waiting request got its answer.
    const element = this.getElement(source);
    if (!element) {
      this.logger.error('element not found', source);
      return;
    }
    // The opcode decides which model is meant. An opcode missing from the map and a model missing
    // from the element both leave `model` undefined and end in the same log entry.
    const modelNumber = OpcodeToModelMap.get(message.opcode.value);
    const model = modelNumber === undefined ? undefined : element.getModel(ModelId.fromNumber(modelNumber));
    if (model) model.uiController.handleMeshMessage(message);
    else
      this.logger.error('Unhandled mesh message', {
        meshMessage: { opcode: message.opcode.debugDescription },
      });
  }
}
