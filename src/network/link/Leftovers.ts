import sortBy from 'lodash/sortBy';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Logger } from '@/core/logger/Logger';
import { attempt } from '@/core/runtime/attempt';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { isSwitchedBy } from '@/devices/parts/place/groupSubscriptions';
import { ONE_ROUND, regroup } from '@/devices/tasks/regroup';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { actsOnGroup } from '../groups/controlModules';
import type { Group } from '../groups/Group';
import type { Network } from '../networks/Network';

const { SCENE_SERVER } = ModelId.mesh;

const logger = new Logger('network:leftovers');

const actsOnOthers = (target: ModuleTarget | null) => target !== null && target.type !== 'self';

interface Subscription {
  /** Of the element. */
  index: number;
  modelId: string;
  address: number;
}

/** Some inputs follow what happens to those that they control. */
const listensTo =
  ({ id }: Group) =>
  ({ target, possible }: DeviceModule): boolean =>
    [target, ...possible].some((one) => actsOnGroup(one, id));

/**
 * What devices hold of groups, scenes and schedules that are gone, or that they have left, while nobody could tell them:
 * they listen to addresses, their buttons send to some, and their clocks switch them. It is cleared as soon as they can
 * be reached, and so is what another phone has set otherwise.
 */
export class Leftovers {
  private lastRun: Promise<void> = Promise.resolve();

  constructor(private readonly network: Network) {}

  /** One device after another, silent ones last, until the connection ends. */
  clear(connection: AbortSignal): Promise<void> {
    this.lastRun = this.lastRun.then(async () => {
      for (const node of sortBy(this.network.deviceStore.nodes, ({ isSilent }) => isSilent)) {
        if (connection.aborted) return;
        await this.clearOn(node).catch((error) => logger.debug('a device keeps what it held', error));
      }
    });
    return this.lastRun;
  }

  /** What the node listens to although it shouldn't. */
  strayOn(node: MeshDbNode): Subscription[] {
    return node.elements.flatMap(({ asKvoJson: { index, models } }) =>
      models.flatMap(({ modelId, subscribe }) =>
        subscribe
          .map((text) => ({ index, modelId, address: Number.parseInt(text, 16) }))
          .filter((subscription) => !this.isWanted(node, subscription)),
      ),
    );
  }

  private isWanted({ devices, meshAddress }: MeshDbNode, { index, modelId, address }: Subscription): boolean {
    const group = this.network.groupStore.findGroupAt(address);
    if (!group) return false;
    const moving = devices.find(
      ({ type, deviceMeshAddress }) =>
        !isSwitchedBy(type, group) && deviceMeshAddress.asNumber === meshAddress.asNumber + index,
    );
    if (moving)
      return group.members.has(moving) && ModelId.fromString(modelId).asNumber === SCENE_SERVER.asNumber;
    return devices.some(
      (device) => group.members.has(device) || device.controls?.modules.some(listensTo(group)),
    );
  }

  private async clearOn(node: MeshDbNode): Promise<void> {
    const { primaryDevice } = node;
    const isUpdated = await primaryDevice?.upkeep.endUpdate();
    // Who is silent is told once it is heard again, and keeps nobody waiting until then.
    if (!node.setupComplete || node.isSilent) return;
    // One that was moved while nobody could tell it. Where a new set-up is due, that puts it into its room.
    if (!node.needsNewSetup)
      await regroup(node.devices, this.network.groupStore.roomGroups, ONE_ROUND).process();
    await this.network.networkTaskScheduler.clocks.catchUp(node);
    for (const { index, modelId, address } of this.strayOn(node)) {
      const model = node.elements[index]?.getModel(ModelId.fromString(modelId));
      await model?.meshUnsubscribeModelAsync(address);
    }
    await this.network.sceneStore.clearLeftScenes(node.devices);
    for (const device of node.devices) await this.network.scheduleStore.upkeep.tidyUp(device);
    if (primaryDevice && (isUpdated || !primaryDevice.isBatteryDevice))
      await primaryDevice.upkeep.catchUpOnVersions();
    for (const device of node.devices) if (!device.isBatteryDevice) await device.settings.tellOpen();
    // Those that sleep are told when somebody configures them the next time.
    const controls = node.devices.filter(isControlDevice).filter(({ isBatteryDevice }) => !isBatteryDevice);
    for (const {
      controls: { modules },
    } of controls) {
      const released = modules.filter(
        ({ target, possible }) => !actsOnOthers(target) && possible.some(this.isGone),
      );
      for (const module of released)
        await module.controls.runConfiguration(module.configureTargetBehaviour());
      for (const module of modules.filter((one) => one.controls.isOutdated(one)))
        await module.controls.runConfiguration(attempt(() => module.controls.renew(module)));
    }
  }

  /** Those that can be told at once that the lamps of their scene have another address. */
  get outdatedModules(): DeviceModule[] {
    return this.network.deviceStore.devices
      .filter(isControlDevice)
      .filter(({ isBatteryDevice }) => !isBatteryDevice)
      .flatMap(({ controls }) => controls.modules.filter((module) => controls.isOutdated(module)));
  }

  private isGone = (target: ModuleTarget): boolean => {
    const { groupStore, sceneStore } = this.network;
    if (target.type === 'group') return !groupStore.findGroupById(target.groupId);
    return target.type === 'scene' && !sceneStore.findSceneById(target.sceneId);
  };
}
