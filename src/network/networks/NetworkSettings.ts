import { action, makeObservable, observable } from 'mobx';
import { clamp } from '@/core/stdlib/number';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import type { KvoNetworkJson } from '@/mesh/formats/networkDocument';

const MAX_TRANSMISSIONS = 8;
const MAX_TTL = 10;

/** What holds for all devices of a network. Setters that don't save leave that to the screen's own save. */
export abstract class NetworkSettings {
  defaultNetworkTransmissionCount: number;
  /** In steps: 10 ms for each, and 10 ms more. */
  defaultNetworkTransmissionInterval: number;
  defaultRelayCount: number;
  defaultRelayInterval: number;
  powerManagementDefault: PowerManagementDefault;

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

  constructor(settings: KvoNetworkJson, shouldAllPublishStatusToGroups: boolean) {
    this.defaultNetworkTransmissionCount = settings.defaultNetworkTransmissionCount;
    this.defaultNetworkTransmissionInterval = settings.defaultNetworkTransmissionInterval;
    this.defaultRelayCount = settings.defaultRelayCount;
    this.defaultRelayInterval = settings.defaultRelayInterval;
    this.powerManagementDefault = settings.powerManagementDefault;
    this.shouldAllPublishStatusToGroups = shouldAllPublishStatusToGroups;
    makeObservable(this, {
      defaultNetworkTransmissionCount: observable,
      defaultNetworkTransmissionInterval: observable,
      defaultRelayCount: observable,
      defaultRelayInterval: observable,
      powerManagementDefault: observable,
      defaultTimeClientTTL: observable,
      useHighSecurityDefault: observable,
      isGatewayWifiEnabled: observable,
      shouldAllPublishStatusToGroups: observable,
      setDefaultNetworkTransmissionCount: action,
      setDefaultNetworkTransmissionInterval: action,
      setDefaultRelayCount: action,
      setDefaultRelayInterval: action,
      setDefaultTimeClientTTL: action,
      toggleTimeClientPublish: action,
      setPowerManagementDefault: action,
      setShouldAllPublishStatusToGroups: action,
      setUseHighSecurityDefault: action,
      setIsGatewayWifiEnabled: action,
    });
  }

  abstract save(): Promise<boolean>;

  setDefaultNetworkTransmissionCount(count: number): void {
    this.defaultNetworkTransmissionCount = clamp(count, 0, MAX_TRANSMISSIONS);
  }

  setDefaultNetworkTransmissionInterval(steps: number): void {
    this.defaultNetworkTransmissionInterval = steps;
  }

  setDefaultRelayCount(count: number): void {
    this.defaultRelayCount = clamp(count, 0, MAX_TRANSMISSIONS);
  }

  setDefaultRelayInterval(steps: number): void {
    this.defaultRelayInterval = steps;
  }

  setDefaultTimeClientTTL(ttl: number): void {
    this.defaultTimeClientTTL = clamp(ttl, 1, MAX_TTL);
  }

  toggleTimeClientPublish(): void {
    this.defaultTimeClientTTL = this.defaultTimeClientTTL > 0 ? 0 : 1;
  }

  setPowerManagementDefault(value: PowerManagementDefault): void {
    this.powerManagementDefault = value;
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
