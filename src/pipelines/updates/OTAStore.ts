import { action, actionBound, makeObservable, observable, observableRef, when } from 'mobx';
import { delay, filter, take } from 'rxjs';
import { isRemoteType } from '@/catalogue/deviceTypes';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { vendorFeatureFlags } from '@/catalogue/vendorFeatureFlags';
import { Logger } from '@/core/logger/Logger';
import { ltSafe } from '@/core/stdlib/version';
import type { Device } from '@/devices/model/Device';
import type { Peripheral } from '@/link/scan/Peripheral';
import { haveSameDigits, type ScanTarget } from '@/link/scan/ScanTarget';
import { hasFirmwareFor } from '@/mesh/nodes/firmwareNeeds';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Group } from '@/network/groups/Group';
import type { Network } from '@/network/networks/Network';
import { AutoOtaManager } from './AutoOtaManager';
import { type AutoOtaOptions, AutoOtaTask, RESTART_TIME } from './AutoOtaTask';
import type { OTAStoreContext } from './OTAStoreContext';
import { OtaManager } from './OtaManager';
import { OtaScanner } from './OtaScanner';
import { OtaTask } from './OtaTask';
import { OtaUpdateTask } from './OtaUpdateTask';

const logger = new Logger('store:ota', { level: 'trace' });

/** What screens call to give devices new firmware. */
export class OTAStore {
  readonly otaScanner: OtaScanner;
  readonly autoOtaManager = new AutoOtaManager();
  /** For the page that tells what an update is about before it starts. */
  readonly otaManager = new OtaManager();
  /** The update changes what the buttons of the device do. */
  showRemoteChangelog = false;
  /** Stays after it has ended, for the screens that show how. */
  autoOtaTask: AutoOtaTask | null = null;
  /** The upload to a device of the scanner's list. It stays, too. */
  otaTask: OtaUpdateTask | null = null;

  constructor(private readonly ctx: OTAStoreContext) {
    this.otaScanner = new OtaScanner(ctx);
    makeObservable(this, {
      autoOtaTask: observableRef,
      otaTask: observableRef,
      showRemoteChangelog: observable,
      loadDevice: action,
      hideRemoteChangelog: action,
      setAutoOtaTask: action,
      onPressSelectOtaPeripheral: actionBound,
    });
  }

  onPressStartSearch = (): void => this.otaScanner.start();
  onPressCancelSearch = (): void => this.otaScanner.cancel();

  /** Throws for a device that there is no firmware for. */
  onPressSelectOtaPeripheral(peripheral: Peripheral): void {
    this.otaScanner.cancel();
    const task = this.createUpdateTaskWithPeripheral(peripheral);
    this.otaTask = task;
    const { node } = task.ctx;
    node?.noteFormerFirmware();
    task.start();
    // One with a battery sleeps soon after that, and would count as not set up until somebody uses it.
    task.rxState
      .pipe(
        filter(({ type }) => type === 'complete'),
        take(1),
        delay(RESTART_TIME),
      )
      .subscribe(() => void node?.primaryDevice?.battery?.takeChance());
  }

  /** Devices of other makers wait for firmware in the same way. They must not get this maker's. */
  createUpdateTaskWithPeripheral(peripheral: Peripheral): OtaUpdateTask {
    const { id, macBytes, type, name } = peripheral;
    if (!macBytes || !type || type === GENERIC_TYPE) {
      throw new Error('peripheral is missing macBytes or type');
    }
    if (!hasFirmwareFor(type)) throw new Error(`there is no firmware for ${type}`);
    const { networkActive } = this.ctx.networkStore;
    const node = networkActive?.deviceStore.nodes.find((known) => haveSameDigits(known, peripheral));
    const otaTarget = { id, macBytes, type, name: name ?? 'unknown' };
    return new OtaUpdateTask({ ...this.ctx, node, otaTarget });
  }

  setAutoOtaTask(task: AutoOtaTask): void {
    this.autoOtaTask = task;
  }

  /** Prepares the update of a device; `otaManager` starts it. */
  loadDevice(device: Device): void {
    this.otaManager.loadTask(new OtaTask(device, this));
    const { remoteChangedGroupToggleBehaviourFromDoubleToLongPress: changed } = vendorFeatureFlags;
    this.showRemoteChangelog = isRemoteType(device.type) && ltSafe(device.firmwareVersion, changed);
  }

  hideRemoteChangelog(): void {
    this.showRemoteChangelog = false;
  }

  loadDeviceUpdate(node: MeshDbNode, connectionTarget: ScanTarget): void {
    logger.trace(`start node update: ${node.id}`);
    const { networkActive } = this.ctx.networkStore;
    if (networkActive) this.setAutoOtaTask(this.createAutoOtaTask(node, networkActive, connectionTarget));
  }

  startDeviceUpdate(options?: AutoOtaOptions): void {
    this.autoOtaTask?.start(options);
  }

  createAutoOtaTask(node: MeshDbNode, network: Network, connectionTarget: ScanTarget): AutoOtaTask {
    return new AutoOtaTask({ ...this.ctx, node, network, connectionTarget });
  }

  /**
   * Loads and starts the update of a node, unless one is under way: the phone has one link, and a device that is
   * written to twice at once is out of order. Answers whether there is an update to show.
   */
  updateNode(node: MeshDbNode, options?: AutoOtaOptions): boolean {
    if (this.autoOtaTask?.isAtWork) return true;
    const { networkActive } = this.ctx.networkStore;
    if (!networkActive) return false;
    networkActive.deviceStore.returning.begin();
    this.loadDeviceUpdate(node, targetOf(node, networkActive));
    this.startDeviceUpdate(options);
    return true;
  }

  /** Prepares the updates of a room's nodes, those that are up to date included. */
  loadRoomUpdate(room: Group): void {
    const { networkActive } = this.ctx.networkStore;
    networkActive?.deviceStore.returning.begin();
    const tasks = room.contents.nodes.flatMap((node) => this.taskFor(node) ?? []);
    this.autoOtaManager.loadTasks(tasks, room);
  }

  /** Starts an update of the room, or goes on with one that has failed: one at a time. */
  onPressUpdate(task: AutoOtaTask): void {
    task.ctx.network.deviceStore.returning.reconsider();
    this.goOn(task);
  }

  /** Updates all devices of the room that are left. Those that fail have their turn again after the others, once. */
  async onPressUpdateAll(): Promise<void> {
    const { autoOtaManager } = this;
    autoOtaManager.setInSeries(true);
    for (let round = 0; round < 2; round += 1) await this.updateInTurn(autoOtaManager.openTasks);
    autoOtaManager.setInSeries(false);
  }

  /** Somebody says whether a device of theirs is back. Updates that have only waited for that go on. */
  onPressAnswer = async (isOwn: boolean): Promise<void> => {
    const { autoOtaManager } = this;
    const waiting = autoOtaManager.tasks.filter(({ awaitsAnswer }) => awaitsAnswer);
    this.ctx.networkStore.networkActive?.deviceStore.returning.answer(isOwn);
    if (!isOwn || autoOtaManager.isInSeries) return;
    autoOtaManager.setInSeries(true);
    await this.updateInTurn(waiting);
    autoOtaManager.setInSeries(false);
  };

  /** The network gets back the link that the update has needed. */
  onLeaveUpdate(): void {
    if (!this.autoOtaTask?.isAtWork) this.ctx.networkStore.networkActive?.link.connect();
  }

  private async updateInTurn(tasks: readonly AutoOtaTask[]): Promise<void> {
    for (const task of tasks) {
      if (!this.autoOtaManager.isInSeries) return;
      this.goOn(task);
      await when(() => !this.autoOtaTask?.isAtWork);
    }
  }

  private goOn(task: AutoOtaTask): void {
    if (this.autoOtaTask?.isAtWork) return;
    const { type } = task.state;
    if (type !== 'idle' && type !== 'error') return;
    this.setAutoOtaTask(task);
    if (type === 'idle') task.start();
    else task.retry();
    if (task.isBeyondRetry) this.startAnew(task);
  }

  private startAnew(former: AutoOtaTask): void {
    const task = this.taskFor(former.ctx.node);
    if (!task) return;
    this.autoOtaManager.replaceTask(former, task);
    this.setAutoOtaTask(task);
    task.start(former.options);
  }

  /** Nothing for a node that is known to have nothing by which it could be found again in update mode. */
  private taskFor(node: MeshDbNode): AutoOtaTask | undefined {
    const { networkActive } = this.ctx.networkStore;
    if (!networkActive || node.macBytes === '') return undefined;
    return this.createAutoOtaTask(node, networkActive, targetOf(node, networkActive));
  }
}

/** One whose digits aren't known yet is asked for them through any other device. */
function targetOf(node: MeshDbNode, { deviceStore, networkId }: Network): ScanTarget {
  return node.macBytes
    ? deviceStore.returning.targetOf(node)
    : { type: 'network', networkId, nodeAddresses: [] };
}
