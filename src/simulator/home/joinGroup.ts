/*
 * Subscribes a device's models to a group by position: the catalogue's first list goes with the
 * first address, the second with the second and so on, and two further lists serve the elements
 * after the device's own.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isMovingType } from '@/catalogue/deviceTypes';
import { vendorMap } from '@/catalogue/vendorMap';
import type { NodeSetup } from './NodeSetup';
import type { AppDevice } from './seededDevices';

/** Makes a device listen to the four addresses of a room, or of the whole home, as the app does it. */
export function joinGroup(setup: NodeSetup, { type, address }: AppDevice, group: readonly number[]): void {
  const facts = vendorMap.get(type);
  // Of a moving type only the scene server listens, so that the group's scenes reach it through
  // these four lists but its switching and dimming do not.
  const isHeard = (id: number) => !isMovingType(type) || id === ModelId.mesh.SCENE_SERVER.asNumber;
  const listeners = [
    facts.groupSubscribeBindings,
    facts.groupSubscribeBindings2_multi2,
    facts.groupSubscribeBindings2_multi3,
    facts.groupSubscribeBindings3_multi4,
  ];
  for (const [role, models = []] of listeners.entries()) {
    for (const id of models.filter(isHeard)) setup.subscribe(ModelId.fromNumber(id), address, group[role]!);
  }
  for (const id of facts.groupSubscribeBindings3 ?? []) {
    setup.subscribe(ModelId.fromNumber(id), address + 2, group[0]!);
  }
  for (const id of facts.groupPublishBindings2 ?? []) {
    setup.publish(ModelId.fromNumber(id), address + 1, group[1]!, 0);
  }
}
