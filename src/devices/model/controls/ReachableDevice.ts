import { Result } from 'effect';
import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { defer, finalize, map, type Observable, of, repeat, retry, timeout } from 'rxjs';
import { vendorUtils } from '@/catalogue/vendorUtils';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { DeviceContext } from '../record/DeviceContext';
import { DeviceInRoom } from './DeviceInRoom';

const ATTENTION = { timeout: 4000, pauseAfterFailure: 500, pause: 30_000 };

/** Whether the phone reaches the device, and whether the device is awake. */
export abstract class ReachableDevice extends DeviceInRoom {
  /** The device has answered, and stays awake for a while. */
  uiHasAttention = false;

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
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
    if (!vendorUtils.getNeedsAttention(this.type)) {
      this.uiSetAttention(true);
      return of(undefined);
    }
    const wake = defer(async () => {
      const answer = await this.meshSetAttentionAsync(seconds);
      if (Result.isFailure(answer)) throw answer.failure;
    });
    return wake.pipe(
      timeout(ATTENTION.timeout),
      retry({ delay: ATTENTION.pauseAfterFailure }),
      map(() => this.uiSetAttention(true)),
      repeat({ delay: ATTENTION.pause }),
      finalize(() => {
        if (!resetAttentionWhenDone) return;
        this.uiSetAttention(false);
        void this.meshSetAttentionAsync(1);
      }),
    );
  }

  get isNetworkConnected(): boolean {
    return this.network.isNetworkConnected;
  }

  get isConnecting(): boolean {
    return this.network.isNetworkConnecting;
  }

  /** The phone reaches the network through this very device. */
  get isConnected(): boolean {
    const state = this.network.uiConnectionTask?.connectionState;
    if (!this.isRealDevice || state?.type !== 'connected') return false;
    const { macBytes, proxyBleAddress } = this.node.kvo_node;
    const { peripheral } = state;
    return peripheral.macBytes ? peripheral.macBytes === macBytes : peripheral.id === proxyBleAddress;
  }

  onPressConnect(): void {
    if (!this.isRealDevice) return;
    this.network.disconnect();
    this.network.connect({ type: 'macBytes', macBytes: this.node.macBytes ?? '' }, 'connect to device');
  }

  onPressDisconnect(): void {
    this.network.disconnect();
  }
}
