/*
 * Carries out changes to a device's configuration and answers with a status code. Methods that
 * name a target go through `change`, which finds the element and model and then runs the actual
 * step. Keys belong to the host, while bindings, publications and subscriptions belong to the
 * models, so a key has to be added before a model can be bound to it or publish with it.
 */
import { ALL_NODES, isGroup } from '@/bluetooth-mesh/stack/addresses';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { MessageStatusCode as Status } from '@/bluetooth-mesh/values/statusCodes';
import type { Appliance } from './Appliance';
import type { Model, Publication } from './Model';

/** A model as messages name it. */
export interface Target {
  elementAddress: number;
  modelId: ModelId;
}

/** Groups that a model can listen to. */
const SUBSCRIPTION_REGISTERS = 16;

/** Changes keys, bindings, publications and subscriptions, or tells why it doesn't. */
export class ModelSetup {
  constructor(private readonly device: Appliance) {}

  addKey(networkKeyIndex: number, index: number, key: readonly number[]): Status {
    if (networkKeyIndex !== 0) return Status.InvalidNetKeyIndex;
    const { host } = this.device;
    const known = host.applicationKeys.find((each) => each.index === index);
    // Adding the same key again succeeds without a change. A different key under a known index is
    // refused, and the old one stays.
    if (known) return known.key === toHex(key) ? Status.Success : Status.KeyIndexAlreadyStored;
    host.addApplicationKey(index, key);
    return Status.Success;
  }

  removeKey(index: number): Status {
    // The models let go of the key before the host does, or bindings and publications would go on
    // naming an index without a key.
    for (const { models } of this.device.elements) for (const model of models) release(model, index);
    this.device.host.removeApplicationKey(index);
    return Status.Success;
  }

  bind(target: Target, index: number): Status {
    return this.change(target, ({ id, settings }) => {
      if (id === ModelId.mesh.CONFIGURATION_SERVER) return Status.CannotBind;
      if (!this.hasKey(index)) return Status.InvalidAppKeyIndex;
      if (!settings.bind.includes(index)) settings.bind.push(index);
      return undefined;
    });
  }

  unbind(target: Target, index: number): Status {
    return this.change(target, (model) => release(model, index));
  }

  publish(target: Target, publication: Publication): Status {
    return this.change(target, ({ settings }) => {
      // Address 0 means no publication, so it ends the present one and its key isn't looked at.
      if (publication.address === 0) delete settings.publish;
      else if (this.hasKey(publication.applicationKeyIndex)) settings.publish = publication;
      else return Status.InvalidAppKeyIndex;
      return undefined;
    });
  }

  subscribe(target: Target, address: number): Status {
    return this.change(target, ({ id, subscriptions }) => {
      if (!isGroup(address) || address === ALL_NODES) return Status.InvalidAddress;
      if (id === ModelId.mesh.CONFIGURATION_SERVER) return Status.NotASubscribeModel;
      // This comes before the check for room: with 16 groups stored, adding one of them again
      // still succeeds, and only a seventeenth is turned down.
      if (subscriptions.includes(address)) return undefined;
      if (subscriptions.length >= SUBSCRIPTION_REGISTERS) return Status.InsufficientResources;
      subscriptions.push(address);
      return undefined;
    });
  }

  unsubscribe(target: Target, address: number): Status {
    return this.change(target, ({ subscriptions }) => {
      const index = subscriptions.indexOf(address);
      if (index >= 0) subscriptions.splice(index, 1);
    });
  }

  unsubscribeAll(target: Target): Status {
    return this.change(target, ({ subscriptions }) => {
      // Emptied in place, because models with bound states can hold the same array. A new array
      // would leave them with the old groups.
      subscriptions.length = 0;
    });
  }

  /** The beginning of every list that tells how a model is set up. */
  list({ elementAddress, modelId }: Target, read: (model: Model) => readonly number[]) {
    // Stays empty when the element or model isn't found, since `read` doesn't run then and the
    // status tells why.
    let list: readonly number[] = [];
    const status = this.change({ elementAddress, modelId }, (model) => {
      list = read(model);
    });
    return [status, elementAddress, modelId, list] as const;
  }

  private change({ elementAddress, modelId }: Target, act: (model: Model) => Status | undefined): Status {
    const element = this.device.elementAt(elementAddress);
    if (!element) return Status.InvalidAddress;
    const model = element.model(modelId);
    if (!model) return Status.InvalidModel;
    // A step that answers nothing has succeeded.
    return act(model) ?? Status.Success;
  }

  private hasKey = (index: number): boolean =>
    this.device.host.applicationKeys.some((known) => known.index === index);
}

function release({ settings }: Model, index: number): undefined {
  settings.bind = settings.bind.filter((bound) => bound !== index);
  if (settings.publish?.applicationKeyIndex === index) delete settings.publish;
}
