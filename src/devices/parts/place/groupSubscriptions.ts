import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isMovingType } from '@/catalogue/deviceTypes';
import { vendorMap } from '@/catalogue/vendorMap';
import type { Group } from '@/network/groups/Group';

/** A model that listens to one of a group's addresses, on the first element from an offset on that has it. */
export interface GroupSubscription {
  modelId: ModelId;
  groupAddress: number;
  elementOffset: number;
}

/**
 * Which models of a device type listen to which address of a group. Rooms and the home switch lights and sockets: what
 * moves or opens follows nothing there but the scenes that somebody has put it into.
 */
export function groupSubscriptions(type: string, group: Group): GroupSubscription[] {
  const facts = vendorMap.get(type);
  const listenOn =
    (address: Group['multicastAddress'], elementOffset = 0) =>
    (model: number): GroupSubscription => ({
      modelId: ModelId.fromNumber(model),
      groupAddress: address.asNumber,
      elementOffset,
    });
  const subscriptions = [
    ...(facts?.groupSubscribeBindings ?? []).map(listenOn(group.multicastAddress)),
    ...(facts?.groupSubscribeBindings2_multi2 ?? []).map(listenOn(group.multicastAddress2)),
    ...(facts?.groupSubscribeBindings2_multi3 ?? []).map(listenOn(group.multicastAddress3)),
    ...(facts?.groupSubscribeBindings3_multi4 ?? []).map(listenOn(group.multicastAddress4)),
    ...(facts?.groupSubscribeBindings3 ?? []).map(listenOn(group.multicastAddress, 2)),
  ];
  return isSwitchedBy(type, group)
    ? subscriptions
    : subscriptions.filter(({ modelId }) => modelId.asNumber === ModelId.mesh.SCENE_SERVER.asNumber);
}

/** Whether a device of the type does what the whole group is told. */
export const isSwitchedBy = (type: string, group: Pick<Group, 'type'>): boolean =>
  group.type === 'group' || !isMovingType(type);
