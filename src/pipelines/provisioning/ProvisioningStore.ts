import { action, actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import { Subscription } from 'rxjs';
import { getNeedsAutoBinding } from '@/catalogue/deviceTypes';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { Logger } from '@/core/logger/Logger';
import type { Device } from '@/devices/model/Device';
import type { JoiningPeripheral } from '@/devices/store/DeviceAdmission';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '@/network/networks/Network';
import { AutoConfigAndBindingTask, type Change } from '../configuration/AutoConfigAndBindingTask';
import { AutoProvisioningAndBindingTask, type AutoProvisioningState } from './AutoProvisioningAndBindingTask';
import { IdentificationTask } from './IdentificationTask';
import type { ProvisioningStoreContext } from './ProvisioningContext';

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
    const own = this.autoProvisioningAndBindingTask?.node.primaryDevice?.id;
    return (
      this.network?.deviceStore.devices.every(({ id, name: other }) => other !== name || id === own) ?? false
    );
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
    this.network?.deviceStore.returning.rollCall.stop();
    this.network?.link.connect();
  }

  /** A device that was here before is proposed as it was. */
  proposePlace(name: string): void {
    const { network, autoProvisioningAndBindingTask: task } = this;
    const isKnown = task && network?.deviceStore.nodes.includes(task.node);
    const former = isKnown ? task.node.primaryDevice : undefined;
    this.setName(former?.name || name);
    if (former?.roomId) this.setDeviceRoom(former.roomId);
    else this.preSelectFirstRoom();
  }

  preSelectFirstRoom(): void {
    const room = this.network?.groupStore.roomGroups[0];
    if (room) this.setDeviceRoom(room.id);
  }

  setName(name: string): void {
    this.uiDeviceName = name;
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
    logger.debug(`load peripheral: ${peripheral.id}`);
    // The connection tells which devices are still there, so that the new one is none of them.
    const task = this.createAutoProvisioningAndBindingTask(peripheral);
    const { network } = this;
    network?.link.disconnect();
    network?.deviceStore.returning.begin();
    this.cancelInvitation();
    if (!task) return;
    this.setAutoProvisioningAndBindingTask(task);
    // While one that was here before gets its name, the phone finds out whether it has left.
    if (network?.deviceStore.nodes.includes(task.node))
      void network.deviceStore.returning.rollCall.hasLeft(task.node);
  }

  /** For a known `node`, or whichever the device is. Nothing without an active network, or for a node of another one. */
  createAutoProvisioningAndBindingTask(
    peripheral: JoiningPeripheral,
    node = this.nodeFor(peripheral),
  ): AutoProvisioningAndBindingTask | undefined {
    const { network } = this;
    if (!network || node?.network !== network) return undefined;
    const { id, meshUUID: uuid } = peripheral;
    return new AutoProvisioningAndBindingTask({
      ...this.ctx,
      connectionTarget: { type: 'id', id, meshUUID: uuid },
      uuid,
      network,
      node,
    });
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
    task.setDeviceName(this.uiDeviceName.trim());
    task.setRoomId(this.uiRoomId);
    network.link.disposeConnection();
    this.follow(task);
    const { type = GENERIC_TYPE, devices, primaryDevice } = task.node;
    // What is on the ports of a box that was here before comes back with it, and what it was given for them.
    const hasPorts = devices.length > 1 || Boolean(primaryDevice?.boxConfiguration.config.length);
    const needsBinding = getNeedsAutoBinding(type) || hasPorts;
    task.start({ autoBindDevice: forcesAutoBinding || needsBinding });
  }

  /** Goes on with a node whose set-up was cut off, wherever it is by now. */
  retryAutoBindAndConfiguration(node: MeshDbNode): void {
    const { network } = this;
    if (!network) {
      logger.error('retry auto bind and configuration failed: no network');
      return;
    }
    const { returning } = network.deviceStore;
    returning.begin();
    const connectionTarget = returning.targetOf(node);
    const task = new AutoProvisioningAndBindingTask({ ...this.ctx, connectionTarget, network, node });
    this.setAutoProvisioningAndBindingTask(task);
    const taskState = { type: 'error', reason: 'bindingError' } as const;
    task.setState({ ...taskState, taskState });
    network.link.disposeConnection();
    this.follow(task);
    task.startAutoBindingAndSetup({ autoBindDevice: true, mayHaveLeft: true });
  }

  /** An update has made a new device of the one that is being added. It joins again, as what it is called by now. */
  addAgain(peripheral: JoiningPeripheral): void {
    const node = this.autoProvisioningAndBindingTask?.node;
    const task = this.createAutoProvisioningAndBindingTask(peripheral, node);
    if (!task) return;
    this.setName('');
    this.setDeviceRoom(null);
    this.setAutoProvisioningAndBindingTask(task);
    this.startProvisioning(true);
  }

  /** Prepares a change after which the device is another one. */
  loadAutoConfigAndBindingTask(device: Device, change: Change = {}): void {
    logger.debug(`load reconfiguration device ${device.id}`);
    const { network } = this;
    if (!network) return;
    network.deviceStore.returning.begin();
    const { configurationEffect, boxConfiguration = device.boxConfiguration } = change;
    const mayHaveLeft = !device.node.setupComplete;
    if (!configurationEffect) {
      device.update({ plannedPorts: boxConfiguration.asKvoJson ?? [] });
      device.saveInBackground();
    }
    this.autoConfigAndBindingTask = new AutoConfigAndBindingTask({
      ...this.ctx,
      device,
      network,
      mayHaveLeft,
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
    network.deviceStore.returning.rollCall.stop();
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
    // The device ends it after a while.
    task.rxState.subscribe(({ type }) => {
      if (type === 'error' && task === this.invitationTask) network.link.connect();
    });
    task.start();
  }

  cancelInvitation(): void {
    logger.debug('cancel invitation');
    this.invitationTask?.cancel();
  }

  private completeConfiguration({ ctx: { device, network } }: AutoConfigAndBindingTask): void {
    logger.debug('handle auto configuration success');
    this.ctx.networkStore.debug.addProvisioningLogPoint('auto configuration complete');
    device.node.backups.delete();
    network.link.connect();
  }

  private get network(): Network | null {
    return this.ctx.networkStore.networkActive;
  }

  private nodeFor(peripheral: JoiningPeripheral): MeshDbNode | undefined {
    const { admission, returning } = this.network?.deviceStore ?? {};
    return returning?.nodeOf(peripheral) ?? admission?.nodeFromPeripheral(peripheral);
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

  private async complete(task: AutoProvisioningAndBindingTask, node: MeshDbNode): Promise<void> {
    logger.debug('handle provisioning complete');
    this.ctx.networkStore.debug.addProvisioningLogPoint('provisioning complete');
    this.setName('');
    this.setDeviceRoom(null);
    task.ctx.network.link.connect();
    task.dispose();
    await node.save();
    node.backups.delete();
  }
}
