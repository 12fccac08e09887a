import { Deferred, Effect } from 'effect';
import { computed, makeObservable, observable, runInAction } from 'mobx';
import type { AccessMessage, Question } from '@/bluetooth-mesh/messages/AccessMessage';
import type { Bytes } from '@/bluetooth-mesh/values/bytes';
import { MessageStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { Logger } from '@/core/logger/Logger';
import { attempt } from '@/core/runtime/attempt';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshService } from '@/core/services/MeshService';
import { MeshMissingResponseError, MeshRefusedError } from '@/core/services/meshErrors';
import type { MeshDbElement } from '../nodes/MeshDbElement';
import type { MeshDbModel } from '../nodes/MeshDbModel';

interface AnswerType<Answer> {
  readonly opcode: { readonly value: number };
  from(payload: Bytes): Answer | undefined;
}

interface OpenRequest {
  isAnswer(message: AccessMessage): boolean;
  resolve(message: AccessMessage): void;
}

/** Milliseconds for a request and its answer together. */
const ANSWER_TIMEOUT = 2000;

const moduleLogger = new Logger('mesh:modelUIController');

/** What the developer tools see and change of one server model on a device. */
export class ModelUIController {
  readonly model: MeshDbModel;
  protected readonly logger: Logger;
  private _bound: boolean;
  private readonly requests = new Set<OpenRequest>();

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
    const request = [...this.requests].find(({ isAnswer }) => isAnswer(message));
    if (request) {
      this.requests.delete(request);
      request.resolve(message);
    }
    runInAction(() => this.processMeshMessage(message));
  }

  /** Subclasses take what they know and hand on the rest. */
  protected processMeshMessage({ opcode }: AccessMessage): void {
    this.logger.error('Received unhandled message', { message: { opcode: opcode.debugDescription } });
  }

  /** Succeeds when the library has taken the message. */
  sendAccessMessageUnacknowledged(message: AccessMessage) {
    const envelope = this.envelope(message);
    return attempt(() => this.meshLib.asyncSendAccessMessageUnacknowledged(...envelope));
  }

  /** Succeeds with the answer, which by then shows in the controller's state. */
  sendAccessMessageWithResponse<Answer extends AccessMessage>(
    question: Question<Answer>,
    accepts: (answer: Answer) => boolean = () => true,
  ) {
    return Effect.suspend(() => {
      const answer = Deferred.makeUnsafe<Answer>();
      const request: OpenRequest = {
        isAnswer: (message) => question.opcode.isAnswer(message) && accepts(message),
        resolve: (received) => Deferred.doneUnsafe(answer, Effect.succeed(received as Answer)),
      };
      // An answer may be quicker than the news that the message has left.
      this.requests.add(request);
      return Effect.andThen(this.sendAccessMessageUnacknowledged(question), Deferred.await(answer)).pipe(
        Effect.ensuring(Effect.sync(() => this.requests.delete(request))),
      );
    });
  }

  /** Succeeds with the answer that the library itself waits for. */
  sendAccessMessage<Answer>(message: AccessMessage, answerType: AnswerType<Answer>) {
    const envelope = this.envelope(message);
    return attempt(async () => {
      const { data } = await this.meshLib.asyncSendAccessMessage(...envelope);
      const answer = data.opcode === answerType.opcode.value ? answerType.from(data.payload) : undefined;
      if (!answer) throw new Error('Unexpected response');
      return answer;
    });
  }

  /** Resolves with the answer. A node that is silent or refuses rejects it. */
  protected request<Answer extends AccessMessage>(
    question: Question<Answer>,
    failure: string,
    accepts?: (answer: Answer) => boolean,
  ): Promise<Answer> {
    return this.run(
      failure,
      this.sendAccessMessageWithResponse(question, accepts).pipe(
        Effect.timeoutOrElse({
          duration: ANSWER_TIMEOUT,
          orElse: () => Effect.fail(new MeshMissingResponseError()),
        }),
        Effect.filterOrFail(
          (answer) => !('status' in answer) || answer.status === MessageStatusCode.Success,
          (answer) => new MeshRefusedError({ status: Number((answer as { status?: unknown }).status) }),
        ),
      ),
    );
  }

  /** Resolves when the message has left the phone. */
  protected tell(message: AccessMessage, failure: string): Promise<void> {
    return this.run(failure, this.sendAccessMessageUnacknowledged(message));
  }

  /** What fails is noted, and left to whoever asked for it. */
  protected run<Value, Failure>(
    failure: string,
    program: Effect.Effect<Value, Failure, MeshService>,
  ): Promise<Value> {
    return runPromiseSafe(
      Effect.tapError(program, (error) => Effect.sync(() => this.logger.error(failure, error))),
    );
  }

  /** One of the node's own exchanges, which wait for each other. */
  meshSendAppMessage<Answer extends AccessMessage>(question: Question<Answer>) {
    const { node, elementMeshAddress } = this.element;
    return node.mesh.sendAppMessage(question, elementMeshAddress.asNumber);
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
