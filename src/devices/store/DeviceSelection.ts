import { action, makeObservable, observableShallow } from 'mobx';

type Selectable = { readonly id: string };

/** The devices that somebody has ticked, and not confirmed yet. */
export class DeviceSelection {
  private ids = new Set<string>();

  constructor() {
    makeObservable<this, 'ids'>(this, { ids: observableShallow, toggle: action, choose: action });
  }

  has = ({ id }: Selectable): boolean => this.ids.has(id);

  toggle(device: Selectable): void {
    if (!this.ids.delete(device.id)) this.ids.add(device.id);
  }

  /** These, and no others. */
  choose(devices: readonly Selectable[]): void {
    this.ids = new Set(devices.map(({ id }) => id));
  }
}
