import { Effect, Exit } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { Question } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Period } from '@/bluetooth-mesh/values/Period';
import { Retransmit } from '@/bluetooth-mesh/values/Retransmit';
import { MessageStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { Logger } from '@/core/logger/Logger';
import { runPromiseExit, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshBindingError, MeshRefusedError } from '@/core/services/meshErrors';
import { clamp } from '@/core/stdlib/number';
import { createModelUIController } from '../controllers/createModelUIController';
import type { ModelUIController } from '../controllers/ModelUIController';
import { encodeAddress } from '../formats/addressText';
import type { MeshModelJson } from '../formats/configModel';
import { type KeyIndex, KeyIndexJson, ModelIdJsonSchema } from '../formats/configValues';
import { EffectUtils } from '../messages/EffectUtils';
import type { MeshDbElement } from './MeshDbElement';
import type { MeshDbNode } from './MeshDbNode';
import type { NodeContext } from './NodeContext';

export interface ModelContext {
  element: MeshDbElement;
  meshLib: NodeContext['meshLib'];
}

export interface PublicationOptions {
  publishRetransmitCount: number;
  publishRetransmitIntervalSteps: number;
  publishTtl?: number;
}

/** Makes a node use its own default. */
const DEFAULT_TTL = 255;
const NOWHERE = 0;

const defaultPublication: PublicationOptions = {
  publishRetransmitCount: 1,
  publishRetransmitIntervalSteps: 0,
  publishTtl: DEFAULT_TTL,
};

/** Each message leaves once. */
export const ONCE: PublicationOptions = { publishRetransmitCount: 0, publishRetransmitIntervalSteps: 0 };

const moduleLogger = new Logger('model:meshDbModel', { level: 'trace' });

/** A model of an element, with what the node has confirmed of its bindings, publication and subscriptions. */
export class MeshDbModel {
  readonly modelId: ModelId;
  readonly bind: Set<KeyIndex>;
  /** Four upper-case hexadecimal digits each. */
  readonly subscribe: Set<string>;
  publish: MeshModelJson['publish'];
  protected readonly logger: Logger;
  private controller: ModelUIController | undefined;

  constructor(
    readonly ctx: ModelContext,
    record: MeshModelJson,
  ) {
    this.modelId = ModelId.fromString(record.modelId);
    this.bind = observable.set(record.bind);
    this.subscribe = observable.set(record.subscribe);
    this.publish = record.publish;
    makeObservable<MeshDbModel, 'noteSubscription'>(this, {
      publish: observableRef,
      isBound: computed,
      forget: action,
      setBoundAppKey: action,
      handlePublishStatus: action,
      noteSubscription: action,
    });
    this.logger = moduleLogger.child({
      context: { modelId: record.modelId },
      prefix: `Elm[${ctx.element.elementMeshAddress}][${this.modelId.description()}]: `,
    });
  }

  get element(): MeshDbElement {
    return this.ctx.element;
  }

  get node(): MeshDbNode {
    return this.element.node;
  }

  get isBound(): boolean {
    return this.bind.size > 0;
  }

  get uiController(): ModelUIController {
    this.controller ??= createModelUIController(this);
    return this.controller;
  }

  get asJson(): MeshModelJson {
    return {
      modelId: ModelIdJsonSchema.make(this.modelId.asString),
      bind: [...this.bind],
      subscribe: [...this.subscribe],
      ...(this.publish && { publish: this.publish }),
    };
  }

  /** The node has lost all that it was told. */
  forget(): void {
    this.bind.clear();
    this.subscribe.clear();
    this.publish = undefined;
  }

  /** Binds the model to the network's application key. */
  meshBindModel() {
    return Effect.suspend(() => {
      const { address, node } = this;
      this.logger.trace('binding model', { alreadyBound: this.isBound, device: node.meshAddress.asString });
      return node.mesh.sendConfigMessage(
        Messages.ModelAppBind(address, this.modelId, node.network.applicationKey),
        { accepts: this.isOwn },
      );
    }).pipe(
      Effect.filterOrFail(
        ({ status }) => status === MessageStatusCode.Success,
        ({ status }) => new MeshBindingError({ status }),
      ),
      Effect.tap(({ applicationKeyIndex }) => Effect.promise(() => this.setBoundAppKey(applicationKeyIndex))),
    );
  }

  /** Never rejects: false for any failure. */
  async meshBindModelAsync(): Promise<boolean> {
    return Exit.isSuccess(await runPromiseExit(this.meshBindModel()));
  }

  bindIfUnbound() {
    return Effect.suspend(() => {
      if (!this.isBound) return Effect.asVoid(this.meshBindModel());
      this.logger.trace('already bound');
      return Effect.void;
    });
  }

  async setBoundAppKey(keyIndex: number, save = true): Promise<void> {
    this.logger.trace('set bound app key', keyIndex);
    const index = KeyIndexJson.make(keyIndex);
    if (this.bind.has(index)) return;
    this.bind.add(index);
    if (save) await this.node.save();
  }

  /** Lets the model send its state changes to an address. */
  async meshPublishModelAsync(publishAddress: number, options: PublicationOptions = defaultPublication) {
    this.logger.trace('publish model', encodeAddress(publishAddress), options);
    const retransmit = Retransmit.fromCount(
      clamp(options.publishRetransmitCount, 0, 7),
      clamp(options.publishRetransmitIntervalSteps, 0, 31),
    );
    const ttl = clamp(options.publishTtl ?? DEFAULT_TTL, 0, 255);
    const request = Messages.ModelPublicationSet(
      this.address,
      publishAddress,
      0,
      false,
      ttl,
      Period.fromSteps(0, 0),
      retransmit,
      this.modelId,
    );
    const exchange = this.node.mesh.sendConfigMessage(request, {
      accepts: (answer) =>
        this.isOwn(answer) &&
        (answer.status !== MessageStatusCode.Success || answer.publishAddress === publishAddress),
    });
    const answer = await runPromiseSafe(confirmed(EffectUtils.retryMessage(exchange)));
    await this.handlePublishStatus(
      publishAddress === NOWHERE
        ? undefined
        : {
            address: encodeAddress(publishAddress),
            index: KeyIndexJson.make(answer.applicationKeyIndex),
            ttl: answer.ttl,
            period: { numberOfSteps: 0, resolution: 100 },
            retransmit: {
              count: answer.retransmit.count,
              interval: (1 + answer.retransmit.intervalSteps) * 50,
            },
            credentials: 0,
          },
    );
    return answer;
  }

  async meshUnpublishModelAsync() {
    this.logger.trace('unpublish model', this.modelId.asNumber, this.address);
    return this.meshPublishModelAsync(NOWHERE);
  }

  /** Lets the model act on messages to a group. */
  async meshSubscribeModelAsync(group: number) {
    this.logger.trace('subscribe model', encodeAddress(group));
    const answer = await this.changeSubscription(
      Messages.ModelSubscriptionAdd(this.address, group, this.modelId),
      group,
    );
    await this.handleSubscriptionAdded(encodeAddress(group));
    return answer;
  }

  async meshUnsubscribeModelAsync(group: number) {
    this.logger.trace('unsubscribe model', encodeAddress(group));
    const answer = await this.changeSubscription(
      Messages.ModelSubscriptionDelete(this.address, group, this.modelId),
      group,
    );
    await this.handleSubscriptionRemoved(encodeAddress(group));
    return answer;
  }

  async handlePublishStatus(publish: MeshModelJson['publish']): Promise<void> {
    this.publish = publish;
    await this.node.save();
  }

  async handleSubscriptionAdded(address: string): Promise<void> {
    this.noteSubscription(address, true);
    await this.node.save();
  }

  async handleSubscriptionRemoved(address: string): Promise<void> {
    this.noteSubscription(address, false);
    await this.node.save();
  }

  private get address(): number {
    return this.element.elementMeshAddress.asNumber;
  }

  /** An answer names the model that it is about. One for another model may still be under way. */
  private isOwn = (answer: { elementAddress: number; modelId: ModelId }): boolean =>
    answer.elementAddress === this.address && answer.modelId.asNumber === this.modelId.asNumber;

  private noteSubscription(address: string, isSubscribed: boolean): void {
    if (isSubscribed) this.subscribe.add(address);
    else this.subscribe.delete(address);
  }

  private changeSubscription(request: Question<Message<'ModelSubscriptionStatus'>>, group: number) {
    const accepts = (answer: Message<'ModelSubscriptionStatus'>) =>
      this.isOwn(answer) && answer.address === group;
    return runPromiseSafe(confirmed(this.node.mesh.sendConfigMessage(request, { accepts })));
  }
}

/** Turns a refusal into a failure. */
const confirmed = <Answer extends { status: number }, Failure, Services>(
  exchange: Effect.Effect<Answer, Failure, Services>,
) =>
  Effect.filterOrFail(
    exchange,
    ({ status }) => status === MessageStatusCode.Success,
    ({ status }) => new MeshRefusedError({ status }),
  );
