import isEqual from 'lodash/isEqual';
import sortBy from 'lodash/sortBy';
import type { Device } from '@/devices/model/Device';
import { isSimilarLight } from '@/devices/parts/output/isSimilarLight';
import type { Network } from '../networks/Network';

type Value = readonly number[];

/**
 * A light that somebody tries out on lamps. Afterwards they do again what they did before, but for those that somebody
 * has switched, dimmed or coloured meanwhile.
 */
export class LightTrial {
  private before = new Map<Device, Value>();
  private tried = new Map<Device, Value>();
  private isChanging = false;
  private forget: (() => void) | undefined;

  constructor(private readonly network: Network) {}

  /** The lamps are about to be changed. */
  begin(lamps: readonly Device[]): void {
    this.forget ??= this.network.link.tryOut();
    if (this.isChanging) return;
    this.isChanging = true;
    for (const lamp of lamps) {
      if (!isSimilarLight(lamp.value, this.tried.get(lamp))) this.before.set(lamp, lamp.value);
    }
  }

  /** The app shows by now what the last change has made of the lamps. */
  settle(): void {
    this.isChanging = false;
    this.tried = new Map([...this.before.keys()].map((lamp) => [lamp, lamp.value]));
  }

  /** Somebody has chosen the light, instead of only trying it out. */
  keep(): void {
    this.isChanging = false;
    this.forget = undefined;
    this.before = new Map();
    this.tried = new Map();
  }

  /** What was tried out in vain stays so. What people tell the lamps from now on doesn't. */
  leave(): void {
    this.forget?.();
    this.forget = undefined;
  }

  async end(): Promise<void> {
    const { before, tried } = this;
    this.keep();
    const changes = new Map([...before.keys()].map((lamp) => [lamp, lamp.commands.watch()]));
    for (const [lamp, value] of sortBy([...before], ([{ node }]) => node.isSilent)) {
      if (isEqual(tried.get(lamp), value)) continue;
      await this.network.networkTaskScheduler.states.inquire(lamp);
      if (changes.get(lamp)!() || lamp.node.isSilent || !isSimilarLight(lamp.value, tried.get(lamp)))
        continue;
      await lamp.undo.bringBack(value);
    }
  }
}
