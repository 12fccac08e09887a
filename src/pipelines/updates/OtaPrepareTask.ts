import { Subscription, skip } from 'rxjs';
import { fallbackBootloaderVersion } from '@/catalogue/firmware';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { Device } from '@/devices/model/Device';
import { isBatteryDevice } from '@/devices/parts/DeviceBattery';
import { answersThroughOthers } from '@/devices/tasks/answersThroughOthers';
import { type ConnectionState, connectionStateDebugDescription } from '@/link/connection/ConnectionState';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import type { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import type { ScanState } from '@/link/scan/ScanState';
import type { ScanStore } from '@/link/scan/ScanStore';
import type { ScanTarget } from '@/link/scan/ScanTarget';
import type { ScanTask } from '@/link/scan/ScanTask';
import { ServiceUUID } from '@/link/scan/ServiceUUID';
import { taskLoggers } from '@/link/taskLoggers';
import { hasFirmwareFor } from '@/mesh/nodes/firmwareNeeds';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { PipelineTask, stateDebugDescription } from '../PipelineTask';
import { workOnNode } from '../provisioning/workOnNode';
import { disableUnsupportedEnocean } from './disableUnsupportedEnocean';

type Step = 'requestBatteryLevel' | 'requestVersion' | 'reconfigureEnocean' | 'requestBootloader';

export type OtaPrepareState =
  | { type: 'idle' | Step }
  | { type: 'connecting'; taskState: ConnectionState }
  /** The firmware is new enough. */
  | { type: 'skip'; macBytes: string }
  /** The device waits for firmware. */
  | { type: 'complete'; id: string; deviceType: string; name: string; macBytes: string }
  | OtaPrepareFailure;

export type OtaPrepareFailure =
  | {
      type: 'error';
      reason:
        | 'notFound'
        /** It answers through others: it is too far away, or another phone is connected to it. */
        | 'indirect'
        | 'noBattery'
        | 'noVersion'
        /** Nobody could tell it from others while it waits for firmware. */
        | 'noMacBytes'
        | 'reconfigurationError'
        | 'bootloaderError';
    }
  /** The device is there, but not as a member of the network. */
  | { type: 'error'; reason: 'wrongService'; advertisement: ScanAdvertisement };

type FailureReason = Exclude<OtaPrepareFailure['reason'], 'wrongService'>;

export interface OtaPrepareContext {
  node: MeshDbNode;
  connectionTarget: ScanTarget;
  connectionStore: ConnectionStore;
  scanStore: ScanStore;
}

export function otaPrepareStateDebugDescription(state: OtaPrepareState): string {
  switch (state.type) {
    case 'connecting':
      return `connecting/${connectionStateDebugDescription(state.taskState)}`;
    case 'skip':
    case 'complete':
      return `${state.type}/${state.macBytes}`;
    default:
      return stateDebugDescription(state);
  }
}

const nextLogger = taskLoggers(new Logger('task:ota:prepare', { level: 'trace' }), 'opr');

/** These devices still advertise as before when they have just been told to wait for firmware. */
const ESP_RESTART_TIME = 5000;

const STEPS: readonly { type: Step; reason: FailureReason; work(device: Device): Promise<void> }[] = [
  { type: 'requestBatteryLevel', reason: 'noVersion', work: finishJoining },
  { type: 'requestBatteryLevel', reason: 'noBattery', work: checkBattery },
  {
    type: 'requestVersion',
    reason: 'noVersion',
    work: (device) => device.upkeep.updateVersionAndMacBytes(),
  },
  { type: 'reconfigureEnocean', reason: 'reconfigurationError', work: disableUnsupportedEnocean },
  { type: 'requestBootloader', reason: 'bootloaderError', work: enterBootloader },
];

/** From then on the device may lose what it was told, so nothing happens to it if the phone can't note that. */
async function enterBootloader({ node, upkeep }: Device): Promise<void> {
  node.backups.createForUpdate();
  await upkeep.enterBootloader();
}

/** A device whose set-up was cut off may have no application key yet, without which it tells nothing. */
async function finishJoining({ node }: Device): Promise<void> {
  if (!node.setupComplete) await runPromiseSafe(node.initializeNode());
}

async function checkBattery(device: Device): Promise<void> {
  if (isBatteryDevice(device) && !(await device.battery.checkHasFullBattery())) {
    throw new Error('device has no battery');
  }
}

/** Finds out whether a node needs new firmware, and if so, makes it wait for that. */
export class OtaPrepareTask extends PipelineTask<OtaPrepareState> {
  connectionTask: ConnectionTask | null = null;
  otaScanTask: ScanTask | null = null;
  /** Closed when the attempt has ended: what its last step still brings doesn't count then. */
  private run = new Subscription();

  constructor(private readonly ctx: OtaPrepareContext) {
    super({ type: 'idle' }, nextLogger());
  }

  start(): void {
    this.logger.trace('start ota prepare task');
    this.endRun();
    this.run = new Subscription();
    const { connectionStore, connectionTarget } = this.ctx;
    const task = connectionStore.createTaskForTarget(connectionTarget, 'connection for ota prepare');
    this.connectionTask = task;
    this.setState({ type: 'connecting', taskState: task.connectionState });
    this.run.add(task.rxState.pipe(skip(1)).subscribe((state) => this.handleConnection(state)));
    task.setRequiredServiceUUID(ServiceUUID.proxy);
    task.start({ isRestored: false, includeConnected: true });
  }

  /** Begins again with the connection. */
  retry(): void {
    this.logger.info('retry');
    this.start();
  }

  override dispose(): void {
    super.dispose();
    this.endRun();
  }

  protected describe(state: OtaPrepareState): string {
    return otaPrepareStateDebugDescription(state);
  }

  private handleConnection(taskState: ConnectionState): void {
    if (taskState.type === 'connected') this.prepareDevice(taskState.peripheral.id);
    else if (taskState.type === 'idle') this.handleLinkEnd(taskState);
    else if (taskState.type !== 'disconnecting') this.setState({ type: 'connecting', taskState });
  }

  private handleLinkEnd(state: ConnectionState & { type: 'idle' }): void {
    if (this.state.type === 'requestBootloader') {
      // The answer may be lost in the restart: only the scan tells whether the device waits for firmware.
      this.endRun();
      this.scanForBootloader();
    } else if (state.reason === 'wrongService') {
      this.handleWrongService(state.advertisement);
    } else if (state.reason !== 'unknown') {
      void this.explain();
    }
  }

  private async explain(): Promise<void> {
    this.endRun();
    const { run } = this;
    const { node, connectionStore } = this.ctx;
    const device = node.primaryDevice;
    const isIndirect = device ? await answersThroughOthers(device, connectionStore) : false;
    // Somebody may have begun again.
    if (run === this.run) this.fail({ type: 'error', reason: isIndirect ? 'indirect' : 'notFound' });
  }

  private handleWrongService(advertisement: ScanAdvertisement): void {
    const { isDfuAdvertisement, type, macBytes } = advertisement;
    if (isDfuAdvertisement && type && macBytes && hasFirmwareFor(type)) {
      this.complete(advertisement, type, macBytes);
      return;
    }
    this.logger.error(`found with wrong service: ${advertisement}`);
    this.fail({ type: 'error', reason: 'wrongService', advertisement });
  }

  private prepareDevice(peripheralId: string): void {
    this.logger.trace('handle connection connected');
    const { run } = this;
    const { node, connectionTarget } = this.ctx;
    // It may be reached through any other.
    if (connectionTarget.type === 'node') node.setProxyBleAddress(peripheralId);
    workOnNode(node, async () => {
      for (const step of STEPS) {
        if (run.closed) return;
        await this.take(step, run);
      }
      if (run.closed) return;
      this.logger.trace('handle enter bootloader success, wait for disconnect');
      this.connectionTask?.cancel();
    });
  }

  private async take({ type, reason, work }: (typeof STEPS)[number], run: Subscription): Promise<void> {
    const { node } = this.ctx;
    this.setState({ type });
    try {
      if (!node.primaryDevice) throw new Error('the node has no device');
      await work(node.primaryDevice);
    } catch (error) {
      this.logger.error(`${type} failed`, error);
      if (!run.closed) this.fail({ type: 'error', reason });
      return;
    }
    if (run.closed || type !== 'requestVersion') return;
    if (node.needsFirmwareUpgrade) {
      if (node.macBytes) return;
      // Who knows them but hasn't been heard may say them the next time.
      const isUnheard = node.macBytes === null && node.primaryDevice?.upkeep.knowsMacBytes;
      if (!isUnheard) node.setMacBytes('');
      this.fail({ type: 'error', reason: isUnheard ? reason : 'noMacBytes' });
      return;
    }
    this.endRun();
    this.setState({ type: 'skip', macBytes: node.macBytes ?? '' });
  }

  private scanForBootloader(): void {
    this.logger.trace('start ota scanner');
    this.run = new Subscription();
    const { node, scanStore } = this.ctx;
    const isOld = node.bootloaderVersion === fallbackBootloaderVersion;
    const earliest = Date.now() + (node.isEspDevice ? ESP_RESTART_TIME : 0);
    const task = scanStore.scanTaskWithFind((advertisement) => {
      if (!advertisement.isDfuAdvertisement) return false;
      this.logger.trace(`found dfu adv ${advertisement.name} ${advertisement.type}`);
      if (Date.now() < earliest) return false;
      // Old bootloaders don't tell which device they are.
      return isOld ? advertisement.type === node.type : advertisement.macBytes === node.macBytes;
    }, "create scan task after ota preparation, to verify it's really in ota mode");
    this.otaScanTask = task;
    this.run.add(task.rxState.pipe(skip(1)).subscribe((state) => this.handleScan(state)));
    void task.start();
  }

  private handleScan(state: ScanState): void {
    if (state.type !== 'idle') return;
    if (state.reason === 'found') {
      const { advertisement } = state;
      const macBytes = this.ctx.node.macBytes || advertisement.macBytes;
      if (advertisement.type && macBytes) {
        this.complete(advertisement, advertisement.type, macBytes);
        return;
      }
      this.logger.error('no type or macBytes on found peripheral');
    }
    this.logger.trace(`error while scanning: ${state.reason}`);
    this.fail({ type: 'error', reason: 'notFound' });
  }

  private complete({ id, name }: ScanAdvertisement, deviceType: string, macBytes: string): void {
    this.endRun();
    this.setState({ type: 'complete', id, deviceType, name: name ?? '', macBytes });
  }

  private fail(failure: OtaPrepareFailure): void {
    this.endRun();
    this.setState(failure);
  }

  /** Leaves the link to the next task. */
  private endRun(): void {
    this.run.unsubscribe();
    this.connectionTask?.dispose();
    this.connectionTask = null;
    this.otaScanTask?.dispose();
    this.otaScanTask = null;
  }
}
