import { Deferred, Effect, Semaphore } from 'effect';
import { action, makeObservable } from 'mobx';
import { filter, Subject, take } from 'rxjs';
import type { Urgency } from '@/bluetooth-mesh/client/Turns';
import type { AccessMessage, Question } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import type { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { type Bytes, fromHex } from '@/bluetooth-mesh/values/bytes';
import { Retransmit } from '@/bluetooth-mesh/values/Retransmit';
import { MessageStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { isMovingType } from '@/catalogue/deviceTypes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { MeshService } from '@/core/services/MeshService';
import {
  MeshMissingResponseError,
  MeshRefusedError,
  type MeshSendTimeoutError,
  MeshUnprovisionedNodeError,
} from '@/core/services/meshErrors';
import { encodeAddress } from '../formats/addressText';
import { KeyIndexJson, ModelIdJsonSchema } from '../formats/configValues';
import { isCommand } from '../messages/Command';
import type { MeshDbNode } from './MeshDbNode';

type ExchangeFailure = MeshSendTimeoutError | MeshMissingResponseError;

/** A message that holds the time is made when its turn has come. */
export type Request<Message extends AccessMessage = AccessMessage> = Message | (() => Message);

/** How to ask. */
export interface Manner<Answer = unknown> {
  /** Turns down what doesn't fit, such as a late answer to an earlier question. */
  accepts?(answer: Answer): boolean;
  /** Milliseconds for sending the message and for its answer together, however often it takes. */
  timeout?: number;
  /** Who comes first. Commands do, if nothing is said here. */
  urgency?: Urgency;
  /** Waits for a link as long as the phone holds up the search for one. */
  isPatient?: boolean;
  /** Nothing more is said once it is aborted. */
  cancel?: AbortSignal;
}

/** Milliseconds. */
const ANSWER_TIMEOUT = 5000;
/** In which an answer comes as a rule, through several relays, too. */
export const ANSWERING_TIME = 1200;
const PATIENCE = 1500;
const NETWORK_KEY_INDEX = 0;

/**
 * Talks to a node: one request at a time, each with its own answer. Any message can get lost, so one without an answer
 * is sent again: whatever is told here does no harm the second time. Requests are effects: nothing is sent until one is
 * run. The settings of the node as a whole are taken over as it reports them; only a new key is saved at once.
 */
export class NodeMesh {
  private readonly lock = Semaphore.makeUnsafe(1);
  private awaited:
    | {
        isCommand: boolean;
        accepts(message: AccessMessage): boolean;
        resolve(message: AccessMessage): void;
      }
    | undefined;
  /** What the node may say once more, since it was asked more than once. */
  private echo: { answer: AccessMessage; until: number } | undefined;
  /** When it last did. */
  private answeredAt = 0;
  /** Somebody wants something else of the element with this address, or of all. */
  private readonly replacements = new Subject<number | undefined>();

  constructor(private readonly node: MeshDbNode) {
    makeObservable<NodeMesh, 'noteAppKey'>(this, {
      handleCompositionDataStatus: action,
      handleNetworkTransmitStatus: action,
      handleRelayStatus: action,
      handleBindAll: action,
      noteAppKey: action,
    });
  }

  /** Under the network's application key, to one of the node's elements. */
  sendAppMessage<Answer extends AccessMessage>(
    question: Request<Question<Answer>>,
    elementAddress: number,
    manner?: Manner<NoInfer<Answer>>,
  ) {
    return this.exchange(question, elementAddress, false, this.node.network.applicationKey.raw, manner);
  }

  /** Under the node's own key, to the node itself. */
  sendConfigMessage<Answer extends AccessMessage>(
    question: Question<Answer>,
    manner?: Manner<NoInfer<Answer>>,
  ) {
    return Effect.suspend(
      (): Effect.Effect<Answer, ExchangeFailure | MeshUnprovisionedNodeError, MeshService> => {
        const { deviceKey, meshAddress } = this.node;
        if (!deviceKey) return Effect.fail(new MeshUnprovisionedNodeError());
        return this.exchange(question, meshAddress.asNumber, true, fromHex(deviceKey), manner);
      },
    );
  }

  /** The node has yet to answer. */
  get isAwaited(): boolean {
    return this.awaited !== undefined;
  }

  /** The node has yet to confirm a command. */
  get isTelling(): boolean {
    return this.awaited?.isCommand ?? false;
  }

  /**
   * The node is about to be told something else: a command that it has yet to confirm isn't sent again, and what the element
   * would say of its light is outdated.
   */
  replaceCommand(elementAddress?: number): void {
    this.replacements.next(elementAddress);
  }

  /** Settles the request that has waited for this message. Answers whether that was a command. */
  takeAnswer(message: AccessMessage): boolean {
    const { awaited } = this;
    if (!awaited?.accepts(message)) return false;
    this.node.logger.debug('resolve awaited message', message.source?.asNumber);
    awaited.resolve(message);
    return awaited.isCommand;
  }

  setProxy(isOn: boolean) {
    this.node.logger.debug(`set proxy: ${isOn}`);
    return this.sendConfigMessage(Messages.GATTProxySet(isOn));
  }

  /**
   * The elements and models that the node has take the place of those known so far. Each is to be bound again, and
   * still listens and sends to what it was told before.
   */
  getCompositionData() {
    this.node.logger.debug('get composition data');
    return this.sendConfigMessage(Messages.CompositionDataGet()).pipe(
      Effect.tap((status) => Effect.sync(() => this.handleCompositionDataStatus(status))),
    );
  }

  /** Fails when the node refuses the key. */
  sendAppKey(key: ApplicationKey) {
    this.node.logger.debug('add app key...');
    return this.sendConfigMessage(Messages.AppKeyAdd(key, NETWORK_KEY_INDEX), {
      accepts: ({ applicationKeyIndex }) => applicationKeyIndex === key.index,
    }).pipe(
      Effect.filterOrFail(
        ({ status }) => status === MessageStatusCode.Success,
        ({ status }) => new MeshRefusedError({ status }),
      ),
    );
  }

  /** The same, and stores that the node has it. */
  async addAppKey(key: ApplicationKey): Promise<void> {
    const status = await runPromiseSafe(this.sendAppKey(key));
    this.node.logger.verbose('did add app key status', status);
    this.noteAppKey(key.index);
    await this.node.save();
  }

  /** How often the node sends each of its own messages, and how many steps of 10 ms lie between. */
  setNetworkTransmit(count: number, intervalSteps: number) {
    this.node.logger.debug('device set network transmit...', count, intervalSteps);
    const request = Messages.NetworkTransmitSet(Retransmit.fromCount(count, intervalSteps));
    return this.exchangeNetworkTransmit(request);
  }

  getNetworkTransmit() {
    return this.exchangeNetworkTransmit(Messages.NetworkTransmitGet());
  }

  /** Whether the node is a member still, and within reach. */
  isAnswering() {
    return Effect.match(this.getNetworkTransmit(), { onSuccess: () => true, onFailure: () => false });
  }

  /** The same for somebody who waits. Most answer within that time. */
  isAnsweringSoon() {
    return Effect.suspend(() => {
      const start = Date.now();
      const silence = this.node.network.link.contact.silence(PATIENCE);
      // After a new link, others may ask it so much that this question has to wait.
      const hasAnsweredOthers = Effect.map(silence, () => this.answeredAt > start);
      return Effect.raceFirst(this.isAnswering(), hasAnsweredOthers);
    });
  }

  /** The same for messages that the node passes on. */
  setRelay(relay: number, count: number, intervalSteps: number) {
    this.node.logger.debug('device set relay config...', relay, count, intervalSteps);
    return this.exchangeRelay(Messages.RelaySet(relay, Retransmit.fromCount(count, intervalSteps)));
  }

  getRelay() {
    return this.exchangeRelay(Messages.RelayGet());
  }

  handleCompositionDataStatus({ pageData }: Message<'CompositionDataStatus'>): void {
    const { node } = this;
    node.logger.trace('handle composition status', pageData);
    node.cid = encodeAddress(pageData.companyIdentifier);
    node.vid = encodeAddress(pageData.vendorIdentifier);
    node.pid = encodeAddress(pageData.productIdentifier);
    node.setElements(
      pageData.elements.map(({ location, sigModels, vendorModels }, index) => ({
        index,
        location: encodeAddress(location),
        name: '',
        models: [...sigModels, ...vendorModels].map((id) => ({
          modelId: ModelIdJsonSchema.make(id.asString),
          subscribe: [],
          ...node.getElement(node.meshAddress.asNumber + index)?.getModel(id)?.asJson,
          bind: [],
        })),
      })),
    );
  }

  handleNetworkTransmitStatus({ transmit }: Message<'NetworkTransmitStatus'>): void {
    this.node.logger.trace('handle network transmit status', transmit);
    this.node.kvo_node.networkTransmitCount = transmit.count;
    this.node.kvo_node.networkTransmitInterval = transmit.intervalSteps;
  }

  handleRelayStatus({ state, retransmit }: Message<'RelayStatus'>): void {
    this.node.logger.trace('handle relay status', state, retransmit);
    this.node.kvo_node.relayState = state;
    this.node.kvo_node.relayCount = retransmit.count;
    this.node.kvo_node.relayInterval = retransmit.intervalSteps;
  }

  /** After one message has bound every model of the node. */
  handleBindAll(applicationKeyIndex: number): void {
    this.node.logger.trace('handle bind all');
    for (const { models } of this.node.elements) {
      for (const model of models) model.setBoundAppKey(applicationKeyIndex, false);
    }
  }

  private noteAppKey(index: number): void {
    this.node.appKeys = [...this.node.appKeys, { index: KeyIndexJson.make(index), updated: false }];
  }

  private exchangeNetworkTransmit(request: Question<Message<'NetworkTransmitStatus'>>) {
    return this.sendConfigMessage(request).pipe(
      Effect.tap((status) => Effect.sync(() => this.handleNetworkTransmitStatus(status))),
    );
  }

  private exchangeRelay(request: Question<Message<'RelayStatus'>>) {
    return this.sendConfigMessage(request).pipe(
      Effect.tap((status) => Effect.sync(() => this.handleRelayStatus(status))),
    );
  }

  /**
   * Succeeds with the answer. The time runs once the node's earlier exchanges have ended. What would be wrong seconds later
   * isn't said over another link: the device may be lit otherwise by then, back from its update, or on its way to the other
   * end.
   */
  private exchange<Answer extends AccessMessage>(
    request: Request<Question<Answer>>,
    destination: number,
    useDeviceKey: boolean,
    key: Bytes,
    {
      accepts = () => true,
      timeout = ANSWER_TIMEOUT,
      isPatient,
      cancel,
      urgency = isCommand(request) ? 'press' : 'setup',
    }: Manner<Answer> = {},
  ): Effect.Effect<Answer, ExchangeFailure, MeshService> {
    const isForOneLink =
      typeof request !== 'function' &&
      (Messages.isSceneStore(request) ||
        Messages.isBootloaderEnter(request) ||
        (isCommand(request) && this.node.devices.some(({ type }) => isMovingType(type))));
    const { opcode } = typeof request === 'function' ? request() : request;
    const isAnswer = (received: AccessMessage): received is Answer =>
      received.source?.asNumber === destination && opcode.isAnswer(received) && accepts(received);
    let copies = 0;
    let lastCopy = 0;
    // Listening starts before the message leaves, since an answer may be quicker than the news that it has left.
    const listen = Effect.sync(() => {
      this.node.logger.verbose('create message lock');
      const answer = Deferred.makeUnsafe<Answer>();
      this.awaited = {
        isCommand: isCommand(request),
        // It may still answer what it was asked before a tap, or tell others.
        accepts: (received) => copies > 0 && isAnswer(received),
        resolve: (received) => Deferred.doneUnsafe(answer, Effect.succeed(received as Answer)),
      };
      return answer;
    });
    const stopListening = Effect.sync(() => {
      this.awaited = undefined;
    });
    const { link } = this.node.network;
    const missing = Effect.fail(new MeshMissingResponseError());
    const send = (begun: () => void) =>
      Effect.suspend(() => {
        const isWanted = () => !cancel?.aborted;
        const noteCopy = () => {
          copies += 1;
          lastCopy = Date.now();
          begun();
        };
        return link.send(request, destination, useDeviceKey, key, { urgency, isWanted, begun: noteCopy });
      }).pipe(Effect.andThen(Effect.suspend(() => (copies > 0 ? Effect.void : missing))));
    const isAnswering = () => this.node.ctx.meshLib.isReceivingFrom(destination);
    const speech = link.contact.say(send, timeout, { isPatient, isForOneLink, isAnswering });
    const sendAndWait = (answer: Deferred.Deferred<Answer>) =>
      Effect.raceFirst(Deferred.await(answer), speech).pipe(
        Effect.tap((answered) =>
          Effect.sync(() => {
            this.answeredAt = Date.now();
            if (copies > 1) this.echo = { answer: answered, until: lastCopy + ANSWERING_TIME };
          }),
        ),
      );
    const whole = this.untilEchoIsOver(isAnswer).pipe(
      Effect.andThen(Effect.acquireUseRelease(listen, sendAndWait, () => stopListening)),
      this.lock.withPermits(1),
    );
    const isReplacedBy = (element = destination) => isCommand(request) || element === destination;
    const replacement = Effect.callback<never, MeshMissingResponseError>((resume) => {
      const next = this.replacements.pipe(filter(isReplacedBy), take(1)).subscribe(() => resume(missing));
      return Effect.sync(() => next.unsubscribe());
    });
    const canBeReplaced = isCommand(request) || ['look', 'question'].includes(urgency);
    return canBeReplaced ? Effect.raceFirst(replacement, whole) : whole;
  }

  /** The second answer to an earlier request must not pass for the one to this. */
  private untilEchoIsOver(isAnswer: (message: AccessMessage) => boolean) {
    return Effect.suspend(() => {
      const { echo } = this;
      const left = echo && isAnswer(echo.answer) ? echo.until - Date.now() : 0;
      return left > 0 ? Effect.sleep(left) : Effect.void;
    });
  }
}
