import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { defer, finalize, map, type Observable, of, repeat, retry } from 'rxjs';
import { getNeedsAttention } from '@/catalogue/deviceTypes';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

const ANSWER_TIMEOUT = 2000;
const ATTENTION = { pauseAfterFailure: 500, pause: 30_000 };

/** Whether the phone reaches the device, and whether the device is awake. */
export class DeviceReach extends DevicePart {
  /** The device has answered, and stays awake for a while. */
  uiHasAttention = false;

  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      uiHasAttention: observable,
      uiSetAttention: action,
      isConnected: computed,
      onPressConnect: actionBound,
      onPressDisconnect: actionBound,
    });
  }

  uiSetAttention(hasAttention: boolean): void {
    this.uiHasAttention = hasAttention;
  }

  /**
   * Wakes the device and keeps it awake for as long as somebody subscribes. Emits whenever the device has
   * confirmed that it is awake.
   */
  rxAttention(resetAttentionWhenDone = true, seconds = 120): Observable<void> {
    if (!getNeedsAttention(this.device.type)) {
      this.uiSetAttention(true);
      return of(undefined);
    }
    // Each attempt ends by itself: one that was given up would still keep the device from hearing the next.
    const wake = defer(() => this.device.mesh.setAttention(seconds));
    return wake.pipe(
      retry({ delay: ATTENTION.pauseAfterFailure }),
      map(() => {
        if (!this.uiHasAttention) void this.device.battery?.askLevel();
        this.uiSetAttention(true);
      }),
      repeat({ delay: ATTENTION.pause }),
      finalize(() => {
        if (!resetAttentionWhenDone) return;
        this.uiSetAttention(false);
        void this.tryAttention(1);
      }),
    );
  }

  /** Rejects soon if the device is silent, so that others don't wait for it. */
  call(): Promise<void> {
    return this.device.output.queryStatus(ANSWER_TIMEOUT);
  }

  /** For what goes on whether or not the device hears of it. 0 seconds let it sleep. */
  async tryAttention(seconds: number): Promise<void> {
    await this.device.mesh
      .setAttention(seconds)
      .catch((error) => this.device.logger.debug('did not confirm its attention', error));
  }

  get isNetworkConnected(): boolean {
    return this.device.network.link.isConnected;
  }

  get isConnecting(): boolean {
    return this.device.network.link.isConnecting;
  }

  /** It doesn't answer. Without a connection, nobody knows. */
  get isUnreachable(): boolean {
    return this.isNetworkConnected && this.device.node.isSilent;
  }

  /** The phone reaches the network through this very device. */
  get isConnected(): boolean {
    const state = this.device.network.link.uiConnectionTask?.connectionState;
    if (!this.device.isRealDevice || state?.type !== 'connected') return false;
    const { macBytes, proxyBleAddress } = this.device.node.kvo_node;
    const { peripheral } = state;
    return peripheral.macBytes ? peripheral.macBytes === macBytes : peripheral.id === proxyBleAddress;
  }

  onPressConnect(): void {
    if (!this.device.isRealDevice) return;
    this.device.network.link.disconnect();
    const { node, ctx } = this.device;
    // One that has left the network is none of those to connect to.
    const { hearOffer, ...member } = ctx.deviceStore.returning.targetOf(node);
    this.device.network.link.connect(member, 'connect to device');
  }

  onPressDisconnect(): void {
    this.device.network.link.disconnect();
  }
}
