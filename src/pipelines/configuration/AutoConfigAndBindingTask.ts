import isEqual from 'lodash/isEqual';
import { Subscription } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import { stdlib } from '@/core/stdlib/stdlib';
import {
  type ConfigurationState,
  configurationStateDebugDescription,
} from '@/devices/box/ConfigurationState';
import { ConfigurationTask, type ConfigurationTaskContext } from '@/devices/box/ConfigurationTask';
import type { Device } from '@/devices/model/Device';
import { taskLoggers } from '@/link/taskLoggers';
import type { Network } from '@/network/networks/Network';
import { PipelineTask } from '../PipelineTask';
import {
  AutoProvisioningAndBindingTask,
  type AutoProvisioningState,
  autoProvisioningStateDebugDescription,
} from '../provisioning/AutoProvisioningAndBindingTask';
import type { ProvisioningStoreContext } from '../provisioning/ProvisioningContext';

/** Only "complete" with the reason "success" is the end: the configuration alone leaves a device without network. */
export type AutoConfigState =
  | AutoProvisioningState
  | { type: 'configuration'; taskState: ConfigurationState }
  | { type: 'complete'; reason: 'configuration' }
  | { type: 'error'; reason: 'configurationError'; taskState: ConfigurationState };

/** What the device is to become. */
export type Change = Pick<ConfigurationTaskContext, 'configurationEffect' | 'boxConfiguration'>;

export interface AutoConfigContext extends ProvisioningStoreContext, Change {
  device: Device;
  /** In an earlier attempt. */
  mayHaveLeft: boolean;
  network: Network;
}

export function autoConfigStateDebugDescription(state: AutoConfigState): string {
  if (state.type === 'configuration')
    return `configuration/${configurationStateDebugDescription(state.taskState)}`;
  if (state.type === 'error' && state.reason === 'configurationError') return `error/${state.reason}`;
  if (state.type === 'complete' && state.reason === 'configuration') return `complete/${state.reason}`;
  return autoProvisioningStateDebugDescription(state);
}

const nextLogger = taskLoggers(new Logger('task:auto:config', { level: 'trace' }), 'acf');

const DEMO_CONFIGURATION_TIME = 2000;

/**
 * Makes a member of the network another device, such as a box with other ports or a switch with other keys: gives
 * it its configuration, adds it again, and restores its groups and scenes.
 */
export class AutoConfigAndBindingTask extends PipelineTask<AutoConfigState> {
  configurationTask: ConfigurationTask | null = null;
  autoProvisioningAndBindingTask: AutoProvisioningAndBindingTask | null = null;
  private autoProvisioningAndBindingTaskSubscription = new Subscription();
  private options: object = {};
  private mayHaveLeft: boolean;
  /** One that somebody has reset meanwhile hasn't heard of its new configuration. */
  private isTold = false;

  constructor(readonly ctx: AutoConfigContext) {
    super({ type: 'idle' }, nextLogger());
    this.mayHaveLeft = ctx.mayHaveLeft;
  }

  get autoConfiurationState(): AutoConfigState {
    return this.state;
  }

  /** What the device is now is kept until it has joined again. Nothing happens to it if the phone can't store that. */
  start(options: object = {}): void {
    this.logger.debug('start');
    this.options = options;
    try {
      this.device.node.backups.create();
    } catch (error) {
      this.logger.error('could not store what the device is', error);
      const taskState = { type: 'error', reason: 'bindingError', cause: error } as const;
      this.setState({ type: 'error', reason: 'configurationError', taskState });
      return;
    }
    this.isTold = false;
    // It is made anew when it joins.
    const { device } = this;
    const task = new ConfigurationTask({ ...this.ctx, device });
    this.configurationTask = task;
    task.rxState.subscribe((state) => this.handleConfiguration(state));
    task.start(options);
  }

  /** Ends the configuration. A device that has left the network for it joins again in any case. */
  cancel(): void {
    this.logger.debug('cancel');
    this.configurationTask?.cancel();
    if (this.mayHaveLeft) return;
    // Nothing has changed that would have to be made up for.
    const { device } = this.ctx;
    device.update({ plannedPorts: undefined });
    device.saveInBackground();
    device.node.backups.delete();
  }

  /** The device has joined again, and lacks only its place in the home: "Try again" makes up for that. */
  get canFinish(): boolean {
    return this.autoProvisioningAndBindingTask !== null && !this.device.node.setupComplete;
  }

  /** Continues the step that has failed. */
  retry(): void {
    this.logger.debug('retry');
    const { state, ctx } = this;
    const isLost = state.type === 'error' && state.reason === 'fatalError';
    if (state.type !== 'error' || (isLost && !this.canFinish)) return;
    ctx.network.deviceStore.returning.reconsider();
    if (isLost)
      this.autoProvisioningAndBindingTask?.startAutoBindingAndSetup({
        autoBindDevice: true,
        updatesFirst: false,
        mayHaveLeft: true,
      });
    else if (state.reason === 'configurationError') this.start(this.options);
    else this.autoProvisioningAndBindingTask?.retry();
  }

  /** In place of `start`, for devices that exist in the app alone. */
  async handleDemoConfiguration(): Promise<void> {
    const {
      e2eDemoStuckDeviceConfiguration: isStuck,
      e2eDemoFailDeviceConfiguration: fails,
      e2eDemoFatalDeviceConfiguration: isFatal,
    } = this.ctx.env.featureFlags;
    this.setState({ type: 'configuration', taskState: { type: 'idle' } });
    if (isStuck) return;
    if (fails) {
      const taskState = { type: 'error', reason: 'bindingError' } as const;
      this.setState({ type: 'error', reason: 'configurationError', taskState });
    } else if (isFatal) {
      this.setState({ type: 'error', reason: 'fatalError' });
    } else {
      await stdlib.promise.timeout(DEMO_CONFIGURATION_TIME);
      this.addAgain();
    }
  }

  protected describe(state: AutoConfigState): string {
    return autoConfigStateDebugDescription(state);
  }

  private get device(): Device {
    const { device } = this.ctx;
    return device.node.primaryDevice ?? device;
  }

  private handleConfiguration(taskState: ConfigurationState): void {
    if (taskState.type === 'reconfiguringReset') this.isTold = true;
    if (taskState.type === 'reconfiguringReset' || taskState.type === 'complete') this.mayHaveLeft = true;
    if (taskState.type === 'complete') {
      this.addAgain();
    } else if (taskState.type === 'error') {
      this.endConfiguration();
      this.setState({ type: 'error', reason: 'configurationError', taskState });
    } else {
      this.setState({ type: 'configuration', taskState });
    }
  }

  /** It is back, and still has the ports that it had. */
  private get isAsBefore(): boolean {
    const { boxConfiguration } = this.ctx;
    if (this.isTold || !boxConfiguration) return false;
    return !isEqual(this.device.boxConfiguration.asBytes(), boxConfiguration.asBytes());
  }

  private endConfiguration(): void {
    this.configurationTask?.dispose();
    this.configurationTask = null;
  }

  private addAgain(): void {
    this.endConfiguration();
    this.setState({ type: 'complete', reason: 'configuration' });
    const { device, network } = this.ctx;
    device.update({ plannedPorts: undefined });
    const { node } = device;
    const connectionTarget = network.deviceStore.returning.targetOf(node);
    const task = new AutoProvisioningAndBindingTask({ ...this.ctx, node, connectionTarget });
    this.autoProvisioningAndBindingTask = task;
    this.autoProvisioningAndBindingTaskSubscription.unsubscribe();
    this.autoProvisioningAndBindingTaskSubscription = task.rxState.subscribe((state) => {
      if (state.type === 'complete' && this.isAsBefore) this.start(this.options);
      else if (state.type !== 'idle') this.setState(state);
    });
    // An update can wait; a device that is only half set up can't.
    task.start({ autoBindDevice: true, updatesFirst: false });
  }
}
