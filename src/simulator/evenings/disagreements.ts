/*
 * Compares what the app believes about its network with what the simulated devices hold in memory,
 * and answers a sentence for each difference. Membership comes first: devices the app doesn't
 * know, and nodes that are no members. Then each claim about a known member is checked against
 * that device's subscriptions, outputs, scenes, schedule registers and publications. Nothing is
 * changed on either side, and an empty list means that no difference was found.
 */
import type { SimulatedDevice } from '../home/SimulatedDevice';
import type { Simulator } from '../home/Simulator';
import type { Claim, Owner } from './Owner';

/** A schedule register with this action does nothing. */
const NO_ACTION = 15;

interface StoredScene {
  number: number;
  values: readonly number[];
}

/**
 * 0xc001 becomes "c001"; a missing address becomes "nobody".
 */
const hex = (address: number | undefined) => address?.toString(16) ?? 'nobody';

/** Whatever the app says and the devices don't do. */
export function disagreements(owner: Owner, simulator: Simulator): string[] {
  const { network, deviceStore } = owner.app;
  // A device in another network, or in none, is no member, even if the app still lists its
  // address.
  const members = simulator.devices.filter(
    ({ record }) => record.node && record.node.networkKey === network.networkKey,
  );
  const known = new Map(deviceStore.nodes.map((node) => [node.meshAddress.asNumber, node]));
  const strangers = members.filter(({ address }) => !known.has(address!));
  const ghosts = [...known].filter(([address]) => !members.some((member) => member.address === address));
  return [
    ...strangers.map(({ name }) => `${name} is a member, and the app doesn't know it`),
    ...ghosts.map(([, node]) => `the app lists ${node.primaryDevice?.name}, which is no member`),
    ...members.flatMap((member) => {
      // A stranger has no claims, so it is reported once above and not again for everything it
      // holds.
      const claims = (known.get(member.address!)?.devices ?? []).map((device) => owner.claimOf(device));
      return claims.flatMap((claim) => differences(claim, claims, member));
    }),
  ];
}

/**
 * Needs all claims about the member, because where one part ends depends on where the next begins.
 */
function differences(claim: Claim, all: readonly Claim[], member: SimulatedDevice): string[] {
  const { name, groups, scenes, schedules, buttons } = claim;
  const { models, states } = member.record.memory;
  const output = member.parts.flatMap(({ outputs }) => outputs);
  // A box shares its first element with what is on its first port.
  const parts = all.filter(
    ({ address }, index) => all.findLastIndex((other) => other.address === address) === index,
  );
  // Of several claims with one address only the last is kept. With addresses 5, 5 and 6, the first
  // claim is dropped, answers nothing, and the others take positions 0 and 1.
  const position = parts.indexOf(claim);
  if (position < 0) return [];
  const first = claim.address - member.address!;
  const next = parts.map(({ address }) => address).filter((address) => address > claim.address);
  // A part reaches up to the next claimed address, the last one to the end of the device. With a
  // member at 0x10 that has 4 elements and claims at 0x10 and 0x12, the first owns elements 0 and
  // 1, the second 2 and 3.
  const end = next.length > 0 ? Math.min(...next) - member.address! : member.elementCount;
  const own = Object.entries(models).filter(([key]) => {
    // The key starts with the element's number; parseInt ignores what follows it.
    const element = Number.parseInt(key, 10);
    return element >= first && element < end;
  });
  const listensTo = new Set(own.flatMap(([, { subscribe }]) => subscribe));
  const texts: string[] = [];
  // The map holds groups to listen to and groups to have left. A subscription to a group that
  // isn't in it goes unreported.
  for (const [address, isMember] of groups) {
    if (isMember && !listensTo.has(address))
      texts.push(`${name} doesn't listen to its group ${hex(address)}`);
    if (!isMember && listensTo.has(address)) texts.push(`${name} still listens to the group ${hex(address)}`);
  }
  const light = output[position];
  if (light && light.isOn !== claim.isOn) {
    texts.push(`${name} is ${light.isOn ? 'on' : 'off'}, and the app says the opposite`);
  }
  // The stored states count from 1, positions from 0.
  const number = position + 1;
  const held = (states[`scenes ${number}`] as { scenes: StoredScene[] } | undefined)?.scenes ?? [];
  for (const [scene, values] of scenes) {
    const stored = held.find((one) => one.number === scene)?.values;
    if (!stored) texts.push(`${name} doesn't know scene ${scene}`);
    else if (values.some((value, index) => value !== stored[index]))
      texts.push(`${name} shows ${stored} in scene ${scene}, and the app says ${values}`);
  }
  for (const stored of held) {
    if (!scenes.has(stored.number)) texts.push(`${name} still holds scene ${stored.number}`);
  }
  const registers = Object.entries(states[`schedules ${number}`] ?? {}) as [string, { action: number }][];
  for (const [index, action] of schedules) {
    // A register that isn't there equals one with NO_ACTION.
    const stored = registers.find(([key]) => Number(key) === index)?.[1].action ?? NO_ACTION;
    if (stored !== action) texts.push(`${name} holds action ${stored} in register ${index}, not ${action}`);
  }
  for (const [index, { action }] of registers) {
    if (action !== NO_ACTION && !schedules.has(Number(index)))
      texts.push(`${name} still follows a schedule in register ${index}`);
  }
  for (const button of buttons) {
    const element = button.address - member.address!;
    // Publications to 0xff00 and above don't count as talking to anybody.
    const told = Object.entries(models)
      .filter(([key]) => Number.parseInt(key, 10) === element)
      .flatMap(([, { publish }]) => (publish && publish.address < 0xff00 ? [publish.address] : []));
    // Without a target the button must talk to nobody. With one, it is enough that the target is
    // among the addresses.
    const isRight = button.target === undefined ? told.length === 0 : told.includes(button.target);
    if (!isRight) {
      texts.push(
        `${name}, ${button.name}: talks to ${told.map(hex)}, and the app says ${hex(button.target)}`,
      );
    }
  }
  return texts;
}
