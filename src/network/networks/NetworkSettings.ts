import { action, makeObservable, observable, observableRef } from 'mobx';
import { clamp } from '@/core/stdlib/number';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import type { KvoNetworkJson } from '@/mesh/formats/networkDocument';

const MAX_TRANSMISSIONS = 8;
const MAX_TTL = 10;

/** What holds for all devices of a network. Setters that don't save leave that to the screen's own save. */
export abstract class NetworkSettings {
  /** Replaced by `update`, never changed. */
  record: KvoNetworkJson;

  // These last as long as the object.
  /** 0: devices don't pass the time on. */
  defaultTimeClientTTL = 1;
  /** Null until the first device was added securely. */
  useHighSecurityDefault: boolean | null = null;
  isGatewayWifiEnabled = false;
  /** Off, only sensors tell their groups what they do. */
  shouldAllPublishStatusToGroups: boolean;
  /** How many devices of a type have to tell a group what they do. */
  readonly shouldPublishStatusToGroupCount = 1;

  constructor(record: KvoNetworkJson, shouldAllPublishStatusToGroups: boolean) {
    this.record = record;
    this.shouldAllPublishStatusToGroups = shouldAllPublishStatusToGroups;
    makeObservable(this, {
      record: observableRef,
      defaultTimeClientTTL: observable,
      useHighSecurityDefault: observable,
      isGatewayWifiEnabled: observable,
      shouldAllPublishStatusToGroups: observable,
      update: action,
      setDefaultTimeClientTTL: action,
      toggleTimeClientPublish: action,
      setShouldAllPublishStatusToGroups: action,
      setUseHighSecurityDefault: action,
      setIsGatewayWifiEnabled: action,
    });
  }

  abstract save(): Promise<boolean>;

  /** Changes fields of the record; `save` stores them. */
  update(changes: Partial<KvoNetworkJson>): void {
    this.record = { ...this.record, ...changes };
  }

  get defaultNetworkTransmissionCount(): number {
    return this.record.defaultNetworkTransmissionCount;
  }

  /** In steps: 10 ms for each, and 10 ms more. */
  get defaultNetworkTransmissionInterval(): number {
    return this.record.defaultNetworkTransmissionInterval;
  }

  get defaultRelayCount(): number {
    return this.record.defaultRelayCount;
  }

  get defaultRelayInterval(): number {
    return this.record.defaultRelayInterval;
  }

  get powerManagementDefault(): PowerManagementDefault {
    return this.record.powerManagementDefault;
  }

  setDefaultNetworkTransmissionCount(count: number): void {
    this.update({ defaultNetworkTransmissionCount: clamp(count, 0, MAX_TRANSMISSIONS) });
  }

  setDefaultNetworkTransmissionInterval(steps: number): void {
    this.update({ defaultNetworkTransmissionInterval: steps });
  }

  setDefaultRelayCount(count: number): void {
    this.update({ defaultRelayCount: clamp(count, 0, MAX_TRANSMISSIONS) });
  }

  setDefaultRelayInterval(steps: number): void {
    this.update({ defaultRelayInterval: steps });
  }

  setDefaultTimeClientTTL(ttl: number): void {
    this.defaultTimeClientTTL = clamp(ttl, 1, MAX_TTL);
  }

  toggleTimeClientPublish(): void {
    this.defaultTimeClientTTL = this.defaultTimeClientTTL > 0 ? 0 : 1;
  }

  setPowerManagementDefault(value: PowerManagementDefault): void {
    this.update({ powerManagementDefault: value });
  }

  setShouldAllPublishStatusToGroups(value: boolean): void {
    this.shouldAllPublishStatusToGroups = value;
    this.save();
  }

  toggleShouldAllPublishStatusToGroups(): void {
    this.setShouldAllPublishStatusToGroups(!this.shouldAllPublishStatusToGroups);
  }

  setUseHighSecurityDefault(value: boolean): void {
    this.useHighSecurityDefault = value;
    this.save();
  }

  setIsGatewayWifiEnabled(value: boolean): void {
    this.isGatewayWifiEnabled = value;
  }

  toggleIsGatewayWifiEnabled(): Promise<boolean> {
    this.setIsGatewayWifiEnabled(!this.isGatewayWifiEnabled);
    return this.save();
  }
}
