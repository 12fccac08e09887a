import { DevicePart } from '../DevicePart';

/** Milliseconds in which answers arrive that lamps gave before they heard the last command. */
export const OUTDATED_ANSWERS = 400;

/** What this phone tells the device to do, so that nobody takes an older answer for news, nor does an older wish again. */
export class DeviceCommands extends DevicePart {
  private count = 0;
  private lastTime = 0;
  private changesByOthers = 0;

  /** Another one is about to be sent: nobody repeats what the device was told before. */
  noteStart(): void {
    this.count += 1;
    this.device.node.mesh.replaceCommand(this.device.deviceMeshAddress.asNumber);
  }

  noteEnd(): void {
    this.lastTime = Date.now();
  }

  /** The device has heard what another phone or a switch has told it. */
  noteOthers(): void {
    this.changesByOthers += 1;
  }

  /** What the device says of its light may be older than what somebody does here to it, or to a group that it is in. */
  get areAhead(): boolean {
    // Somebody may have put the phone's clock back.
    return this.device.place.isLightHeld || Math.abs(Date.now() - this.lastTime) < OUTDATED_ANSWERS;
  }

  /** The answer tells whether somebody with this phone has asked the device for something else since this call. */
  watch(): () => boolean {
    const { count } = this;
    return () => count !== this.count || this.device.place.isLightHeld;
  }

  /** The same, if others count, too, as far as the device has heard them. */
  watchAll(): () => boolean {
    const isChanged = this.watch();
    const { changesByOthers } = this;
    return () => isChanged() || changesByOthers !== this.changesByOthers;
  }
}
