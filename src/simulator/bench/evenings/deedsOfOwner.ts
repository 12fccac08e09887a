/*
 * Supplies the deeds an owner can do, keyed by name, each built from the surroundings and a source
 * of chance. A deed first yields an idea, which pairs a sentence for the diary with a function
 * that does the work, or yields nothing when the home lacks what it needs. The caller runs that
 * function later, possibly after waiting, so building an idea must leave the home as it is. Random
 * choices are mostly drawn while the idea is built, which lets the sentence tell what the work
 * will use. Simulated hardware is looked up only once the work starts, since the home may have
 * changed by then.
 */
import { Time } from '@internationalized/date';
import {
  getFirmwareVersion,
  getLatestFirmware,
  getOtaNotSupported,
  isActuator,
} from '@/catalogue/deviceTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { RemoteControls } from '@/devices/families/remotes/RemoteControls';
import type { Device } from '@/devices/model/Device';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import type { Comeback, SimulatedDevice } from '../../home/SimulatedDevice';
import type { Simulator } from '../../home/Simulator';
import type { Chance } from './Chance';
import { type Deed, namesOf } from './Deed';
import { pausesOf, tapAgain, textOf } from './tapAgain';

/**
 * addDevice picks from these with anyOf and uses the result unchecked, so the list must not be
 * empty.
 */
const NEW_DEVICES: readonly DeviceType[] = [
  'com.orvanta.led.white',
  'de.rozize.zen',
  'com.orvanta.zentrio.esp.rgb.1c',
  'com.generic.led.multiwhite',
  'com.orvanta.socket.actuator',
  'com.orvanta.wallswitch',
  'com.orvanta.remote',
  'com.orvanta.furniture.sensor.mains',
];

/**
 * Set on the simulated hardware before an update starts; updateDevice draws one, updateRoom a
 * whole series.
 */
const COMEBACKS: readonly Comeback[] = ['as a member', 'as a new device', 'as a stranger', 'silent'];

/** Nothing for a device that the app has no firmware for. */
function oldFirmwareOf(type: string): string | undefined {
  // The whole last number becomes 0, so 1.4.12 gives 1.4.0. A version that already ends in 0, or
  // doesn't end in a digit, stays the same and counts as having nothing older.
  const latest = getLatestFirmware(type);
  const old = latest.replace(/\d+$/, '0');
  return getOtaNotSupported(type) || old === latest ? undefined : old;
}

/** There is newer firmware for it now. */
function age({ type, record }: SimulatedDevice): void {
  // Only hardware that still runs the version given for its type is set back. Any other version is
  // left alone, so ageing a device twice changes nothing more.
  const old = oldFirmwareOf(type);
  const { settings } = record.memory;
  if (old && settings.firmware === getFirmwareVersion(type)) settings.firmware = old;
}

/** Also of one that has left, because nobody finished its update. */
function hardwareOf({ node }: Device, home: Simulator): SimulatedDevice {
  // The mesh address decides first. Only when no simulated device has it does the end of the name
  // count, compared with the MAC bytes, and without those bytes nothing matches. Callers use the
  // result unchecked, so the device must have hardware in the home.
  const { macBytes, meshAddress } = node;
  const member = home.devices.find(({ address }) => address === meshAddress.asNumber);
  return member ?? home.devices.find(({ name }) => macBytes && name.endsWith(macBytes))!;
}

/**
 * Eleven steps from 0 to 1 with both ends included, so a lightness may also be 0.
 */
const tenth = (chance: Chance) => chance.below(11) / 10;
const percent = (fraction: number) => `${Math.round(fraction * 100)} %`;

/** What an owner does with the app. */
export const deedsOfOwner = {
  // Without lamps the idea is dropped as a whole, which is why the work may assert that there is
  // one.
  switchLamp({ owner, home }, chance) {
    const [lamp, pauses] = [chance.oneOf(owner.lamps), pausesOf(chance)];
    const act = () => tapAgain(owner, home, lamp!.name, [lamp!], () => owner.switch(lamp!), pauses);
    return lamp && [`switches ${lamp.name}${textOf(pauses)}`, act];
  },
  dimLamp({ owner }, chance) {
    const [lamp, lightness] = [chance.oneOf(owner.lamps), tenth(chance)];
    return lamp && [`dims ${lamp.name} to ${percent(lightness)}`, () => owner.dim(lamp, lightness)];
  },
  switchGroup({ owner, home }, chance) {
    const [group, pauses] = [chance.oneOf(owner.groupsAndRooms), pausesOf(chance)];
    // Then each lamp is brought back by a message of its own, and somebody may tap again meanwhile.
    const isDimmedOff = pauses.length > 0 && chance.happens(0.5);
    // Members and lamps are read when the work runs, not when the group is drawn, so a change in
    // between is respected.
    const act = async () => {
      const { name, output, members } = group!;
      // Rooms of a former home list switches, too.
      const lamps = output.switchedDevices.filter(({ type }) => isActuator(type));
      if (isDimmedOff) {
        // Every lamp gets a level of its own before the group goes to 0: with four lamps 0.25,
        // 0.5, 0.75 and 1. Each step waits for the one before it, so the group is dimmed last.
        for (const [index, lamp] of lamps.entries()) await owner.dim(lamp, (index + 1) / lamps.length);
        await owner.dimGroup(group!, 0);
      }
      // Who follows it has yet to be settled.
      const known = members.areOpen ? [] : lamps;
      // An empty list tells tapAgain of no lamps to go by while the members are still open.
      await tapAgain(owner, home, name, known, () => owner.switchGroup(group!), pauses);
    };
    const text = isDimmedOff
      ? `dims ${group?.name} until it is off, and switches it`
      : `switches ${group?.name}`;
    return group && [text + textOf(pauses), act];
  },
  dimGroup({ owner }, chance) {
    const [group, lightness] = [chance.oneOf(owner.groupsAndRooms), tenth(chance)];
    return group && [`dims ${group.name} to ${percent(lightness)}`, () => owner.dimGroup(group, lightness)];
  },
  colorGroup({ owner }, chance) {
    const [group, temperature, hue] = [chance.oneOf(owner.groupsAndRooms), tenth(chance), tenth(chance)];
    // Built before it is known whether there is a group, hence the optional name; the next line
    // drops the text if there is none.
    const text = `colours ${group?.name} ${percent(temperature)} cold and ${percent(hue)} round the wheel`;
    return group && [text, () => owner.colorGroup(group, temperature, hue)];
  },
  addDevice({ owner, home }, chance, step) {
    const type = chance.anyOf(NEW_DEVICES);
    const room = chance.oneOf(owner.rooms);
    // The step keeps names apart and may be a fraction: actTogether passes 12.3 for step 12 with
    // three deeds left, which gives Device 12.3.
    const name = `Device ${step}`;
    // The hardware joins the home inside the function, so an idea that is never carried out adds
    // nothing.
    return [`adds ${type} as ${name} to ${room?.name}`, () => owner.add(home.add(type), name, room)];
  },
  resetByHand({ owner, home }, chance, step) {
    const device = chance.oneOf(owner.wholeDevices);
    const room = chance.oneOf(owner.rooms);
    const name = `Device ${step}`;
    const act = () => owner.resetByHand(device!, hardwareOf(device!, home), name, room);
    return device && [`resets ${device.name} by hand, and adds it as ${name} to ${room?.name}`, act];
  },
  deleteDevice({ owner, home }, chance) {
    const device = chance.oneOf(owner.wholeDevices);
    // The hardware is an argument and so is found before the deletion begins, while the device can
    // still be matched.
    return device && [`deletes ${device.name}`, () => owner.delete(device, hardwareOf(device, home))];
  },
  renameDevice({ owner }, chance, step) {
    const device = chance.oneOf(owner.devices);
    const name = `Renamed ${step}`;
    return device && [`calls ${device.name} ${name}`, () => owner.rename(device, name)];
  },
  makeGroup({ owner }, chance, step) {
    const [name, lamps] = [`Group ${step}`, chance.some(owner.lamps, 4)];
    return [`makes ${name} of ${namesOf(lamps)}`, () => owner.makeGroup(name, lamps)];
  },
  changeGroup({ owner }, chance) {
    const [group, lamps] = [chance.oneOf(owner.groups), chance.some(owner.lamps, 4)];
    return group && [`changes ${group.name} to ${namesOf(lamps)}`, () => owner.changeGroup(group, lamps)];
  },
  deleteGroup({ owner }, chance) {
    const group = chance.oneOf(owner.groups);
    return group && [`deletes ${group.name}`, () => owner.deleteGroup(group)];
  },
  makeRoom: ({ owner }, _, step) => [`makes Room ${step}`, () => owner.makeRoom(`Room ${step}`)],
  deleteRoom({ owner }, chance) {
    // Only a room without devices qualifies; if all are occupied, there is no idea.
    const room = chance.oneOf(owner.rooms.filter(({ contents }) => contents.devices.length === 0));
    return room && [`deletes ${room.name}`, () => owner.deleteRoom(room)];
  },
  moveDevice({ owner }, chance) {
    const device = chance.oneOf(owner.wholeDevices);
    // Leaves out the room the device is in already, so a home with a single room offers no move
    // for what is in it.
    const room = chance.oneOf(owner.rooms.filter(({ id }) => id !== device?.roomId));
    return device && room && [`moves ${device.name} to ${room.name}`, () => owner.move(device, room)];
  },
  makeScene({ owner }, chance, step) {
    const [name, lamps, lightness] = [`Scene ${step}`, chance.some(owner.lamps, 3), tenth(chance)];
    const text = `makes ${name} of ${namesOf(lamps)} at ${percent(lightness)}`;
    return [text, () => owner.makeScene(name, lamps, lightness)];
  },
  changeScene({ owner }, chance) {
    const [scene, lamps, lightness] = [
      chance.oneOf(owner.scenes),
      chance.some(owner.lamps, 3),
      tenth(chance),
    ];
    const text = `changes ${scene?.name} to ${namesOf(lamps)} at ${percent(lightness)}`;
    return scene && [text, () => owner.changeScene(scene, lamps, lightness)];
  },
  recallScene({ owner }, chance) {
    const scene = chance.oneOf(owner.scenes);
    return scene && [`recalls ${scene.name}`, () => owner.recall(scene)];
  },
  deleteScene({ owner }, chance) {
    const scene = chance.oneOf(owner.scenes);
    return scene && [`deletes ${scene.name}`, () => owner.deleteScene(scene)];
  },
  changePreset({ owner }, chance) {
    // Unlike oneOf, whose result is checked elsewhere, anyOf is used as it comes, so there must be
    // at least one preset.
    const [preset, lightness] = [chance.anyOf(owner.presets), tenth(chance)];
    const text = `changes the preset ${preset.light.lightPreset.name} to ${percent(lightness)}`;
    return [text, () => owner.changePreset(preset, lightness)];
  },
  tryPreset({ owner }, chance) {
    const [preset, lightness, hue] = [chance.anyOf(owner.presets), tenth(chance), tenth(chance)];
    const text = `tries the preset ${preset.light.lightPreset.name} at ${percent(lightness)}`;
    return [text, () => owner.tryPreset(preset, lightness, hue)];
  },
  makeSchedule({ owner }, chance, step) {
    const target = chance.oneOf([...owner.groupsAndRooms, ...owner.scenes]);
    // The same 1 to 5 minutes serve as the length and, for a start close to now, also as the
    // delay.
    const [name, hours, minutes] = [`Schedule ${step}`, chance.below(24), 1 + chance.below(5)];
    // Some act while the evening goes on.
    const now = new Date();
    // Either a full hour of the day, or soon: at 14:32 with 3 minutes it runs from 14:35 to 14:38.
    // Seconds are dropped, so a delay of 1 minute chosen at 14:32:50 leaves just ten seconds. Past
    // midnight the time wraps round to 0:00.
    const start = chance.happens(0.5)
      ? new Time(hours)
      : new Time(now.getHours(), now.getMinutes()).add({ minutes });
    const text = `makes ${name} for ${target?.name} at ${start}`;
    return target && [text, () => owner.makeSchedule(name, target, start, start.add({ minutes }))];
  },
  /** Not for this evening: others couldn't know when to look what the lamps do. */
  planAhead({ owner }, chance, step) {
    const target = chance.oneOf(owner.groupsAndRooms);
    // Who makes the same schedule as somebody else at the same moment shares its registers with them.
    const start = new Time(chance.below(10), chance.below(10));
    // A single plan, or a series that takes several registrations in a row.
    const count = chance.happens(0.5) ? 1 : 7;
    const act = async () => {
      const { app } = owner;
      const ends = [];
      // Checked anew before each schedule, because the app may end or somebody else may delete the
      // target while the previous one is being made. What was made until then stays.
      for (let number = 1; number <= count && owner.isOpen(app) && !target!.isDeleted; number += 1) {
        // Ten minutes apart and five long, so the plans of one series don't overlap: from 3:04 on,
        // seven of them begin at 3:14, 3:24 and so on up to 4:14. The latest possible end is
        // 10:24.
        const begin = start.add({ minutes: 10 * number });
        ends.push(
          await owner.makeSchedule(`Plan ${step}.${number}`, target!, begin, begin.add({ minutes: 5 })),
        );
      }
      return ends.join(', ');
    };
    return target && [`makes ${count} schedules for ${target.name} from ${start} on`, act];
  },
  toggleSchedule({ owner }, chance) {
    const schedule = chance.oneOf(owner.schedules);
    return schedule && [`toggles ${schedule.name}`, () => owner.toggleSchedule(schedule)];
  },
  deleteSchedule({ owner }, chance) {
    const schedule = chance.oneOf(owner.schedules);
    return schedule && [`deletes ${schedule.name}`, () => owner.deleteSchedule(schedule)];
  },
  setButton({ owner, home, soon }, chance) {
    const control = chance.oneOf(owner.controls);
    const target = control && chance.oneOf(owner.targetsOf(control));
    // Covers both a home without controls and a control without targets. Even taking a target away
    // needs one to be on offer.
    if (!target) return undefined;
    const button = chance.below(control.controls.modules.length);
    // One time in ten the button is cleared instead. The other value is in milliseconds, from 0 to
    // 19 s.
    const [isCleared, leavesAfter] = [chance.happens(0.1), 1000 * chance.below(20)];
    const act = () => {
      // Arranged before setButton starts, since the work returns with that call and has no later
      // point to do it.
      soon(() => hardwareOf(control, home).wake());
      const wish = isCleared ? null : target;
      // The button counts from 0 here, but from 1 in the text.
      return owner.setButton(control, button, (module) => owner.choose(module, wish), leavesAfter);
    };
    const text = isCleared ? 'takes what it does from' : `gives ${target.name} to`;
    return [`${text} button ${button + 1} of ${control.name}, for ${leavesAfter / 1000} s`, act];
  },
  setSceneButton({ owner, home, soon }, chance) {
    const remote = chance.oneOf(owner.controls.filter(({ controls }) => controls instanceof RemoteControls));
    const scene = chance.oneOf([...owner.presets, ...owner.scenes]);
    const [channel, position] = [chance.below(6), chance.below(3)];
    const leavesAfter = 1000 * chance.below(20);
    const act = () => {
      // Only a channel with a group offers its buttons.
      const { modules } = remote!.controls;
      // It isn't enough that the module holds a group id: the group must still be in the store, so
      // one deleted meanwhile doesn't count.
      const hasGroup = ({ held }: DeviceModule) =>
        held?.type === 'group' && owner.app.network.groupStore.findGroupById(held.groupId) !== null;
      const module = modules.find(hasGroup) ?? modules[channel % modules.length]!;
      // Ends the deed with this text before any waking is arranged, so the hardware is left alone.
      if (!hasGroup(module)) return 'has no group';
      soon(() => hardwareOf(remote!, home).wake());
      const choose = () => module.chooseButtonScene(position, scene!.sceneNumber);
      return owner.setButton(remote!, modules.indexOf(module), choose, leavesAfter);
    };
    return (
      remote &&
      scene && [`gives a scene to button ${position + 1} of ${remote.name}, for ${leavesAfter / 1000} s`, act]
    );
  },
  changePorts({ owner }, chance) {
    const box = chance.oneOf(owner.boxes);
    // Hands on the source of chance itself, so these draws happen when the work runs and the text
    // can't tell them.
    return box && [`changes the ports of ${box.name}`, () => owner.changePorts(box, chance)];
  },
  updateDevice({ owner, home }, chance) {
    // Without an older version to go back to, there would be no update to offer.
    const device = chance.oneOf(owner.wholeDevices.filter(({ type }) => oldFirmwareOf(type)));
    const comeback = chance.anyOf(COMEBACKS);
    const act = () => {
      const hardware = hardwareOf(device!, home);
      // Ageing and the comeback come first, because the update has to find both in place when it
      // starts.
      age(hardware);
      hardware.comeback = comeback;
      return owner.update(device!, () => hardware.wake());
    };
    return device && [`updates ${device.name}, which comes back ${comeback}`, act];
  },
  updateRoom({ owner, home }, chance) {
    const room = chance.oneOf(owner.rooms.filter(({ contents }) => contents.nodes.length > 0));
    // As many draws as there are kinds, though a kind may repeat. Devices take them in turn, so
    // with four the fifth device gets the first again.
    const comebacks = COMEBACKS.map(() => chance.anyOf(COMEBACKS));
    const act = () => {
      for (const [index, { meshAddress }] of room!.contents.nodes.entries()) {
        // Looks by address alone, and passes over a node without hardware; its place in the turn
        // is used up all the same.
        const hardware = home.devices.find(({ address }) => address === meshAddress.asNumber);
        if (!hardware) continue;
        age(hardware);
        hardware.comeback = comebacks[index % comebacks.length]!;
      }
      return owner.updateRoom(room!, () => {
        // Wakes the whole home, not just this room.
        for (const device of home.devices) device.wake();
      });
    };
    return room && [`updates all of ${room.name}, which come back ${comebacks.join(', ')}`, act];
  },
  buildOnBothPhones({ owner, home, onBothPhones }, chance, step) {
    // Names are kept instead of lamps, because makeGroup looks them up among the lamps the owner
    // has when it runs. The two draws are independent, so both groups may share lamps.
    const [ours, theirs] = [chance.some(owner.lamps, 3), chance.some(owner.lamps, 3)].map(
      (lamps) => new Set(lamps.map(({ name }) => name)),
    );
    const makeGroup = (name: string, names?: ReadonlySet<string>) =>
      owner.makeGroup(
        name,
        owner.lamps.filter((lamp) => names?.has(lamp.name)),
      );
    const here = () => makeGroup(`Group ${step}`, ours);
    // The group waits until the new device has been added, so the two changes of this side follow
    // each other while the other side makes its group.
    const there = async () => {
      await owner.add(home.add('com.orvanta.led.white'), `Device ${step}`);
      await makeGroup(`Their group ${step}`, theirs);
    };
    const text = `makes Group ${step} of ${[...ours!]}, while another phone adds Device ${step} and makes a group of ${[...theirs!]}`;
    return [text, () => onBothPhones(here, there)];
  },
  // Takes the place as a whole because restoring writes to it. The first use keeps a copy and a
  // later one combines it, so the two take turns.
  useCopy(place) {
    const { owner, home, copy, keepCopy } = place;
    if (!copy) return ['keeps a copy of the network', keepCopy];
    const restore = async () => {
      // Cleared before the file is opened, so the copy is used up even if that fails, and the next
      // use keeps a fresh one.
      place.copy = undefined;
      await owner.openFile(copy, true);
      // Has to follow the opening, which may bring back devices that the home no longer has.
      await owner.forgetAbsent(home);
    };
    return ['combines the network with the copy of it', restore];
  },
  // Handed over bare and called without its place, so the function can't rely on this.
  changePhones: ({ changePhones }) => ['shares the network, and goes on with another phone', changePhones],
} satisfies Record<string, Deed>;
