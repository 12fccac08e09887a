import { action, makeObservable, observable } from 'mobx';
import { clamp } from '@/core/stdlib/number';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import type { Network } from './Network';

const MAX_TRANSMISSIONS = 8;
const MAX_TTL = 10;

/** What holds for all devices of a network. Setters that don't save leave that to the screen's own save. */
export class NetworkSettings {
  // These last as long as the object.
  /** 0: devices don't pass the time on. */
  defaultTimeClientTTL = 1;
  isGatewayWifiEnabled = false;
  /** Off, only sensors tell their groups what they do. */
  shouldAllPublishStatusToGroups: boolean;
  /** How many devices of a type have to tell a group what they do. */
  readonly shouldPublishStatusToGroupCount = 1;

  constructor(private readonly network: Network) {
    this.shouldAllPublishStatusToGroups = !network.ctx.env.featureFlags.includeDisableGroupPublishingToggle;
    makeObservable(this, {
      defaultTimeClientTTL: observable,
      isGatewayWifiEnabled: observable,
      shouldAllPublishStatusToGroups: observable,
      setDefaultTimeClientTTL: action,
      toggleTimeClientPublish: action,
      setShouldAllPublishStatusToGroups: action,
      setIsGatewayWifiEnabled: action,
    });
  }

  get defaultNetworkTransmissionCount(): number {
    return this.network.record.defaultNetworkTransmissionCount;
  }

  /** In steps: 10 ms for each, and 10 ms more. */
  get defaultNetworkTransmissionInterval(): number {
    return this.network.record.defaultNetworkTransmissionInterval;
  }

  get defaultRelayCount(): number {
    return this.network.record.defaultRelayCount;
  }

  get defaultRelayInterval(): number {
    return this.network.record.defaultRelayInterval;
  }

  get powerManagementDefault(): PowerManagementDefault {
    return this.network.record.powerManagementDefault;
  }

  setDefaultNetworkTransmissionCount(count: number): void {
    this.network.update({ defaultNetworkTransmissionCount: clamp(count, 0, MAX_TRANSMISSIONS) });
  }

  setDefaultNetworkTransmissionInterval(steps: number): void {
    this.network.update({ defaultNetworkTransmissionInterval: steps });
  }

  setDefaultRelayCount(count: number): void {
    this.network.update({ defaultRelayCount: clamp(count, 0, MAX_TRANSMISSIONS) });
  }

  setDefaultRelayInterval(steps: number): void {
    this.network.update({ defaultRelayInterval: steps });
  }

  setDefaultTimeClientTTL(ttl: number): void {
    this.defaultTimeClientTTL = clamp(ttl, 1, MAX_TTL);
  }

  toggleTimeClientPublish(): void {
    this.defaultTimeClientTTL = this.defaultTimeClientTTL > 0 ? 0 : 1;
  }

  /** Rejects, and leaves it as it was, if it can't be stored. */
  setPowerManagementDefault(value: PowerManagementDefault): Promise<void> {
    return this.network.change({ powerManagementDefault: value });
  }

  setShouldAllPublishStatusToGroups(value: boolean): void {
    this.shouldAllPublishStatusToGroups = value;
    this.network.save();
  }

  toggleShouldAllPublishStatusToGroups(): void {
    this.setShouldAllPublishStatusToGroups(!this.shouldAllPublishStatusToGroups);
  }

  setIsGatewayWifiEnabled(value: boolean): void {
    this.isGatewayWifiEnabled = value;
  }

  toggleIsGatewayWifiEnabled(): Promise<boolean> {
    this.setIsGatewayWifiEnabled(!this.isGatewayWifiEnabled);
    return this.network.save();
  }
}
