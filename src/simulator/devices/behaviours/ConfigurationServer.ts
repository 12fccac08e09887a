/*
 * Answers the messages that configure a device. Changes to keys, bindings, publications and
 * subscriptions go to the setup, whose status code is wrapped in the matching status message,
 * while settings of the node as a whole are kept in one record and reported back from it. Where a
 * handler looks at the refusal that came with the request, `??` puts it in place of the setup
 * call, so nothing is changed and the refusal is what the client hears.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Retransmit } from '@/bluetooth-mesh/values/Retransmit';
import { MessageStatusCode as Status } from '@/bluetooth-mesh/values/statusCodes';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';
import type { Publication } from '../Model';
import { ModelSetup, type Target } from '../ModelSetup';

/**
 * Reported for a model that doesn't publish, or that isn't found; address 0 says that there is no
 * publication.
 */
const NO_PUBLICATION: Publication = {
  address: 0,
  applicationKeyIndex: 0,
  credentialFlag: false,
  ttl: 0,
  period: { steps: 0, resolution: 0 },
  retransmit: { count: 0, intervalSteps: 0 },
};

/** Lets whoever set up the network set up the device: keys, bindings, publications, subscriptions. */
export class ConfigurationServer implements Behaviour {
  readonly models = [ModelId.mesh.CONFIGURATION_SERVER];
  private readonly setup: ModelSetup;
  private readonly node;

  constructor(private readonly device: Appliance) {
    this.setup = new ModelSetup(device);
    // These are the values to begin with. Handlers change them through `set`.
    this.node = device.remember('node', {
      beacon: 1,
      ttl: 7,
      friend: 0,
      proxy: 1,
      relay: 1,
      transmit: Retransmit.fromCount(2, 1),
      retransmit: Retransmit.fromCount(2, 1),
    });
  }

  readonly answers: Answers = {
    CompositionDataGet: () => Messages.CompositionDataStatus(this.device.composition),

    NetKeyGet: () => Messages.NetKeyList([0]),
    // Index 0 is the one network key here, so adding it succeeds and any other index finds no
    // room.
    NetKeyAdd: ({ networkKeyIndex }, { refusal }) =>
      Messages.NetKeyStatus(
        refusal ?? (networkKeyIndex === 0 ? Status.Success : Status.InsufficientResources),
        networkKeyIndex,
      ),
    // The device has no other network key to fall back on, so this is turned down whatever the
    // index.
    NetKeyDelete: ({ networkKeyIndex }) => Messages.NetKeyStatus(Status.CannotRemove, networkKeyIndex),

    AppKeyGet: ({ networkKeyIndex }) => {
      const indexes = this.device.host.applicationKeys.map(({ index }) => index);
      return Messages.AppKeyList(Status.Success, networkKeyIndex, indexes);
    },
    AppKeyAdd: ({ networkKeyIndex, applicationKeyIndex: index, key }, { refusal }) =>
      Messages.AppKeyStatus(
        refusal ?? this.setup.addKey(networkKeyIndex, index, key),
        networkKeyIndex,
        index,
      ),
    AppKeyDelete: ({ networkKeyIndex, applicationKeyIndex: index }, { refusal }) =>
      Messages.AppKeyStatus(refusal ?? this.setup.removeKey(index), networkKeyIndex, index),

    ModelAppBind: (message, { refusal }) => {
      const { elementAddress, applicationKeyIndex: index, modelId } = message;
      // The message itself serves as the target, since it carries the element address and the
      // model id.
      const status = refusal ?? this.setup.bind(message, index);
      return Messages.ModelAppStatus(status, elementAddress, index, modelId);
    },
    ModelAppUnbind: (message, { refusal }) => {
      const { elementAddress, applicationKeyIndex: index, modelId } = message;
      const status = refusal ?? this.setup.unbind(message, index);
      return Messages.ModelAppStatus(status, elementAddress, index, modelId);
    },
    // `list` gives status, element address, model id and indexes in the order in which the message
    // takes them. For an unknown model the list is empty and the status names the reason.
    SIGModelAppGet: (message) =>
      Messages.SIGModelAppList(...this.setup.list(message, ({ settings }) => settings.bind)),
    VendorModelAppGet: (message) =>
      Messages.VendorModelAppList(...this.setup.list(message, ({ settings }) => settings.bind)),

    ModelPublicationGet: (message) => this.answerPublication(message, Status.Success),
    ModelPublicationSet: (message, { refusal }) => {
      const {
        publishAddress: address,
        applicationKeyIndex,
        credentialFlag,
        ttl,
        period,
        retransmit,
      } = message;
      const publication = { address, applicationKeyIndex, credentialFlag, ttl, period, retransmit };
      // The setup runs before the answer reads the model, so the answer shows the publication as
      // it is now: the new one after a success, the old one after a refusal.
      return this.answerPublication(message, refusal ?? this.setup.publish(message, publication));
    },

    ModelSubscriptionAdd: (message, { refusal }) =>
      this.answerSubscription(message, refusal ?? this.setup.subscribe(message, message.address)),
    ModelSubscriptionDelete: (message, { refusal }) =>
      this.answerSubscription(message, refusal ?? this.setup.unsubscribe(message, message.address)),
    // The request names no group, so the answer carries address 0 in its place.
    ModelSubscriptionDeleteAll: (message, { refusal }) =>
      this.answerSubscription({ ...message, address: 0 }, refusal ?? this.setup.unsubscribeAll(message)),
    // Success is zero, so `||` goes on to subscribe once the list has been emptied. An error, such
    // as an unknown model, ends it there and becomes the answer.
    ModelSubscriptionOverwrite: (message, { refusal }) =>
      this.answerSubscription(
        message,
        refusal ?? (this.setup.unsubscribeAll(message) || this.setup.subscribe(message, message.address)),
      ),
    SIGModelSubscriptionGet: (message) =>
      Messages.SIGModelSubscriptionList(...this.setup.list(message, ({ subscriptions }) => subscriptions)),
    VendorModelSubscriptionGet: (message) =>
      Messages.VendorModelSubscriptionList(...this.setup.list(message, ({ subscriptions }) => subscriptions)),

    BeaconGet: () => Messages.BeaconStatus(this.node.beacon),
    BeaconSet: ({ state }) => Messages.BeaconStatus(this.set('beacon', Number(state))),
    DefaultTTLGet: () => Messages.DefaultTTLStatus(this.node.ttl),
    DefaultTTLSet: ({ ttl }) => Messages.DefaultTTLStatus(this.set('ttl', ttl)),
    FriendGet: () => Messages.FriendStatus(this.node.friend),
    FriendSet: ({ state }) => Messages.FriendStatus(this.set('friend', Number(state))),
    GATTProxyGet: () => Messages.GATTProxyStatus(this.node.proxy),
    GATTProxySet: ({ state }) => {
      this.device.host.proxyChanged?.(state);
      return Messages.GATTProxyStatus(this.set('proxy', Number(state)));
    },
    NetworkTransmitGet: () => Messages.NetworkTransmitStatus(this.node.transmit),
    // Copied, so that the record holds an object of its own and not a part of the message.
    NetworkTransmitSet: ({ transmit }) =>
      Messages.NetworkTransmitStatus(this.set('transmit', { ...transmit })),
    RelayGet: () => Messages.RelayStatus(this.node.relay, this.node.retransmit),
    // Both values are stored while the answer is being put together.
    RelaySet: ({ state, retransmit }) =>
      Messages.RelayStatus(this.set('relay', state), this.set('retransmit', { ...retransmit })),
    NodeIdentityGet: ({ networkKeyIndex }) => Messages.NodeIdentityStatus(Status.Success, networkKeyIndex, 1),

    NodeReset: () => {
      this.device.host.leaveNetwork?.();
      return Messages.NodeResetStatus();
    },
  };

  /** Whether phones may reach the network through the device. */
  get isProxy(): boolean {
    return this.node.proxy === 1;
  }

  /**
   * Stores a setting and answers it, so that a handler can change and report it in one expression.
   * The type ties each name to the kind of value it holds.
   */
  private set<Name extends keyof typeof this.node>(
    name: Name,
    value: (typeof this.node)[Name],
  ): (typeof this.node)[Name] {
    this.node[name] = value;
    return value;
  }

  private answerPublication({ elementAddress, modelId }: Target, status: Status) {
    // An unknown element or model isn't an error here: the empty publication is reported, together
    // with the status that was passed in.
    const model = this.device.elementAt(elementAddress)?.model(modelId);
    const { address, applicationKeyIndex, credentialFlag, ttl, period, retransmit } =
      model?.settings.publish ?? NO_PUBLICATION;
    return Messages.ModelPublicationStatus(
      status,
      elementAddress,
      address,
      applicationKeyIndex,
      credentialFlag,
      ttl,
      period,
      retransmit,
      modelId,
    );
  }

  private answerSubscription(
    { elementAddress, modelId, address }: Target & { address: number },
    status: Status,
  ) {
    // The setup has already run when this is called, so the host finds the lists as changed. It is
    // called after a refused or failed request too, when nothing may have changed.
    this.device.host.subscriptionsChanged?.();
    return Messages.ModelSubscriptionStatus(status, elementAddress, address, modelId);
  }
}
