import { action, makeObservable, observable, observableRef } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { permissionsService } from '@/core/services/permissionsService';
import type { Peripheral } from '../scan/Peripheral';
import type { blePeripheralBridge } from './blePeripheralBridge';
import { type AdvertisedCommand, calculatePayload } from './calculatePayload';

interface CommandSenderContext {
  bridge: Pick<typeof blePeripheralBridge, 'startAdvertising' | 'stopAdvertising'>;
  permissionsService: Pick<typeof permissionsService, 'requestAdvertisePermissions'>;
}

export const ADVERTISING_MS = 5000;

const logger = new Logger('command sender');

/** Sends a command to devices close by, one after the other. They need no connection for it, and no key. */
export class CommandSender {
  /** The device that is being told. */
  receiver: Peripheral | undefined;
  hasFailed = false;
  private counter = 1;
  /** The receiver, and those who wait for their turn. */
  private readonly line = new Set<Peripheral>();
  private turn: Promise<unknown> = Promise.resolve();
  private end: ReturnType<typeof setTimeout> | undefined;
  private isOver: Promise<void> | undefined;
  private finish = () => {};

  constructor(
    private readonly ctx: CommandSenderContext,
    private readonly command: AdvertisedCommand,
  ) {
    makeObservable(this, { receiver: observableRef, hasFailed: observable, setState: action });
  }

  /**
   * Answers whether the command is on the air, as soon as the devices before this one have heard theirs. Some devices
   * have no digits, and can't be told.
   */
  send(device: Peripheral): Promise<boolean> {
    const { macBytes } = device;
    if (this.line.has(device) || !macBytes || !/^[\da-f]+$/i.test(macBytes)) return Promise.resolve(false);
    this.line.add(device);
    const begun = this.turn.then(() => this.advertise(device, macBytes));
    this.turn = begun.then((isOnAir) => (isOnAir ? this.isOver : undefined));
    return begun;
  }

  /** Ends what is on the air, and forgets who waits for a turn. */
  stop = (): void => {
    this.line.clear();
    this.endTurn();
  };

  private endTurn = (): void => {
    clearTimeout(this.end);
    this.setState(undefined);
    this.ctx.bridge.stopAdvertising().catch((error) => logger.warn('not stopped', error));
    this.finish();
  };

  private async advertise(device: Peripheral, macBytes: string): Promise<boolean> {
    if (!this.line.has(device)) return false;
    this.setState(device);
    this.isOver = new Promise((resolve) => {
      this.finish = resolve;
    });
    // Older versions of Android know no such permission, so the answer says little.
    await this.ctx.permissionsService.requestAdvertisePermissions();
    if (this.receiver !== device) return false;
    try {
      await this.ctx.bridge.startAdvertising(calculatePayload(this.counter++, this.command, macBytes)!);
    } catch (error) {
      logger.warn('not advertised', error);
      if (this.receiver === device) this.setState(undefined, true);
      return false;
    }
    if (this.receiver !== device) return false;
    this.end = setTimeout(this.endTurn, ADVERTISING_MS);
    return true;
  }

  setState(receiver: Peripheral | undefined, hasFailed = false): void {
    if (this.receiver) this.line.delete(this.receiver);
    this.receiver = receiver;
    this.hasFailed = hasFailed;
  }
}
