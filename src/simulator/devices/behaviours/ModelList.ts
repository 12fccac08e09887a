import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Behaviour } from '../Behaviour';

/** Models that do nothing by themselves, such as the clients that a button sends with. */
export class ModelList implements Behaviour {
  readonly models: readonly ModelId[];

  constructor(...models: ModelId[]) {
    this.models = models;
  }
}
