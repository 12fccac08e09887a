import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { NodeKey } from '@/bluetooth-mesh/stack/MeshNode';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Period } from '@/bluetooth-mesh/values/Period';
import type { Retransmit } from '@/bluetooth-mesh/values/Retransmit';
import type { Behaviour, Request } from './Behaviour';

export interface Publication {
  address: number;
  applicationKeyIndex: number;
  credentialFlag: boolean;
  ttl: number;
  period: Period;
  retransmit: Retransmit;
}

/** How a network has set up a model. */
export interface ModelSettings {
  /** The application keys that the model takes. */
  bind: number[];
  /** The groups that it listens to. */
  subscribe: number[];
  publish?: Publication;
}

const REPETITION_TIME = 6000;

/** A model of an element, as the configuration server sets it up. */
export class Model {
  private latest: { transaction: string; time: number; answer: AccessMessage | undefined } | undefined;

  constructor(
    readonly id: ModelId,
    readonly behaviour: Behaviour,
    readonly settings: ModelSettings,
    /** The list that models with bound states share. */
    readonly subscriptions: number[],
  ) {}

  /** Devices are set up with their own key alone, and used with the application keys that were bound. */
  takes(key: NodeKey): boolean {
    if (this.id === ModelId.mesh.CONFIGURATION_SERVER) return key === 'device';
    return key !== 'device' && this.settings.bind.includes(key);
  }

  /** A message that is sent again must not act again, but is answered as before. */
  once(
    { source, destination }: Request,
    transactionId: number,
    time: number,
    act: () => AccessMessage | undefined,
  ): AccessMessage | undefined {
    const transaction = `${source}>${destination}/${transactionId}`;
    const { latest } = this;
    if (latest?.transaction === transaction && time - latest.time < REPETITION_TIME) return latest.answer;
    const answer = act();
    this.latest = { transaction, time, answer };
    return answer;
  }
}
