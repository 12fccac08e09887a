/*
 * Puts what the app believes about the home and what the simulated devices hold into the same
 * words, and answers a sentence for whatever differs; an empty list means that both agree. The
 * devices that the app has for a member are first given their share of its elements. Then the
 * owner's account of a device is compared with the facts read from those elements, except for what
 * is still open. A second check is stricter: nothing may be left unfinished, and the app's lists
 * may not point to anything gone.
 */
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from '@/devices/model/Device';
import { isScheduledDevice } from '@/devices/parts/DeviceSchedules';
import { isFull } from '@/network/schedules/planRegisters';
import { SceneServer } from '../../devices/behaviours/SceneServer';
import { SchedulerServer } from '../../devices/behaviours/SchedulerServer';
import type { Element } from '../../devices/Element';
import { toNumber } from '../../devices/littleEndian';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import type { Simulator } from '../../home/Simulator';
import { type Facts, fact } from './facts';
import type { Button, Owner } from './Owner';
import type { StrangersPlans } from './strangersPlans';

const { GENERIC_ON_OFF_CLIENT, SCENE_CLIENT } = ModelId.mesh;

/** Whatever the app says and the devices don't do, or the other way round. */
export function disagreements(owner: Owner, home: Simulator, plans: StrangersPlans): string[] {
  const { network, deviceStore } = owner.app;
  // Membership is read from the device's own record, not from the app, so a device with another
  // network key, or without a node, drops out here.
  const members = home.devices.filter(({ record }) => record.node?.networkKey === network.networkKey);
  const known = new Map(deviceStore.nodes.map((node) => [node.meshAddress.asNumber, node]));
  // Of these the app knows that they may have joined when it ended.
  const expected = new Set(network.bleMeshLibrary.perhapsJoinedDevices.map(({ address }) => address));
  return [
    ...owner.unwantedChoices,
    ...owner.complaints,
    ...members
      .filter(({ address }) => !known.has(address!) && !expected.has(address!))
      .map(({ name }) => `${name} is a member, and the app doesn't know it`),
    ...[...known]
      .filter(
        // One whose set-up was cut off may have left for it.
        ([address, node]) => node.setupComplete && !members.some((member) => member.address === address),
      )
      .map(([, { primaryDevice }]) => `The app lists ${primaryDevice?.name}, which is no member`),
    ...members.flatMap((member) => {
      const node = known.get(member.address!);
      // What isn't set up yet is said to be so, and what the former app has left is offered an update.
      return node?.setupComplete && !node.hasUpdateToCome
        ? differences(owner, plans, member, node.devices)
        : [];
    }),
  ];
}

/** What is left although the home is well, and everything that the app offers has been finished. */
export function loose(owner: Owner): string[] {
  const { network, deviceStore } = owner.app;
  const { groupStore, sceneStore } = network;
  const lists = [
    ...groupStore.groups.map(({ name, members }) => ({ name, ids: members.ids })),
    ...sceneStore.basicScenes.map(({ name, deviceSettings }) => ({ name, ids: Object.keys(deviceSettings) })),
  ];
  return [
    ...deviceStore.nodes
      .filter(({ setupComplete }) => !setupComplete)
      .map(({ primaryDevice }) => `The set-up of ${primaryDevice?.name} is never finished`),
    ...deviceStore.devices.flatMap((device) =>
      [...owner.accountOf(device).open].map((fact) => `${device.name}, ${fact} is never settled`),
    ),
    ...lists.flatMap(({ name, ids }) =>
      ids.filter((id) => !deviceStore.findById(id)).map((id) => `${name} lists ${id}, which is gone`),
    ),
    ...owner.lamps.flatMap((lamp) => {
      const rooms = owner.rooms.filter((room) => room.members.has(lamp));
      // No room is as wrong as two, and a single room must also be the one in the lamp's roomId.
      const isAtHome = rooms.length === 1 && rooms[0]!.id === lamp.roomId;
      return isAtHome ? [] : [`${lamp.name} follows ${rooms.length} rooms: ${rooms.map(({ name }) => name)}`];
    }),
    ...owner.schedules
      .filter(({ active }) => active)
      .flatMap(({ name, entryIds, devices }) =>
        deviceStore.devices.filter(isScheduledDevice).flatMap((device) => {
          // One entry of the schedule on the device is enough to count as held. Comparing two
          // booleans finds devices that should have let go as well as those that lack the
          // schedule.
          const isHeld = entryIds.some((id) => device.schedules.scheduleInfo({ id }));
          const isWanted = devices.includes(device) && !isFull(device.schedules, entryIds);
          return isHeld === isWanted ? [] : [`${device.name} ${isHeld ? 'still follows' : 'lacks'} ${name}`];
        }),
      ),
    ...owner.schedules
      .filter(({ target }) => 'groupId' in target && !groupStore.findGroupById(target.groupId))
      .map(({ name }) => `${name} is for a group that is gone`),
  ];
}

/** Each device of a member, and the elements that are its own. */
export function elementsOf(member: SimulatedDevice, devices: readonly Device[]) {
  const addresses = devices.map(({ deviceMeshAddress }) => deviceMeshAddress.asNumber - member.address!);
  return devices.flatMap((device, index) => {
    const first = addresses[index]!;
    // A box shares its first element with what is on its first port, and does nothing itself.
    if (addresses.lastIndexOf(first) !== index) return [];
    // The elements reach up to the next higher offset, in whatever order the devices come. With
    // offsets 0, 0, 1, 2 and four elements, the first device is dropped as the box, the second
    // gets element 0, the third element 1, and the last one elements 2 and 3.
    const end = Math.min(...addresses.filter((address) => address > first), member.elementCount);
    return [{ device, elements: member.elements.slice(first, end) }];
  });
}

function differences(
  owner: Owner,
  plans: StrangersPlans,
  member: SimulatedDevice,
  devices: readonly Device[],
): string[] {
  return elementsOf(member, devices).flatMap(({ device, elements }) => {
    const { facts, open, past, buttons } = owner.accountOf(device);
    const held = factsOf(member, elements, buttons);
    // A port that always has power may have a stranger's address.
    const theirs = isScheduledDevice(device) ? plans.get(device.deviceMeshAddress.asNumber) : undefined;
    // A stranger's plan replaces the app's word for that register before anything is compared. A
    // register without an entry counts as open, so whatever the device holds there is accepted.
    for (const [index, time] of theirs ?? []) {
      if (time) facts.set(fact.register(index), fact.planned(time));
      else open.add(fact.register(index));
    }
    // The names of both sides are joined, so that a fact which only one of them has is found too.
    return [...new Set([...facts.keys(), ...held.keys()])]
      .filter((name) => !open.has(name) && !past.has(name) && facts.get(name) !== held.get(name))
      .map((name) => {
        const [said, done] = [facts.get(name), held.get(name)].map((value) => value ?? 'nothing');
        return `${device.name}, ${name}: the app says ${said}, the device ${done}`;
      });
  });
}

/** What the device holds on some of its elements. */
function factsOf(member: SimulatedDevice, elements: readonly Element[], buttons: readonly Button[]): Facts {
  const facts: Facts = new Map();
  for (const { models, behaviours } of elements) {
    for (const address of models.flatMap(({ subscriptions }) => subscriptions)) {
      facts.set(fact.group(address), 'a member');
    }
    for (const behaviour of behaviours) {
      if (behaviour instanceof SceneServer) {
        // Values of 65535, 0, 0 become "65535", so zeros at the end make no difference.
        for (const { number, values } of behaviour.stored) facts.set(fact.scene(number), fact.light(values));
      }
      if (behaviour instanceof SchedulerServer) {
        for (const [index, entry] of behaviour.planned) facts.set(fact.register(index), fact.planned(entry));
      }
    }
  }
  for (const { id, element: address, isForScene, ends, sceneCount } of buttons) {
    const element = member.elements[address - member.address!];
    const [group, recipient] = [GENERIC_ON_OFF_CLIENT, SCENE_CLIENT].map(
      (model) => element?.model(model)?.settings.publish?.address,
    );
    const sceneIds = element?.property(KvoPropertyId.SceneIds)?.read?.([]) ?? [];
    const scene = toNumber(sceneIds, 1);
    if (sceneCount > 0) {
      // The numbers lie two bytes apart after one leading byte: three buttons are read at 1, 3 and
      // 5. Their order counts, since the list is compared as text.
      const scenes = Array.from({ length: sceneCount }, (_, button) => toNumber(sceneIds, 1 + 2 * button));
      facts.set(fact.scenesOf(id), String(scenes));
    }
    if (ends) {
      // An empty `ends` means that nothing may be published to a group; otherwise one of the
      // listed addresses will do. A wrong target is named in the fact, with 0 for none, so that it
      // can't equal the expected words.
      const isRight = group ? ends.includes(group) : ends.length === 0;
      facts.set(fact.endOf(id), isRight ? fact.itsLamps : fact.switches(group ?? 0));
    }
    // For a scene button the group is only where "off" goes, so it mustn't count as what the
    // button switches. Without a group, or without both a recipient and a scene number, no fact is
    // set, and the device is said to do "nothing".
    if (group && !isForScene) facts.set(fact.button(id), fact.switches(group));
    else if (recipient && scene && isForScene) facts.set(fact.button(id), fact.recalls(scene));
  }
  return facts;
}
