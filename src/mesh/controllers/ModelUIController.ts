import { Deferred, Effect } from 'effect';
import { computed, makeObservable, observable, runInAction } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { Bytes } from '@/bluetooth-mesh/values/bytes';
import { Logger } from '@/core/logger/Logger';
import type { Accepts } from '../messages/accepting';
import type { MeshDbElement } from '../nodes/MeshDbElement';
import type { MeshDbModel } from '../nodes/MeshDbModel';

interface AnswerType<Answer> {
  readonly opcode: { readonly value: number };
  from(payload: Bytes): Answer | undefined;
}

const moduleLogger = new Logger('mesh:modelUIController');

/** What the developer tools see and change of one server model on a device. */
export class ModelUIController {
  readonly model: MeshDbModel;
  protected readonly logger: Logger;
  private _bound: boolean;
  private awaitedMessage: { discriminator(message: AccessMessage): boolean; resolve(): void } | undefined;

  constructor({ model }: { model: MeshDbModel }) {
    this.model = model;
    this._bound = model.isBound;
    this.logger = moduleLogger.child({
      context: { type: this.description, element: this.element.elementMeshAddress.asString },
    });
    makeObservable<ModelUIController, '_bound'>(this, { _bound: observable, bound: computed });
  }

  get element(): MeshDbElement {
    return this.model.element;
  }

  get subscriptionsInfo(): string[] {
    return [...this.model.subscribe];
  }

  get publishInfo(): MeshDbModel['publish'] {
    return this.model.publish;
  }

  get bound(): boolean {
    return this._bound;
  }

  get description(): string {
    return this.model.modelId.description();
  }

  /** Takes every message of the model, whoever asked for it. */
  handleMeshMessage(message: AccessMessage): void {
    const awaited = this.awaitedMessage;
    if (awaited?.discriminator(message)) {
      this.awaitedMessage = undefined;
      awaited.resolve();
    }
    this.processMeshMessage(message);
  }

  /** Subclasses take what they know and hand on the rest. */
  protected processMeshMessage({ opcode }: AccessMessage): void {
    this.logger.error('Received unhandled message', { message: { opcode: opcode.debugDescription } });
  }

  /** Succeeds when the library has taken the message. */
  sendAccessMessageUnacknowledged(message: AccessMessage) {
    const envelope = this.envelope(message);
    return Effect.tryPromise({
      try: () => this.meshLib.asyncSendAccessMessageUnacknowledged(...envelope),
      catch: (error) => error,
    });
  }

  /** Succeeds when an answer has come, which by then shows in the controller's state. */
  sendAccessMessageWithResponse(message: AccessMessage, discriminator: (message: AccessMessage) => boolean) {
    return Effect.suspend(() => {
      const answer = Deferred.makeUnsafe<void>();
      const awaited = { discriminator, resolve: () => Deferred.doneUnsafe(answer, Effect.void) };
      // An answer may be quicker than the news that the message has left.
      this.awaitedMessage = awaited;
      return Effect.andThen(this.sendAccessMessageUnacknowledged(message), Deferred.await(answer)).pipe(
        Effect.ensuring(
          Effect.sync(() => {
            if (this.awaitedMessage === awaited) this.awaitedMessage = undefined;
          }),
        ),
      );
    });
  }

  /** Succeeds with the answer that the library itself waits for. */
  sendAccessMessage<Answer>(message: AccessMessage, answerType: AnswerType<Answer>) {
    const envelope = this.envelope(message);
    return Effect.tryPromise({
      try: async () => {
        const { data } = await this.meshLib.asyncSendAccessMessage(...envelope);
        const answer = data.opcode === answerType.opcode.value ? answerType.from(data.payload) : undefined;
        if (!answer) throw new Error('Unexpected response');
        return answer;
      },
      catch: (error) => error,
    });
  }

  /** One of the node's own exchanges, which wait for each other. */
  meshSendAppMessage<Answer extends AccessMessage>(message: AccessMessage, isAnswer: Accepts<Answer>) {
    const { node, elementMeshAddress } = this.element;
    return node.meshSendAppMessage(message, isAnswer, elementMeshAddress.asNumber);
  }

  bind = async (): Promise<void> => {
    const isBound = await this.model.meshBindModelAsync();
    if (!isBound) {
      this.logger.debug('Failed to bind model');
      return;
    }
    runInAction(() => {
      this._bound = true;
    });
  };

  private get meshLib() {
    return this.model.ctx.meshLib;
  }

  private envelope({ opcode, payload }: AccessMessage) {
    const { node, elementMeshAddress } = this.element;
    const key = Array.from(node.network.applicationKey.raw);
    return [elementMeshAddress.asNumber, opcode.value, payload, false, key] as const;
  }
}
