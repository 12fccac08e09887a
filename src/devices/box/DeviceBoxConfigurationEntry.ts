import { makeObservable, observable, observableShallow } from 'mobx';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';

/** A device type and the ports of a box on which it sits. */
export class DeviceBoxConfigurationEntry {
  /** In the order in which the type uses them. */
  ports: number[] = [];
  /** False for what is wired for good in a preconfigured box. */
  configurable = true;
  /** No device is made for the entry. */
  skipCreation = false;

  constructor(public type: string) {
    makeObservable(this, {
      type: observable,
      ports: observableShallow,
      configurable: observable,
      skipCreation: observable,
    });
  }

  static fromConfig(type: string, ports: readonly number[]): DeviceBoxConfigurationEntry {
    return DeviceBoxConfigurationEntry.fromJson({ type, ports });
  }

  static fromJson(json: BoxConfigurationEntryJson): DeviceBoxConfigurationEntry {
    const entry = new DeviceBoxConfigurationEntry(json.type);
    entry.ports = [...json.ports];
    entry.configurable = json.configurable ?? true;
    entry.skipCreation = json.skipCreation ?? false;
    return entry;
  }

  get asKvoJson() {
    const { type, ports, configurable, skipCreation } = this;
    return { type, ports: [...ports], configurable, skipCreation };
  }

  clone(): DeviceBoxConfigurationEntry {
    return DeviceBoxConfigurationEntry.fromJson(this.asKvoJson);
  }
}
