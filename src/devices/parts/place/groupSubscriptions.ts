import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { vendorMap } from '@/catalogue/vendorMap';
import type { GroupMembership } from '@/network/groups/GroupMembership';

/** A model that listens to one of a group's addresses, on the first element from an offset on that has it. */
export interface GroupSubscription {
  modelId: ModelId;
  groupAddress: number;
  elementOffset: number;
}

/** Which models of a device type listen to which address of a group. */
export function groupSubscriptions(type: string, group: GroupMembership): GroupSubscription[] {
  const facts = vendorMap.get(type);
  const listenOn =
    (address: GroupMembership['multicastAddress'], elementOffset = 0) =>
    (model: number): GroupSubscription => ({
      modelId: ModelId.fromNumber(model),
      groupAddress: address.asNumber,
      elementOffset,
    });
  return [
    ...(facts?.groupSubscribeBindings ?? []).map(listenOn(group.multicastAddress)),
    ...(facts?.groupSubscribeBindings2_multi2 ?? []).map(listenOn(group.multicastAddress2)),
    ...(facts?.groupSubscribeBindings2_multi3 ?? []).map(listenOn(group.multicastAddress3)),
    ...(facts?.groupSubscribeBindings3_multi4 ?? []).map(listenOn(group.multicastAddress4)),
    ...(facts?.groupSubscribeBindings3 ?? []).map(listenOn(group.multicastAddress, 2)),
  ];
}
