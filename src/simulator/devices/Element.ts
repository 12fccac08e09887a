/*
 * Finds the model that an incoming access message is meant for, and sends out what the element's
 * models publish. The opcode leads to a route, the route to a model, and the model's behaviour to
 * the handler; an opcode without a route is looked up among the company answers instead. The
 * models are created once, and the settings they hold are the ones that the configuration changes,
 * so a new binding or publication counts from the next message on.
 */
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { encodePdu } from '@/bluetooth-mesh/messages/pdu';
import { ALL_NODES } from '@/bluetooth-mesh/stack/addresses';
import type { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from './Appliance';
import type { Behaviour, Property, Request } from './Behaviour';
import { Model } from './Model';
import { routeOf } from './routes';
import { subscriptionOwner } from './sharedSubscriptions';

type Handler = (message: AccessMessage, request: Request) => AccessMessage | undefined;

/** An addressable part of a device, and the models that its behaviours give it. */
export class Element {
  private readonly byId = new Map<number, Model>();

  constructor(
    private readonly device: Appliance,
    readonly index: number,
    readonly behaviours: readonly Behaviour[],
  ) {
    for (const behaviour of behaviours) {
      for (const id of behaviour.models ?? []) {
        // The first behaviour that names a model owns it. A later one with the same id is passed
        // over, so the order of the behaviours matters.
        if (!this.byId.has(id.asNumber)) this.byId.set(id.asNumber, this.createModel(id, behaviour));
      }
    }
  }

  get address(): number {
    // Elements follow each other from the device's address: if that is 256, the element with index
    // 2 has 258.
    return (this.device.host.address ?? 0) + this.index;
  }

  get models(): readonly Model[] {
    return [...this.byId.values()];
  }

  model(id: ModelId): Model | undefined {
    return this.byId.get(id.asNumber);
  }

  property(id: KvoPropertyId): Property | undefined {
    return this.behaviours.find(({ properties }) => properties?.[id])?.properties?.[id];
  }

  /** Hands a message to the model that it is meant for, if that model may hear it, and answers its answer. */
  receive(message: AccessMessage, request: Request): AccessMessage | undefined {
    const { value } = message.opcode;
    const route = routeOf(value);
    if (!route) return this.receiveOfCompany(message, request);
    const model = this.byId.get(route.model);
    if (!model || !this.hears(model, request)) return undefined;
    const { answers = {} } = model.behaviour;
    const name = route.names.find((each) => answers[each]);
    // A refused request ends here unless its route can be refused. In that case the handler still
    // runs, and has to look at the refusal itself.
    if (!name || (request.refusal !== undefined && !route.canBeRefused)) return undefined;
    const act = () => (answers[name] as Handler)(message, request);
    // With a transaction id, a repetition within six seconds gets the remembered answer and the
    // handler doesn't run again.
    const answer =
      'transactionId' in message
        ? model.once(request, Number(message.transactionId), this.device.clock.now, act)
        : act();
    // The handler has acted by now; a message that wants no answer only loses the answer.
    return route.isAnswered ? answer : undefined;
  }

  /** Sends a message to wherever the model has been told to publish. Answers whether it has been told. */
  publish(id: ModelId, message: () => AccessMessage): boolean {
    const { publish, bind } = this.model(id)?.settings ?? {};
    // A publication whose key is no longer bound stays silent. The message is built after this
    // check, so a callback that takes a transaction number uses none up when nothing is sent.
    if (!publish || !bind?.includes(publish.applicationKeyIndex)) return false;
    const { opcode, payload } = message();
    this.device.host.send({
      source: this.address,
      destination: publish.address,
      pdu: Uint8Array.from(encodePdu(opcode.value, payload)),
      key: publish.applicationKeyIndex,
    });
    return true;
  }

  private receiveOfCompany({ opcode, payload }: AccessMessage, request: Request): AccessMessage | undefined {
    const model = this.models.find(({ behaviour }) => behaviour.companyAnswers?.[opcode.value]);
    if (!model || !this.hears(model, request)) return undefined;
    return model.behaviour.companyAnswers?.[opcode.value]?.(payload, request);
  }

  private hears(model: Model, { destination, key }: Request): boolean {
    if (!model.takes(key)) return false;
    if (destination === this.address) return true;
    // One element acts for the whole device, or a message to all nodes would be handled once per
    // element.
    if (destination === ALL_NODES) return this.index === 0;
    return model.subscriptions.includes(destination) || !!model.behaviour.groups?.includes(destination);
  }

  private createModel(id: ModelId, behaviour: Behaviour): Model {
    const settings = (model: number) => this.device.modelSettings(this.index, model);
    const { subscribe } = settings(subscriptionOwner(id.asNumber));
    return new Model(id, behaviour, settings(id.asNumber), subscribe);
  }
}
