import { Effect, Result } from 'effect';
import { action, makeObservable, observable } from 'mobx';
import { Subscription } from 'rxjs';
import { getFirmware } from '@/catalogue/deviceTypes';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { FileService } from '@/core/services/FilesService';
import { isConnectionLost } from '@/link/firmware/NordicDFU';
import { taskLoggers } from '@/link/taskLoggers';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { PipelineTask } from '../PipelineTask';
import { firmwarePath } from './firmwarePath';
import type { DfuError, otaService } from './otaService';

/** A device that waits for firmware. */
export interface OtaTarget {
  /** By which the phone knows it now; as a node it may have another one. */
  id: string;
  macBytes: string;
  type: string;
  name: string;
}

export type OtaUpdateState =
  | { type: 'idle' }
  | { type: 'updating'; id: string; name: string; deviceType: string }
  | { type: 'complete'; macBytes: string }
  | { type: 'error'; reason: 'disconnect' | 'fatalError'; message?: string; code?: string };

export interface OtaUpdateContext {
  env: Pick<Env, 'platform'>;
  fileService: Pick<FileService, 'paths'>;
  otaService: typeof otaService;
  otaTarget: OtaTarget;
  /** Nothing for a device that is in no network. */
  node?: MeshDbNode;
}

export function otaUpdateDebugDescription(state: OtaUpdateState): string {
  switch (state.type) {
    case 'updating':
      return `updating/${state.name}`;
    case 'complete':
      return `complete/${state.macBytes}`;
    case 'error':
      return `error/${state.reason}`;
    default:
      return state.type;
  }
}

const nextLogger = taskLoggers(new Logger('task:ota:update', { level: 'trace' }), 'aot');

const BOOTLOADER_PACKAGE = 'bootloader.zip';

/** Sends one package to one device that waits for it. What has begun can't be stopped. */
export class OtaUpdateTask extends PipelineTask<OtaUpdateState> {
  readonly otaTarget: OtaTarget;
  /** From 0 to 1. */
  percent = 0;
  /** Sends the bootloader in place of the firmware. */
  updateBootloader = false;
  private progressSubscription = new Subscription();

  constructor(readonly ctx: OtaUpdateContext) {
    super({ type: 'idle' }, nextLogger());
    this.logger.debug('creating update task');
    this.otaTarget = ctx.otaTarget;
    makeObservable(this, {
      percent: observable,
      updateBootloader: observable,
      setPercent: action,
      setUpdateBootloader: action,
    });
  }

  setPercent(percent: number): void {
    this.percent = percent;
  }

  setUpdateBootloader(updateBootloader: boolean): void {
    this.updateBootloader = updateBootloader;
  }

  start(): void {
    this.logger.info('start');
    const { id, name, type: deviceType } = this.otaTarget;
    this.openSetup();
    this.setState({ type: 'updating', id, name, deviceType });
    this.setPercent(0);
    this.progressSubscription.unsubscribe();
    this.progressSubscription = this.ctx.otaService.rxProgress.subscribe((percent) =>
      this.setPercent(Math.min(Math.max(percent / 100, 0), 1)),
    );
    void this.upload();
  }

  retry(): void {
    this.logger.info('retry');
    this.start();
  }

  override dispose(): void {
    super.dispose();
    this.progressSubscription.unsubscribe();
  }

  protected describe(state: OtaUpdateState): string {
    return otaUpdateDebugDescription(state);
  }

  /** Whatever becomes of the device from now on, "Try again" finds it. */
  private openSetup(): void {
    try {
      this.ctx.node?.backups.createForUpdate();
    } catch (error) {
      // It waits for firmware already, and is of no use without it.
      this.logger.error('could not store what the device was', error);
    }
  }

  private async upload(): Promise<void> {
    const { env, fileService, otaService, otaTarget } = this.ctx;
    const fileName = this.updateBootloader ? BOOTLOADER_PACKAGE : getFirmware(otaTarget.type);
    const filePath = firmwarePath(fileName, env, fileService);
    this.logger.debug(`updating file: ${filePath}`);
    const program = otaService.update({
      deviceAddress: otaTarget.id,
      deviceName: otaTarget.name,
      filePath,
      packetsReceiptNotificationsEnabled: false,
      packetReceiptNotificationParameter: 0,
      retries: 3,
    });
    const result = await runPromiseSafe(Effect.result(program));
    this.progressSubscription.unsubscribe();
    if (Result.isFailure(result)) this.fail(result.failure);
    else this.complete();
  }

  private complete(): void {
    this.logger.trace('handle firmware ota success');
    this.setPercent(1);
    // Another device may have taken it in place of this one, which has to say itself what it has.
    const { node } = this.ctx;
    if (this.updateBootloader) node?.setBootloaderVersion(null);
    else node?.setFirmwareVersion(null);
    node?.save().catch((error) => this.logger.error('could not store that the version is unknown', error));
    this.setState({ type: 'complete', macBytes: this.otaTarget.macBytes });
  }

  private fail({ cause, code }: DfuError): void {
    const { message } = cause as Partial<Error>;
    this.logger.trace(`handle firmware ota error: ${message}`);
    const reason = isConnectionLost({ message, code }) ? 'disconnect' : 'fatalError';
    this.setState({ type: 'error', reason, message, code });
  }
}
