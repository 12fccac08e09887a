/*
 * A table of the things that can happen in a simulated home, each with a weight and an idea. An
 * idea draws its lamp, group, fault or number from the scene when it is called, and answers a text
 * together with a function. Nothing in the home or the app changes until that function runs, and
 * it uses the values that were drawn for the text, so the two agree. An idea that lacks something
 * it needs answers undefined. Some deeds go through the owner, others act on the home's devices
 * directly or use the scene's own functions.
 */
import type { DeviceType } from '@/catalogue/vendorMap';
import type { Fault } from '../home/Faults';
import type { SimulatedDevice } from '../home/SimulatedDevice';
import type { Simulator } from '../home/Simulator';
import type { Chance } from './Chance';
import type { Owner } from './Owner';

/** Where somebody does something. */
export interface Scene {
  owner: Owner;
  home: Simulator;
  chance: Chance;
  /** A number that no other step of the evening has. */
  step: number;
  /** The app ends after so many writes, whatever it is doing. */
  endApp(writes: number): void;
  /** Happens while the steps after this one go on. */
  soon(action: () => void): void;
  /** Lasts until the end of the evening at most. */
  fail(device: SimulatedDevice, fault: Fault): void;
}

/** What it is, for the diary, and how to do it. The answer tells how it went. */
type Deed = [text: string, act: () => unknown];

/**
 * An empty list gives an empty text, so the group and scene texts still work when no lamp was
 * drawn.
 */
const names = (things: readonly { name: string }[]) => things.map(({ name }) => name).join(', ');

/**
 * Wrapped in objects with a name, like the other things that are handed to oneOf here.
 */
const NEW_DEVICES: readonly { name: DeviceType }[] = [
  { name: 'com.orvanta.led.white' },
  { name: 'de.rozize.zen' },
  { name: 'com.generic.led.rgb' },
  { name: 'com.orvanta.socket.actuator' },
  { name: 'com.orvanta.wallswitch' },
];

/**
 * The cast is not checked against the real message names. A misspelt one would compile, and its
 * fault would never strike, because Faults compares the names exactly.
 */
const MESSAGES = [
  'ModelSubscriptionAdd',
  'ModelSubscriptionDelete',
  'ModelPublicationSet',
  'SceneStore',
  'SceneDelete',
  'SchedulerActionSet',
  'KvoPropertySet',
  'NodeReset',
].map((name) => ({ name })) as { name: NonNullable<Fault['message']> }[];

/**
 * The literal types matter: whatever is drawn here goes into a Fault as its `does`.
 */
const TROUBLE = ['lose the message', 'lose the answer', 'refuse', 'drop the link'] as const;

/**
 * Devices without an address are left out, so power losses and faults are only planned for those
 * that have one.
 */
const members = ({ devices }: Simulator): SimulatedDevice[] =>
  devices.filter(({ address }) => address !== undefined);

/**
 * Everything that happens in a home, each with how often it does. Nothing when there is nothing to do it with. What
 * it is done with depends on names alone, so that it stays the same when an evening is shortened.
 */
export const deeds = {
  switch: [
    4,
    ({ owner, chance }) => {
      const lamp = chance.oneOf(owner.lamps);
      return lamp && [`switches ${lamp.name}`, () => owner.switch(lamp)];
    },
  ],
  dim: [
    3,
    ({ owner, chance }) => {
      const lamp = chance.oneOf(owner.lamps);
      // Tenths, with both ends possible: a draw of 7 gives 0.7, which the diary shows as 70 %. It
      // is drawn even when there is no lamp.
      const lightness = chance.below(11) / 10;
      return lamp && [`dims ${lamp.name} to ${lightness * 100} %`, () => owner.dim(lamp, lightness)];
    },
  ],
  switchGroup: [
    3,
    ({ owner, chance }) => {
      // Rooms can be switched like groups, so both are in one list and each is as good a candidate
      // as the other.
      const group = chance.oneOf([...owner.groups, ...owner.rooms]);
      return group && [`switches the group ${group.name}`, () => owner.switchGroup(group)];
    },
  ],
  dimGroup: [
    2,
    ({ owner, chance }) => {
      const group = chance.oneOf([...owner.groups, ...owner.rooms]);
      const lightness = chance.below(11) / 10;
      return (
        group && [
          `dims the group ${group.name} to ${lightness * 100} %`,
          () => owner.dimGroup(group, lightness),
        ]
      );
    },
  ],
  add: [
    3,
    ({ owner, home, chance, step }) => {
      // The list is a constant that isn't empty, hence the assertion.
      const type = chance.oneOf(NEW_DEVICES)!.name;
      const name = `Device ${step}`;
      // The device enters the home inside the function, not while the idea is worked out. An idea
      // that is never carried out leaves no device behind.
      return [`adds ${type} as ${name}`, () => owner.add(home.add(type), name)];
    },
  ],
  delete: [
    2,
    ({ owner, chance }) => {
      // Entries of the owner that are no real devices can't be deleted; renaming has no such
      // limit.
      const device = chance.oneOf(owner.devices.filter(({ isRealDevice }) => isRealDevice));
      return device && [`deletes ${device.name}`, () => owner.delete(device)];
    },
  ],
  rename: [
    1,
    ({ owner, chance, step }) => {
      const device = chance.oneOf(owner.devices);
      return (
        device && [`calls ${device.name} Renamed ${step}`, () => owner.rename(device, `Renamed ${step}`)]
      );
    },
  ],
  makeGroup: [
    4,
    ({ owner, chance, step }) => {
      // There is no check for lamps here. This deed is possible in a home without any, and then
      // asks for a group with an empty list.
      const lamps = chance.some(owner.lamps, 4);
      return [
        `makes the group Group ${step} of ${names(lamps)}`,
        () => owner.makeGroup(`Group ${step}`, lamps),
      ];
    },
  ],
  changeGroup: [
    3,
    ({ owner, chance }) => {
      const group = chance.oneOf(owner.groups);
      const lamps = chance.some(owner.lamps, 4);
      return (
        group && [`changes the group ${group.name} to ${names(lamps)}`, () => owner.changeGroup(group, lamps)]
      );
    },
  ],
  deleteGroup: [
    1,
    ({ owner, chance }) => {
      const group = chance.oneOf(owner.groups);
      return group && [`deletes the group ${group.name}`, () => owner.deleteGroup(group)];
    },
  ],
  makeRoom: [1, ({ owner, step }) => [`makes the room Room ${step}`, () => owner.makeRoom(`Room ${step}`)]],
  move: [
    2,
    ({ owner, chance }) => {
      // Only real devices whose place has a device room can move.
      const device = chance.oneOf(
        owner.devices.filter(({ isRealDevice, place }) => isRealDevice && place.deviceRoom),
      );
      // The room where the device already is doesn't count, so a move leads somewhere else.
      // Without a device the draw still happens, but its result is dropped below.
      const room = chance.oneOf(owner.rooms.filter(({ id }) => id !== device?.roomId));
      return device && room && [`moves ${device.name} to ${room.name}`, () => owner.move(device, room)];
    },
  ],
  makeScene: [
    3,
    ({ owner, chance, step }) => {
      const lamps = chance.some(owner.lamps, 3);
      const lightness = chance.below(11) / 10;
      return [
        `makes the scene Scene ${step} of ${names(lamps)} at ${lightness * 100} %`,
        () => owner.makeScene(`Scene ${step}`, lamps, lightness),
      ];
    },
  ],
  changeScene: [
    2,
    ({ owner, chance }) => {
      // Scene, lamps and lightness are all drawn before the check, so a missing scene doesn't
      // change how many draws this idea makes.
      const scene = chance.oneOf(owner.scenes);
      const lamps = chance.some(owner.lamps, 3);
      const lightness = chance.below(11) / 10;
      return (
        scene && [
          `changes the scene ${scene.name} to ${names(lamps)} at ${lightness * 100} %`,
          () => owner.changeScene(scene, lamps, lightness),
        ]
      );
    },
  ],
  recall: [
    2,
    ({ owner, chance }) => {
      const scene = chance.oneOf(owner.scenes);
      return scene && [`recalls the scene ${scene.name}`, () => owner.recall(scene)];
    },
  ],
  deleteScene: [
    1,
    ({ owner, chance }) => {
      const scene = chance.oneOf(owner.scenes);
      return scene && [`deletes the scene ${scene.name}`, () => owner.deleteScene(scene)];
    },
  ],
  makeSchedule: [
    2,
    ({ owner, chance, step }) => {
      const group = chance.oneOf([...owner.groups, ...owner.rooms]);
      // A full hour from 0 to 23.
      const hour = chance.below(24);
      return (
        group && [
          `makes the schedule Schedule ${step} for ${group.name}`,
          () => owner.makeSchedule(`Schedule ${step}`, group, hour),
        ]
      );
    },
  ],
  toggleSchedule: [
    1,
    ({ owner, chance }) => {
      const schedule = chance.oneOf(owner.schedules);
      return schedule && [`toggles the schedule ${schedule.name}`, () => owner.toggleSchedule(schedule)];
    },
  ],
  deleteSchedule: [
    1,
    ({ owner, chance }) => {
      const schedule = chance.oneOf(owner.schedules);
      return schedule && [`deletes the schedule ${schedule.name}`, () => owner.deleteSchedule(schedule)];
    },
  ],
  setButton: [
    3,
    ({ owner, chance }) => {
      const control = chance.oneOf(owner.controls);
      const group = chance.oneOf([...owner.groups, ...owner.rooms]);
      // Counted from 0 for the owner and from 1 in the diary: a draw of 0 reads "button 1". The
      // fallback of 1 keeps the bound valid when there is no control.
      const button = chance.below(control?.modules.length ?? 1);
      return (
        control &&
        group && [
          `has button ${button + 1} of ${control.name} switch ${group.name}`,
          () => owner.setButton(control, button, group),
        ]
      );
    },
  ],
  press: [
    4,
    ({ home, chance }) => {
      // Taken from the home and not from the owner, since a button can be pressed whether the app
      // knows the device or not.
      const button = chance.oneOf(home.devices.filter(({ controls }) => controls.some(({ press }) => press)));
      // Counts only the controls that can be pressed. With three controls of which two have a
      // press, the draw is 0 or 1.
      const which = chance.below(button?.controls.filter(({ press }) => press).length ?? 1);
      return button && [`somebody presses button ${which + 1} of ${button.name}`, () => button.press(which)];
    },
  ],
  cutPower: [
    2,
    ({ home, chance, soon }) => {
      const device = chance.oneOf(members(home));
      // The loss goes through `soon`, so it can strike in the middle of a later step instead of
      // between two steps.
      return device && [`${device.name} is about to lose its power`, () => soon(() => device.power(false))];
    },
  ],
  restorePower: [
    2,
    ({ home, chance, soon }) => {
      // Looks at all devices, not just those with an address, so one that lost its address can get
      // its power back too.
      const device = chance.oneOf(home.devices.filter(({ isPowered }) => !isPowered));
      return device && [`${device.name} is about to have power again`, () => soon(() => device.power(true))];
    },
  ],
  powerCut: [
    1,
    ({ home }) => [
      'the power fails everywhere for a moment',
      () => {
        // Noted before anything is switched off. Devices that were already without power are not
        // in the list and stay dark afterwards.
        const lit = home.devices.filter(({ isPowered }) => isPowered);
        for (const device of lit) device.power(false);
        // A second loop, so that every device in the list has been told to go off before the first
        // one comes back.
        for (const device of lit) device.power(true);
      },
    ],
  ],
  fail: [
    4,
    ({ home, chance, fail }) => {
      const device = chance.oneOf(members(home));
      const message = chance.oneOf(MESSAGES)!.name;
      const does = TROUBLE[chance.below(TROUBLE.length)]!;
      // One to three times. Once they are used up, the fault no longer strikes.
      const times = 1 + chance.below(3);
      return (
        device && [
          `${device.name} will ${does} at ${message}, ${times} times`,
          () => fail(device, { does, message, times }),
        ]
      );
    },
  ],
  endApp: [
    2,
    ({ chance, endApp }) => {
      // From 0 to 7 writes.
      const writes = chance.below(8);
      return [`the app is about to end after ${writes} writes`, () => endApp(writes)];
    },
  ],
} satisfies Record<string, readonly [weight: number, idea: (scene: Scene) => Deed | undefined]>;

/**
 * The table is checked with `satisfies` and not annotated, so its keys stay literal and this is a
 * union of the exact names. An annotation as a Record would make it any string.
 */
export type DeedName = keyof typeof deeds;
