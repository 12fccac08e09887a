import { action, compareStructural, makeObservable, observableShallow } from 'mobx';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { Logger } from '@/core/logger/Logger';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { DeviceBoxConfigurationEntry } from './DeviceBoxConfigurationEntry';

const log = new Logger('model:boxconfig', { level: 'verbose' });

/** What sits on the ports of a box, as the app last read or wrote it. */
export class DeviceBoxConfiguration {
  config: DeviceBoxConfigurationEntry[] = [];
  /** The device has no such configuration, which is not the same as an empty one. */
  hasNoConfig = false;

  constructor() {
    makeObservable(this, {
      config: observableShallow,
      setConfigurations: action,
      addConfiguration: action,
      clear: action,
    });
  }

  static fromJSON(json: readonly BoxConfigurationEntryJson[] | null): DeviceBoxConfiguration {
    const configuration = new DeviceBoxConfiguration();
    configuration.setConfigurations(json);
    return configuration;
  }

  get asKvoJson() {
    return this.hasNoConfig ? null : this.config.map((entry) => entry.asKvoJson);
  }

  /** Null keeps the entries, but they no longer count. */
  setConfigurations(json: readonly BoxConfigurationEntryJson[] | null): void {
    log.verbose('set configurations', json);
    this.hasNoConfig = json === null;
    if (json) this.config = json.map(DeviceBoxConfigurationEntry.fromJson);
  }

  addConfiguration(type: string, ports: readonly number[]): void {
    this.config.push(DeviceBoxConfigurationEntry.fromConfig(type, ports));
  }

  clear(): void {
    log.verbose('clear');
    this.config = [];
  }

  /** A copy of the entries, which count in the copy even if they don't here. */
  clone(): DeviceBoxConfiguration {
    return DeviceBoxConfiguration.fromJSON(this.config.map((entry) => entry.asKvoJson));
  }

  /** Whether both have the same types on the same ports, in the same order. */
  compare(other: DeviceBoxConfiguration): boolean {
    const assignments = ({ config }: DeviceBoxConfiguration) =>
      config.map(({ type, ports }) => ({ type, ports }));
    return compareStructural(assignments(this), assignments(other));
  }

  asBytes(legacyEnocean = false): number[] {
    return buildConfigArrayFromConfig(this.asKvoJson, legacyEnocean);
  }
}
