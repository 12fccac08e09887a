import { Cause, Exit } from 'effect';
import { action, makeObservable, observableRef } from 'mobx';
import { BehaviorSubject, skip } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import { runPromiseExit } from '@/core/runtime/linvoRuntime';
import type { ConnectionState } from '@/link/connection/ConnectionState';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import { ServiceUUID } from '@/link/scan/ServiceUUID';
import { taskLoggers } from '@/link/taskLoggers';
import type { Device } from '../model/Device';
import { answersThroughOthers } from '../tasks/answersThroughOthers';
import { type ConfigurationState, configurationStateDebugDescription } from './ConfigurationState';
import type { DeviceBoxConfiguration } from './DeviceBoxConfiguration';
import { type ConfigurationEffect, kvoConfiguration } from './kvoConfiguration';

export interface ConfigurationTaskContext {
  device: Device;
  connectionStore: Pick<ConnectionStore, 'createTaskForTarget' | 'whileConnectedTo'>;
  /** For a device that isn't a box. */
  configurationEffect?: ConfigurationEffect;
  /** What the box is to have; without it, what the app has noted of it. */
  boxConfiguration?: DeviceBoxConfiguration;
}

const nextLogger = taskLoggers(new Logger('task:configuration'), 'cfg');

/** A device that has power all the time tells of itself every second. */
const TIME_TO_BE_FOUND = 12_000;
/** A device that has taken its configuration and still doesn't leave the network has lost the message for that. */
const TIME_TO_LEAVE = 30_000;

/**
 * Connects to a device and gives it a configuration with which it becomes another one: it leaves the network, and
 * has to be added again. Its owner disposes the task once it is complete or has failed, and retries with a new one.
 */
export class ConfigurationTask {
  configurationState: ConfigurationState = { type: 'idle' };
  readonly rxState = new BehaviorSubject<ConfigurationState>(this.configurationState);
  readonly configurationTarget: DeviceBoxConfiguration;
  readonly configurationEffect: ConfigurationEffect;
  connectionTask: ConnectionTask | null = null;
  private run = new AbortController();
  private isLinkOver = false;
  private timer?: ReturnType<typeof setTimeout>;
  private readonly logger = nextLogger();

  constructor(readonly ctx: ConfigurationTaskContext) {
    const { device, configurationEffect, boxConfiguration = device.boxConfiguration } = ctx;
    this.configurationTarget = boxConfiguration.clone();
    this.configurationEffect =
      configurationEffect ??
      kvoConfiguration(this.configurationTarget, device, (state) => this.setState(state));
    makeObservable(this, { configurationState: observableRef, setState: action });
  }

  get device(): Device {
    return this.ctx.device;
  }

  start(_options?: object): void {
    this.logger.info('start configuration task');
    const { node, ctx } = this.device;
    const task = this.ctx.connectionStore.createTaskForTarget(
      ctx.deviceStore.returning.targetOf(node),
      'connect to the device which should be configured',
    );
    this.connectionTask = task;
    task.setRequiredServiceUUID(ServiceUUID.proxy);
    task.rxState.pipe(skip(1)).subscribe((state) => this.handleConnection(state));
    task.start(this.device.isBatteryDevice ? {} : { duration: TIME_TO_BE_FOUND });
  }

  cancel(): void {
    this.logger.info('cancel task');
    this.connectionTask?.cancel();
  }

  dispose(): void {
    this.logger.info('dispose');
    this.rxState.complete();
  }

  setState(state: ConfigurationState): void {
    const change = [this.configurationState, state].map(configurationStateDebugDescription).join(' -> ');
    this.logger.info(`set state: ${change}`);
    // From here on a lost connection is what the device was asked for.
    if (state.type === 'reconfiguringReset') this.connectionTask?.setDisableReconnection();
    this.configurationState = state;
    this.rxState.next(state);
  }

  private handleConnection(state: ConnectionState): void {
    if (state.type === 'connected') {
      void this.configure(state.peripheral.id);
    } else if (state.type === 'idle') {
      this.handleEnd(state);
    } else {
      this.run.abort();
      this.setState({ type: 'connecting', taskState: state });
    }
  }

  private async configure(peripheralId: string): Promise<void> {
    this.device.node.setProxyBleAddress(peripheralId);
    this.run = new AbortController();
    const { signal } = this.run;
    // Those of boxes tell themselves when it comes to that.
    if (this.ctx.configurationEffect) this.setState({ type: 'reconfiguringReset' });
    const exit = await runPromiseExit(this.configurationEffect, { signal });
    if (signal.aborted) return;
    if (Exit.isFailure(exit)) this.fail(Cause.squash(exit.cause));
    else if (this.isLinkOver) this.end({ type: 'complete' });
    else this.waitUntilDeviceLeaves();
  }

  private waitUntilDeviceLeaves(): void {
    this.connectionTask?.setCancled(true);
    this.setState({ type: 'reconfiguringComplete' });
    this.timer = setTimeout(() => this.fail('the device stays in the network'), TIME_TO_LEAVE);
  }

  private handleEnd(state: ConnectionState & { type: 'idle' }): void {
    const { type } = this.configurationState;
    if (type === 'reconfiguringComplete') {
      this.end({ type: 'complete' });
    } else if (state.reason === 'wrongService') {
      // It has left the network already, such as in an earlier attempt whose end got lost.
      if (state.advertisement.serviceUUID === ServiceUUID.provision) this.end({ type: 'complete' });
      else this.fail('wrong service, should be proxy service');
    } else if (type === 'reconfiguringReset') {
      // Whether the device has left or only lost the link shows by what it offers next.
      this.isLinkOver = true;
    } else if (state.reason === 'unknown' || state.reason === 'disconnect') {
      this.run.abort();
      this.setState({ type: 'connecting', taskState: state });
    } else {
      this.logger.error('handle connection error');
      void this.explain();
    }
  }

  private async explain(): Promise<void> {
    this.connectionTask?.dispose();
    const isIndirect = await answersThroughOthers(this.device, this.ctx.connectionStore);
    this.end({ type: 'error', reason: isIndirect ? 'indirect' : 'connectionError' });
  }

  private fail(error: unknown): void {
    this.logger.error('error while configuring device: ', error);
    this.end({ type: 'error', reason: 'bindingError', cause: error });
  }

  private end(state: ConfigurationState): void {
    clearTimeout(this.timer);
    this.run.abort();
    this.connectionTask?.dispose();
    this.setState(state);
  }
}
