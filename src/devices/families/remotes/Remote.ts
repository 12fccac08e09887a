/*
 * Describes two remotes to RemoteBase by their numbers of channels and scene buttons: 6 with 3
 * each, and 1 with 4. The larger one also derives its type from its firmware.
 */
import { isRemoteEcoType, isRemoteType } from '@/catalogue/typePredicates';
import { vendorFeatureFlags } from '@/catalogue/vendorFeatureFlags';
import { ltSafe } from '@/core/stdlib/version';
import { RemoteBase } from './RemoteBase';

/** Six channels, with three scene buttons each. */
export class Remote extends RemoteBase {
  override get channelCount(): number {
    return 6;
  }

  protected override get sceneButtonCount(): number {
    return 3;
  }

  /** The two types differ in their firmware alone. */
  override noteVersions(): void {
    const { remoteChangedGroupToggleBehaviourFromDoubleToLongPress: newer } = vendorFeatureFlags;
    // Firmware below the threshold gives the first type, the threshold itself or later the second.
    // The type therefore follows the firmware and can change after an update.
    this.update({
      type: ltSafe(this.firmwareVersion, newer) ? 'com.orvanta.remote' : 'com.orvanta.remote.v2',
    });
  }
}

/** One channel with four scene buttons. */
export class RemoteEco extends RemoteBase {
  override get channelCount(): number {
    return 1;
  }

  protected override get sceneButtonCount(): number {
    return 4;
  }

  /**
   * A shorthand that suits this remote because it has a single channel.
   */
  get module() {
    return this.modules[0];
  }
}

export const isRemote = (device: { type: string }): device is Remote => isRemoteType(device.type);
export const isRemoteEco = (device: { type: string }): device is RemoteEco => isRemoteEcoType(device.type);
