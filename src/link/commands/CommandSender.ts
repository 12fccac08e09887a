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
  private end: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly ctx: CommandSenderContext,
    private readonly command: AdvertisedCommand,
  ) {
    makeObservable(this, { receiver: observableRef, hasFailed: observable, setState: action });
  }

  /** Answers whether the command is on the air. Some devices have no digits, and can't be told. */
  async send(device: Peripheral): Promise<boolean> {
    const { macBytes } = device;
    if (this.receiver || !macBytes || !/^[\da-f]+$/i.test(macBytes)) return false;
    const payload = calculatePayload(this.counter++, this.command, macBytes)!;
    this.setState(device);
    // Older versions of Android know no such permission, so the answer says little.
    await this.ctx.permissionsService.requestAdvertisePermissions();
    if (this.receiver !== device) return false;
    try {
      await this.ctx.bridge.startAdvertising(payload);
    } catch (error) {
      logger.warn('not advertised', error);
      if (this.receiver === device) this.setState(undefined, true);
      return false;
    }
    if (this.receiver !== device) return false;
    this.end = setTimeout(this.stop, ADVERTISING_MS);
    return true;
  }

  stop = (): void => {
    clearTimeout(this.end);
    this.setState(undefined);
    this.ctx.bridge.stopAdvertising().catch((error) => logger.warn('not stopped', error));
  };

  setState(receiver: Peripheral | undefined, hasFailed = false): void {
    this.receiver = receiver;
    this.hasFailed = hasFailed;
  }
}
