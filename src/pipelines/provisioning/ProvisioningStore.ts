import { Option } from 'effect';
import { action, actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import { Subscription } from 'rxjs';
import { getNeedsAutoBinding } from '@/catalogue/deviceTypes';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { Logger } from '@/core/logger/Logger';
import type { Device } from '@/devices/model/Device';
import type { JoiningPeripheral } from '@/devices/store/DeviceAdmission';
import type { NodeBackup } from '@/mesh/formats/nodeBackup';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '@/network/networks/Network';
import { AutoConfigAndBindingTask, type Change } from '../configuration/AutoConfigAndBindingTask';
import { AutoProvisioningAndBindingTask, type AutoProvisioningState } from './AutoProvisioningAndBindingTask';
import { IdentificationTask } from './IdentificationTask';
import type { JoiningTarget, ProvisioningStoreContext } from './ProvisioningContext';

const logger = new Logger('store:provision', { level: 'trace' });

/** Seconds in which a device shows itself before it is added. */
const INVITATION_TIME = 60;

/**
 * What screens call to add devices to the active network. The device needs the phone's one link, so the network
 * gives it up before, and gets it back afterwards.
 */
export class ProvisioningStore {
  /** The name and the room that are chosen for the device. */
  uiDeviceName = '';
  uiRoomId: string | null = null;
  /** Added last. */
  nodeToProvision: MeshDbNode | null = null;
  /** Stays after it has ended, for the screens that show how. */
  autoProvisioningAndBindingTask: AutoProvisioningAndBindingTask | null = null;
  invitationTask: IdentificationTask | null = null;
  /** Stays after it has ended, like the other one. */
  autoConfigAndBindingTask: AutoConfigAndBindingTask | null = null;
  private provisioningSubscription = new Subscription();
  private configurationSubscription = new Subscription();

  constructor(private readonly ctx: ProvisioningStoreContext) {
    makeObservable(this, {
      uiDeviceName: observable,
      uiRoomId: observable,
      nodeToProvision: observableRef,
      autoProvisioningAndBindingTask: observableRef,
      invitationTask: observableRef,
      autoConfigAndBindingTask: observableRef,
      uiHasUniqueName: computed,
      resetState: action,
      setDeviceRoom: action,
      setAutoProvisioningAndBindingTask: action,
      setName: action,
      loadProvisioningTask: action,
      loadAutoConfigAndBindingTask: action,
      onPressStartSecureProvisioning: actionBound,
      onChangeName: actionBound,
      onRestartScan: actionBound,
      onStopScan: actionBound,
      onLeaveScanning: actionBound,
      onLeaveProvisioning: actionBound,
      onChangeRoom: actionBound,
      onPressStartInvitation: actionBound,
    });
  }

  get hasNetwork(): boolean {
    return this.network !== null;
  }

  get uiHasUniqueName(): boolean {
    const name = this.uiDeviceName.trim();
    return this.network?.deviceStore.devices.every((device) => device.name !== name) ?? false;
  }

  resetState(): void {
    this.ctx.networkStore.debug.resetProvisioningLogPoint();
    this.setName('');
    this.setDeviceRoom(null);
  }

  onRestartScan(): void {
    this.ctx.scanStore.startScan();
  }

  onStopScan(): void {
    this.cancelInvitation();
    this.ctx.scanStore.stopScan();
  }

  /** A scan that still runs goes on to its end. */
  onLeaveScanning(): void {
    const { scanStore } = this.ctx;
    if (scanStore.scanStateType === 'idle') scanStore.stopScan();
  }

  onLeaveProvisioning(): void {
    this.onStopScan();
    this.network?.link.connect();
  }

  preSelectFirstRoom(): void {
    const room = this.network?.groupStore.roomGroups[0];
    if (room) this.setDeviceRoom(room.id);
  }

  setName(name: string): void {
    this.uiDeviceName = name;
    if (name) this.autoProvisioningAndBindingTask?.ctx.node.primaryDevice?.setName(name);
  }

  onChangeName(name: string): void {
    this.setName(name);
  }

  setDeviceRoom(roomId: string | null): void {
    this.uiRoomId = roomId;
  }

  onChangeRoom(roomId: string): void {
    this.setDeviceRoom(roomId);
    this.autoProvisioningAndBindingTask?.setRoomId(roomId);
  }

  /** Prepares a device of the scanner's list to be added. */
  loadProvisioningTask(peripheral: JoiningPeripheral): void {
    this.network?.link.disconnect();
    this.cancelInvitation();
    logger.debug(`load peripheral: ${peripheral.id}`);
    const task = this.createAutoProvisioningAndBindingTask(peripheral);
    if (task) this.setAutoProvisioningAndBindingTask(task);
  }

  /** Nothing without an active network. */
  createAutoProvisioningAndBindingTask(
    peripheral: JoiningPeripheral,
    backup: NodeBackup | null = null,
  ): AutoProvisioningAndBindingTask | undefined {
    const { network } = this;
    if (!network) return undefined;
    const node = network.deviceStore.admission.nodeFromPeripheral(peripheral);
    return this.createTask(network, node, { type: 'id', id: peripheral.id }, backup);
  }

  setAutoProvisioningAndBindingTask(task: AutoProvisioningAndBindingTask): void {
    // One that still runs would take the link away from the new one.
    this.autoProvisioningAndBindingTask?.cancel();
    this.autoProvisioningAndBindingTask = task;
  }

  onPressStartSecureProvisioning(): void {
    this.startProvisioning();
  }

  /** Boxes are configured by their owners first, unless the full set-up is forced. */
  startProvisioning(forcesAutoBinding = false): void {
    const { network, autoProvisioningAndBindingTask: task } = this;
    // Who presses twice in a hurry means one start.
    if (!network || task?.state.type !== 'idle') return;
    task.setDeviceName(this.uiDeviceName);
    task.setRoomId(this.uiRoomId);
    network.link.disposeConnection();
    this.follow(task);
    const type = task.ctx.node.type ?? GENERIC_TYPE;
    task.start({ autoBindDevice: forcesAutoBinding || getNeedsAutoBinding(type) });
  }

  /** Goes on with a node whose set-up was cut off, with the name and the room that it was to have. */
  retryAutoBindAndConfiguration(node: MeshDbNode): void {
    const backup = Option.getOrNull(node.getBackup());
    const { network } = this;
    const { macBytes } = node;
    if (!backup || !network || !macBytes) {
      const problem = (!backup && 'no backup') || (!network && 'no network') || 'no macBytes';
      logger.error(`retry auto bind and configuration failed: ${problem}`);
      return;
    }
    const task = this.createTask(network, node, { type: 'macBytes', macBytes }, backup);
    this.setAutoProvisioningAndBindingTask(task);
    const taskState = { type: 'error', reason: 'bindingError' } as const;
    task.setState({ ...taskState, taskState });
    network.link.disposeConnection();
    this.follow(task);
    task.startAutoBindingAndSetup({ autoBindDevice: true, mayHaveLeft: true });
  }

  /**
   * An update has made a new device of the one that is being added. It joins again, as what it was to become; what
   * that is is stored under its new id before its old one goes.
   */
  async addAgain(peripheral: JoiningPeripheral): Promise<void> {
    const { network, autoProvisioningAndBindingTask: former } = this;
    if (!network || !former) return;
    try {
      const { node } = former;
      const id = peripheral.meshUUID ?? node.id;
      const known = Option.getOrNull(node.getBackup());
      const backup = network.deviceStore.ctx.backupStore.addBackup(
        id,
        known?.node ?? node.asKvoBackupJson,
        network.id,
        known?.name ?? former.provisioningDeviceName ?? undefined,
        known?.roomId ?? former.provisioningRoom ?? undefined,
      );
      const task = this.createAutoProvisioningAndBindingTask(peripheral, backup);
      if (!task) return;
      if (id !== node.id) await node.deleteNode();
      this.setAutoProvisioningAndBindingTask(task);
      this.setName(backup.name);
      this.setDeviceRoom(backup.roomId);
      this.startProvisioning(true);
    } catch (error) {
      logger.error('could not add the device again', error);
      former.setState({ type: 'error', reason: 'fatalError' });
    }
  }

  /** Prepares a change after which the device is another one: what it is now is kept until it has joined again. */
  loadAutoConfigAndBindingTask(device: Device, change: Change = {}): void {
    logger.debug(`load reconfiguration device ${device.id}`);
    const { network } = this;
    if (!network) return;
    const { configurationEffect, boxConfiguration = device.boxConfiguration } = change;
    if (!configurationEffect) {
      device.update({ plannedPorts: boxConfiguration.asKvoJson ?? [] });
      device.saveInBackground();
    }
    this.autoConfigAndBindingTask = new AutoConfigAndBindingTask({
      ...this.ctx,
      device,
      network,
      mayHaveLeft: configurationEffect !== undefined || !device.node.setupComplete,
      backup: device.node.createBackup(
        undefined,
        undefined,
        device.roomId ?? network.groupStore.getOrCreateDefaultRoom().id,
      ),
      ...change,
    });
  }

  startConfiguration(): void {
    const { autoConfigAndBindingTask: task } = this;
    if (!task) return;
    task.ctx.network.link.disposeConnection();
    this.configurationSubscription.unsubscribe();
    this.configurationSubscription = task.rxState.subscribe((state) => {
      if (state.type === 'complete' && state.reason === 'success') this.completeConfiguration(task);
    });
    task.start();
  }

  /** Lets a device show itself. Pressed again, it stops. */
  onPressStartInvitation(peripheral: JoiningPeripheral): void {
    logger.debug('start invitation');
    const { network, invitationTask: former } = this;
    if (!network) return;
    const isEnded = former?.isRunning && former.peripheralId === peripheral.id;
    // One that is still connecting would show itself later, besides the new one.
    former?.cancel();
    if (isEnded) {
      this.invitationTask = null;
      network.link.connect();
      return;
    }
    network.link.disconnect();
    const { connectionStore, bleMeshService } = this.ctx;
    const task = new IdentificationTask(
      {
        node: network.deviceStore.admission.nodeFromPeripheral(peripheral),
        connectionTask: connectionStore.createConnectionTaskForId(
          peripheral.id,
          'connect to a node to start invitation',
        ),
        networkKey: network.networkKey,
        bleMeshService,
      },
      INVITATION_TIME,
    );
    this.invitationTask = task;
    task.start();
  }

  cancelInvitation(): void {
    logger.debug('cancel invitation');
    this.invitationTask?.cancel();
  }

  private completeConfiguration({ ctx: { device, network } }: AutoConfigAndBindingTask): void {
    logger.debug('handle auto configuration success');
    this.ctx.networkStore.debug.addProvisioningLogPoint('auto configuration complete');
    device.node.deleteBackup();
    network.link.connect();
  }

  private get network(): Network | null {
    return this.ctx.networkStore.networkActive;
  }

  private createTask(
    network: Network,
    node: MeshDbNode,
    connectionTarget: JoiningTarget,
    backup: NodeBackup | null,
  ): AutoProvisioningAndBindingTask {
    return new AutoProvisioningAndBindingTask({ ...this.ctx, connectionTarget, backup, network, node });
  }

  private follow(task: AutoProvisioningAndBindingTask): void {
    this.provisioningSubscription.unsubscribe();
    this.provisioningSubscription = task.rxState.subscribe((state) => this.handleProvisioning(task, state));
  }

  private handleProvisioning(task: AutoProvisioningAndBindingTask, state: AutoProvisioningState): void {
    logger.debug(`provisioning state: ${state.type}`);
    if (state.type !== 'complete') return;
    this.complete(task, state.node).catch((error) => logger.error('could not store the end', error));
  }

  /** Name and room are the task's own: meanwhile others may have been entered for another device. */
  private async complete(task: AutoProvisioningAndBindingTask, node: MeshDbNode): Promise<void> {
    logger.debug('handle provisioning complete');
    this.ctx.networkStore.debug.addProvisioningLogPoint('provisioning complete');
    const { provisioningDeviceName: name, provisioningRoom: roomId } = task;
    if (name) node.primaryDevice?.setName(name);
    if (roomId) node.setRoomId(roomId);
    this.nodeToProvision = node;
    this.setName('');
    this.setDeviceRoom(null);
    task.ctx.network.link.connect();
    task.dispose();
    await node.save();
    node.deleteBackup();
  }
}
