import { Logger } from '@/core/logger/Logger';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { actsOnGroup } from '../groups/controlModules';
import type { Group } from '../groups/Group';
import type { NetworkModel } from './NetworkModel';

const logger = new Logger('network:leftovers');

const actsOnOthers = (target: ModuleTarget | null) => target !== null && target.type !== 'self';

/** Some inputs follow what happens to those that they control. Scenes are recalled in the group of all. */
const listensTo =
  (group: Group) =>
  ({ target, current }: DeviceModule): boolean =>
    [target, current].some((held) =>
      held?.type === 'scene' ? group.type === 'all' : actsOnGroup(held ?? null, group.id),
    );

/**
 * What devices hold of groups and scenes that were deleted, or that they have left, while nobody could tell them: they
 * listen to addresses, and their buttons send to some. It is cleared as soon as they can be reached.
 */
export class Leftovers {
  private lastRun: Promise<void> = Promise.resolve();

  constructor(private readonly network: NetworkModel) {}

  /** One device after another, until the connection ends. */
  clear(connection: AbortSignal): Promise<void> {
    this.lastRun = this.lastRun.then(async () => {
      for (const node of this.network.deviceStore.nodes) {
        if (connection.aborted) return;
        await this.clearOn(node).catch((error) => logger.debug('a device keeps what it held', error));
      }
    });
    return this.lastRun;
  }

  /** The addresses of groups that the node listens to and is no member of. */
  addressesOn(node: MeshDbNode): number[] {
    const heard = node.elements.flatMap(({ asKvoJson }) =>
      asKvoJson.models.flatMap(({ subscribe }) => subscribe),
    );
    return [...new Set(heard)]
      .map((text) => Number.parseInt(text, 16))
      .filter((address) => !this.isMember(node, address));
  }

  private isMember({ devices }: MeshDbNode, address: number): boolean {
    const group = this.network.groupStore.groups.find(({ addresses }) =>
      addresses.some(({ asNumber }) => asNumber === address),
    );
    return (
      group !== undefined &&
      devices.some((device) => group.hasDevice(device) || device.controls?.modules.some(listensTo(group)))
    );
  }

  private async clearOn(node: MeshDbNode): Promise<void> {
    if (!node.setupComplete) return;
    for (const address of this.addressesOn(node)) await unsubscribe(node, address);
    // Those that sleep are told when somebody configures them the next time.
    const controls = node.devices.filter(isControlDevice).filter(({ isBatteryDevice }) => !isBatteryDevice);
    for (const {
      controls: { modules },
    } of controls) {
      const released = modules.filter(({ target, current }) => !actsOnOthers(target) && this.isGone(current));
      for (const module of released)
        await module.controls.runConfiguration(module.configureTargetBehaviour());
    }
  }

  private isGone(target: ModuleTarget | null): boolean {
    const { groupStore, sceneStore } = this.network;
    if (target?.type === 'group') return !groupStore.findGroupById(target.groupId);
    return target?.type === 'scene' && !sceneStore.findSceneById(target.sceneId);
  }
}

async function unsubscribe({ elements }: MeshDbNode, address: number): Promise<void> {
  const text = encodeAddress(address);
  for (const model of elements.flatMap(({ models }) => models)) {
    if (model.subscribe.has(text)) await model.meshUnsubscribeModelAsync(address);
  }
}
