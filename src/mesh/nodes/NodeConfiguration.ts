/*
 * Reads and changes the settings of a node through configuration messages under its device key.
 * Methods starting with `mesh` return effects, so nothing is sent until one is run, though the log
 * line is written as soon as the method is called. Where a setting is kept, a `handle…` method
 * copies the status from the answer into the node's fields. This happens on success alone, so a
 * failed exchange leaves the former values. `addAppKey` goes further: it runs its effect, notes
 * the key and saves.
 */
import { Effect } from 'effect';
import { action, makeObservable } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import type { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { Retransmit } from '@/bluetooth-mesh/values/Retransmit';
import { MessageStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshRefusedError } from '@/core/services/meshErrors';
import { encodeAddress } from '../formats/addressText';
import { KeyIndexJson, ModelIdJsonSchema } from '../formats/configValues';
import type { KvoNodeJson } from '../formats/nodeRecord';
import { accepting } from '../messages/accepting';
import type { NodeContext } from './NodeContext';
import { NodeExchanges } from './NodeExchanges';

/**
 * The network key that an added application key belongs to. In Bluetooth mesh, index 0 is the
 * primary network key.
 */
const NETWORK_KEY_INDEX = 0;

/** The settings of the node as a whole. Each is taken over as the node reports it; none is saved by itself. */
export abstract class NodeConfiguration extends NodeExchanges {
  /**
   * The base class has already made its own members observable; this call adds those declared
   * here. They have to be actions because they run from effects or after an `await`, outside any
   * action that might have been open. `noteAppKey` is private and must therefore be named as a
   * type argument.
   */
  constructor(ctx: NodeContext, record: KvoNodeJson) {
    super(ctx, record);
    makeObservable<NodeConfiguration, 'noteAppKey'>(this, {
      handleCompositionDataStatus: action,
      handleNetworkTransmitStatus: action,
      handleRelayStatus: action,
      handleBindAll: action,
      noteAppKey: action,
    });
  }

  /**
   * The answer goes to the caller and isn't noted in the node.
   */
  meshSetProxy(isOn: boolean) {
    this.logger.debug(`set proxy: ${isOn}`);
    return this.meshSendConfigMessage(Messages.GATTProxySet(isOn), Messages.isGATTProxyStatus);
  }

  /** The elements and models that the node has take the place of those known so far. */
  meshGetCompositionData() {
    this.logger.debug('get composition data');
    return this.meshSendConfigMessage(Messages.CompositionDataGet(), Messages.isCompositionDataStatus).pipe(
      Effect.tap((status) => Effect.sync(() => this.handleCompositionDataStatus(status))),
    );
  }

  /** Fails when the node refuses the key. */
  meshAddAppKey(key: ApplicationKey) {
    this.logger.debug('add app key...');
    // The key index is compared as well, so that a status about another application key doesn't
    // end the wait. A fitting answer can still be a refusal: a status other than `Success` turns
    // into a `MeshRefusedError` that carries it. Nothing is noted in `appKeys` here; that is left
    // to `addAppKey`.
    return this.meshSendConfigMessage(
      Messages.AppKeyAdd(key, NETWORK_KEY_INDEX),
      accepting(Messages.isAppKeyStatus, ({ applicationKeyIndex }) => applicationKeyIndex === key.index),
    ).pipe(
      Effect.filterOrFail(
        ({ status }) => status === MessageStatusCode.Success,
        ({ status }) => new MeshRefusedError({ status }),
      ),
    );
  }

  /**
   * Confirm, note, save, in this order: the key enters `appKeys` after the node has accepted it,
   * and saving comes last so that the stored record includes it. If saving fails, the caller gets
   * the error while the key remains noted in memory.
   */
  async addAppKey(key: ApplicationKey): Promise<void> {
    const status = await runPromiseSafe(this.meshAddAppKey(key));
    this.logger.verbose('did add app key status', status);
    this.noteAppKey(key.index);
    await this.save();
  }

  /** How often the node sends each of its own messages, and how many steps of 10 ms lie between. */
  meshNetworkTransmitSet(count: number, intervalSteps: number) {
    this.logger.debug('device set network transmit...', count, intervalSteps);
    const request = Messages.NetworkTransmitSet(Retransmit.fromCount(count, intervalSteps));
    return this.exchangeNetworkTransmit(request);
  }

  meshNetworkTransmitGet() {
    return this.exchangeNetworkTransmit(Messages.NetworkTransmitGet());
  }

  /** The same for messages that the node passes on. */
  meshRelaySet(relay: number, count: number, intervalSteps: number) {
    this.logger.debug('device set relay config...', relay, count, intervalSteps);
    return this.exchangeRelay(Messages.RelaySet(relay, Retransmit.fromCount(count, intervalSteps)));
  }

  meshRelayGet() {
    return this.exchangeRelay(Messages.RelayGet());
  }

  /**
   * Replaces the elements as a whole. An element's index is its position in the report, so for a
   * node at address 16 the third entry gets index 2 and is found under address 18. SIG models come
   * before vendor models. The new elements start without name, bindings and subscriptions, and
   * nothing is carried over from the former ones, so binding belongs after this step.
   */
  handleCompositionDataStatus({ pageData }: Message<'CompositionDataStatus'>): void {
    this.logger.trace('handle composition status', pageData);
    this.cid = encodeAddress(pageData.companyIdentifier);
    this.vid = encodeAddress(pageData.vendorIdentifier);
    this.pid = encodeAddress(pageData.productIdentifier);
    this.elements = this.createElements(
      pageData.elements.map(({ location, sigModels, vendorModels }, index) => ({
        index,
        location: encodeAddress(location),
        name: '',
        models: [...sigModels, ...vendorModels].map(({ asString }) => ({
          modelId: ModelIdJsonSchema.make(asString),
          bind: [],
          subscribe: [],
        })),
      })),
    );
  }

  /**
   * Keeps the interval in steps, not in milliseconds: 3 stands for 30 ms.
   */
  handleNetworkTransmitStatus({ transmit }: Message<'NetworkTransmitStatus'>): void {
    this.logger.trace('handle network transmit status', transmit);
    this.kvo_node.networkTransmitCount = transmit.count;
    this.kvo_node.networkTransmitInterval = transmit.intervalSteps;
  }

  handleRelayStatus({ state, retransmit }: Message<'RelayStatus'>): void {
    this.logger.trace('handle relay status', state, retransmit);
    this.kvo_node.relayState = state;
    this.kvo_node.relayCount = retransmit.count;
    this.kvo_node.relayInterval = retransmit.intervalSteps;
  }

  /** After one message has bound every model of the node. */
  handleBindAll(applicationKeyIndex: number): void {
    this.logger.trace('handle bind all');
    for (const { models } of this.elements) {
      for (const model of models) model.setBoundAppKey(applicationKeyIndex, false);
    }
  }

  /**
   * Left to the concrete node. `addAppKey` waits for the promise, so it should settle once the
   * storing has ended.
   */
  abstract save(): Promise<void>;

  private noteAppKey(index: number): void {
    // Builds a new array, because `appKeys` is observed by reference and a push would go
    // unnoticed.
    this.appKeys = [...this.appKeys, { index: KeyIndexJson.make(index), updated: false }];
  }

  /**
   * Reading and setting share this path since both are answered by the same status. After a set,
   * the node's fields thus hold what it reported, which needn't be what was asked for.
   */
  private exchangeNetworkTransmit(request: AccessMessage) {
    return this.meshSendConfigMessage(request, Messages.isNetworkTransmitStatus).pipe(
      Effect.tap((status) => Effect.sync(() => this.handleNetworkTransmitStatus(status))),
    );
  }

  /**
   * Works like `exchangeNetworkTransmit`, with the relay status.
   */
  private exchangeRelay(request: AccessMessage) {
    return this.meshSendConfigMessage(request, Messages.isRelayStatus).pipe(
      Effect.tap((status) => Effect.sync(() => this.handleRelayStatus(status))),
    );
  }
}
