import sortBy from 'lodash/sortBy';
import { action, makeObservable, observableRef } from 'mobx';
import { defer } from 'rxjs';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { getNeedsAttention, isMovingType } from '@/catalogue/deviceTypes';
import { Logger } from '@/core/logger/Logger';
import { attempt } from '@/core/runtime/attempt';
import { untilDone } from '@/core/services/work';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import type { NetworkConfiguration } from '../parts/DeviceUpkeep';
import { Process, type ProcessStep } from '../tasks/Process';
import { Task } from '../tasks/Task';
import { TaskStore } from '../tasks/TaskStore';
import type { DeviceStore } from './DeviceStore';

const { TIME_CLIENT } = ModelId.mesh;
const ALL_NODES = 0xffff;

const logger = new Logger('deviceAdvancedConfigurationStore');

const stepFor = (device: Device, work: () => Promise<unknown>): ProcessStep<Device> => ({
  uiContext: device,
  task: attempt(work),
});

const taskOf = (work: () => Promise<unknown>) => new Task(defer(() => untilDone(work())));

/** Two runs must not write to one device at a time: the older value could come last. Nobody waits for silent devices. */
function successor(former: Process<Device> | null | undefined, steps: readonly ProcessStep<Device>[]) {
  const process = new Process(sortBy(steps, ({ uiContext }) => uiContext.node.isSilent));
  return former ? process.replace(former) : process;
}

/** Brings the network's own settings to its devices. A run that replaces another one ends it. */
export class NetworkWideSettings {
  /** Makes fewer devices of large groups talk. */
  readonly otimizingTasks = new TaskStore();
  /** The last run that wrote how devices send and pass on messages. */
  configurationProcess: Process<Device> | undefined;
  /** The last run over the power-up settings; it may still wait to be started. */
  powerSettingsProcess: Process<Device> | null = null;

  constructor(private readonly store: DeviceStore) {
    makeObservable(this, { powerSettingsProcess: observableRef, setPowerSettingsProcess: action });
  }

  /** They keep what saves their battery, and a run would wait for each of them until somebody presses its buttons. */
  get sleepingDevices(): Device[] {
    return this.wantedDevices.filter(({ type }) => getNeedsAttention(type));
  }

  /** Lamps and plugs that do after a power cut what their maker wants. */
  get devicesWithoutPowerSetting(): Device[] {
    return this.store.devices.filter(
      ({ type, isControllable, isPowerManagementSupported }) =>
        isControllable && !isMovingType(type) && !isPowerManagementSupported,
    );
  }

  /**
   * How devices send, pass on messages and ask for the time, all but those that sleep. The process is there when this
   * returns; the promise settles when it has ended.
   */
  configureAllConnectionParameters = (): Promise<void> => {
    const { network } = this.store;
    const configuration: NetworkConfiguration = {
      networkTransmitCount: network.settings.defaultNetworkTransmissionCount,
      networkTransmitInterval: network.settings.defaultNetworkTransmissionInterval,
      relayCount: network.settings.defaultRelayCount,
      relayInterval: network.settings.defaultRelayInterval,
    };
    const timeToLive = network.settings.defaultTimeClientTTL;
    const steps = this.wantedDevices
      .filter(({ type }) => !getNeedsAttention(type))
      .map((device) =>
        stepFor(device, async () => {
          if (device.isRealDevice) await device.upkeep.setNetworkConfig(configuration);
          if (asksForTime(device)) await directTimeClient(device, timeToLive);
        }),
      );
    this.configurationProcess = successor(this.configurationProcess, steps);
    return this.configurationProcess.process();
  };

  configureAllPowerSettings = (): Promise<void> => this.preparePowerSettings().process();

  /** The same, prepared for later. */
  updateAllPowerSettings = (): void => {
    this.preparePowerSettings();
  };

  setPowerSettingsProcess(process: Process<Device> | null): void {
    if (process !== this.powerSettingsProcess) this.powerSettingsProcess?.cancel();
    this.powerSettingsProcess = process;
  }

  /** In large groups, a few lights of each kind go on telling what they do; the others fall silent. */
  onStartOptimizingTasks(groups: readonly Group[], devices: readonly Device[]): void {
    logger.debug(`optimize groups of ${devices.length} devices`);
    const largeGroups = groups.filter(({ members }) => members.needOptimization);
    const talking = new Set<string>();
    const tasks: Task[] = [];
    for (const group of largeGroups) {
      const chosen: string[] = [];
      for (const device of group.members.devices) {
        if (talking.has(device.id)) continue;
        // Those that are about to tell another group are lost to this one.
        const alike = group.members
          .deviceTypePublishing(device, chosen)
          .filter((id) => chosen.includes(id) || !talking.has(id));
        // One that talks already goes on, unless there are enough before it.
        const others = alike.includes(device.id) ? alike.indexOf(device.id) : alike.length;
        if (others >= device.network.settings.shouldPublishStatusToGroupCount) continue;
        tasks.push(taskOf(() => device.membership.publishToGroup(group)));
        talking.add(device.id);
        chosen.push(device.id);
      }
    }
    for (const device of new Set(largeGroups.flatMap(({ members }) => members.devices))) {
      if (!talking.has(device.id)) tasks.push(taskOf(() => device.models.unpublishModels()));
    }
    this.otimizingTasks.cancel();
    this.otimizingTasks.loadTasks(tasks);
    this.otimizingTasks.start();
  }

  abortOptimizingTasks(): void {
    this.otimizingTasks.cancel();
  }

  /** The network is closed. */
  dispose(): void {
    this.configurationProcess?.cancel();
    this.powerSettingsProcess?.cancel();
    this.otimizingTasks.cancel();
  }

  /** Those that send messages of their own, or ask for the time. */
  private get wantedDevices(): Device[] {
    const { realDevices, devices } = this.store;
    return [...new Set([...realDevices, ...devices.filter(asksForTime)])];
  }

  private preparePowerSettings(): Process<Device> {
    const { devices } = this.store;
    const steps = devices
      .filter(({ isPowerManagementSupported }) => isPowerManagementSupported)
      .map((device) => stepFor(device, () => device.power.followNetwork()));
    const process = successor(this.powerSettingsProcess, steps);
    this.setPowerSettingsProcess(process);
    return process;
  }
}

const asksForTime = (device: Device): boolean =>
  device.hasModelAt(device.deviceMeshAddress.asNumber, TIME_CLIENT);

/** Whom a device that wants to know the time asks: everybody within so many steps, or nobody. */
async function directTimeClient(device: Device, ttl: number): Promise<void> {
  const address = device.deviceMeshAddress.asNumber;
  if (ttl === 0) {
    await device.models.unpublishModelAsync(TIME_CLIENT, address);
    return;
  }
  await device.models.publishModelAsync(TIME_CLIENT, ALL_NODES, address, {
    ...ONCE,
    // The setting counts the nodes on the way; on the air, 0 reaches the first of them.
    publishTtl: ttl === 1 ? 0 : ttl,
  });
}
