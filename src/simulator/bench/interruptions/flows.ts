/*
 * Describes what an owner can do as flows: the home to start with, a preparation, the act itself
 * and a test of whether the act has left its mark. The home is opened and prepared first; then the
 * act runs, possibly with trouble. If isBegun then answers false, the act is run a second time,
 * otherwise only what the app says is open gets finished. Flows keep no state of their own and
 * find devices by their position in the home or in the lists of the owner.
 */
import { Time } from '@internationalized/date';
import type { DeviceType } from '@/catalogue/vendorMap';
import { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import { isOfKind } from '@/devices/families/DeviceOfKind';
import { jungSwitchReconfigurationEffect } from '@/devices/families/jung/JungKeyControls';
import { JUNG_BUTTON_LAYOUT } from '@/devices/families/jung/jungProtocol';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import type { ApplianceSettings } from '../../devices/Appliance';
import type { Simulator } from '../../home/Simulator';
import type { Piece } from '../../home/seedNode';
import type { Owner } from '../evenings/Owner';

/** Something that an owner does with the app. */
export interface Flow {
  /**
   * The order matters, as the flows pick devices by index: whatever prepare adds to a home of one
   * lamp is home.devices[1].
   */
  home: readonly (DeviceType | Piece)[];
  /** Before anything goes wrong. */
  prepare?(owner: Owner, home: Simulator): Promise<unknown>;
  /**
   * What it resolves to is reported as how the flow ended, and an error is reported as a failure.
   * It can run twice on the same home, so it must be able to start anew.
   */
  act(owner: Owner, home: Simulator): Promise<unknown>;
  /** What the app says is open is finished there. Otherwise they begin anew. */
  isBegun?(owner: Owner, home: Simulator): boolean;
}

const LAMP = 'com.orvanta.led.white';
/** Milliseconds for somebody who watches how a device is told. */
const PATIENCE = 300_000;

/**
 * Gives the devices a membership, so that the flows which use it as preparation also show whether
 * that outlasts the trouble.
 */
const makeGroup = (owner: Owner) => owner.makeGroup('Evening', owner.lamps);

/** A new device joins. */
export const adding = (type: DeviceType, settings: Partial<ApplianceSettings> = {}): Flow => ({
  home: [LAMP],
  // Only puts the hardware into the home; joining the network is left to the act.
  prepare: async (_, home) => home.add(type, settings),
  act: (owner, home) => owner.add(home.devices[1]!, 'Newcomer'),
  // Asks the hardware, not the app: once it has a node, adding it from the start would be wrong,
  // and the app has to finish the set-up.
  isBegun: (_, home) => home.devices[1]!.record.node !== undefined,
});

/** A device that was reset by hand joins again. */
export const addingAgain = (
  type: DeviceType,
  settings: Partial<ApplianceSettings> = {},
  prepare: Flow['prepare'] = makeGroup,
): Flow => ({
  home: [LAMP],
  // The reset comes last and touches only the device. The app still knows the node and its group,
  // while the hardware has forgotten both.
  prepare: async (owner, home) => {
    const device = home.add(type, settings);
    await owner.add(device, 'Returned');
    await prepare(owner, home);
    device.peripheral.reset();
  },
  act: (owner, home) => owner.add(home.devices[1]!, 'Returned'),
  isBegun: (_, home) => home.devices[1]!.record.node !== undefined,
});

/** A device gets new firmware. */
export const updating = (type: DeviceType, firmware: string): Flow => ({
  home: [{ type, firmware }, LAMP],
  prepare: makeGroup,
  // The first whole device of the owner and the first of the home are the same piece, which the
  // callback wakes.
  act: (owner, home) => owner.update(owner.wholeDevices[0]!, () => home.devices[0]!.wake()),
});

/**
 * Makes one spot for each port: spotsOn(0, 1) gives two entries, with the ports [0] and [1].
 */
const spotsOn = (...ports: number[]) =>
  DeviceBoxConfiguration.fromJSON(
    ports.map((port) => ({ type: 'com.orvanta.led.multiwhite.2wire.monochrome.spot', ports: [port] })),
  );

/** A box with a light gets a second one. */
export const changingPorts: Flow = {
  home: [{ type: 'com.orvanta.24v.quendra.2wire', boxConfiguration: spotsOn(0).asBytes() }, LAMP],
  prepare: makeGroup,
  act: (owner) => owner.reconfigure(owner.boxes[0]!, { boxConfiguration: spotsOn(0, 1) }),
  // The box starts with one spot, so two virtual devices show that the new configuration has been
  // taken over.
  isBegun: (owner) => owner.boxes[0]!.getVirtualDevices().length === 2,
};

/** A Jung switch on a dimmer gets other keys. */
export const changingKeys: Flow = {
  home: [LAMP],
  prepare: async (owner, home) => {
    await owner.add(home.add('de.jung.wallswitch.2button.mains', { insert: 2 }), 'Switch');
    await makeGroup(owner);
  },
  // Looks for the switch by its kind, as the lamp is among the devices, too, and reconfigures the
  // first one found.
  act: async (owner) => {
    for (const device of owner.devices) {
      if (!isOfKind(device, 'jungDoubleSwitch')) continue;
      const { doubleGangRockerButtons } = JUNG_BUTTON_LAYOUT;
      const configurationEffect = jungSwitchReconfigurationEffect(device.controls, doubleGangRockerButtons);
      return owner.reconfigure(device, { configurationEffect });
    }
    // Reported as the end of the flow, without an error.
    return 'there is no switch';
  },
  isBegun: (owner) => owner.controls[0]!.controls.modules.length === 3,
};

/** A button, channel or input that controls the room recalls a scene, or the other way round. */
export const controlling = (type: DeviceType, isForScene: boolean): Flow => {
  // Serves both prepare and act, which differ only in the target. It wakes the control first and
  // then sets its button 0, the module that isBegun looks at.
  const configure = (owner: Owner, home: Simulator, target: 'scenes' | 'rooms') => {
    home.devices[1]!.wake();
    const choose = (module: DeviceModule) => owner.choose(module, owner[target][0]!);
    return owner.setButton(owner.controls[0]!, 0, choose, PATIENCE);
  };
  return {
    home: [LAMP, type],
    // The scene has to exist before a button can recall it. The button is first given the opposite
    // target, so that the act has something to change: for a scene it starts with the room.
    prepare: async (owner, home) => {
      await owner.makeScene('Film', owner.lamps, 0.4);
      await configure(owner, home, isForScene ? 'rooms' : 'scenes');
    },
    act: (owner, home) => configure(owner, home, isForScene ? 'scenes' : 'rooms'),
    // A button that controls a room has a target of the type 'group'.
    isBegun: (owner) =>
      owner.controls[0]!.controls.modules[0]!.target?.type === (isForScene ? 'scene' : 'group'),
  };
};

const GENERIC_LAMP = 'com.generic.led.multiwhite';

/** A lamp leaves the home. */
export const deleting: Flow = {
  home: [LAMP, GENERIC_LAMP],
  prepare: makeGroup,
  // Needs both sides of the same device: the one that the app knows and its hardware, each second
  // in its list.
  act: (owner, home) => owner.delete(owner.wholeDevices[1]!, home.devices[1]),
  isBegun: (_, home) => home.devices[1]!.record.node === undefined,
};

/** A lamp goes to another room. */
export const moving: Flow = {
  home: [LAMP, GENERIC_LAMP],
  // The home already has a room, so the kitchen becomes rooms[1], where the act moves the lamp.
  prepare: (owner) => owner.makeRoom('Kitchen'),
  act: (owner) => owner.move(owner.wholeDevices[1]!, owner.rooms[1]!),
  isBegun: (owner) => owner.wholeDevices[1]!.roomId === owner.rooms[1]!.id,
};

/**
 * Needs no preparation: the home starts without groups, so a single one shows that the act has
 * begun. Scenes and schedules are judged in the same way.
 */
export const grouping: Flow = {
  home: [LAMP, GENERIC_LAMP],
  act: makeGroup,
  isBegun: (owner) => owner.groups.length > 0,
};

export const makingScene: Flow = {
  home: [LAMP, GENERIC_LAMP],
  act: (owner) => owner.makeScene('Film', owner.lamps, 0.4),
  isBegun: (owner) => owner.scenes.length > 0,
};

export const scheduling: Flow = {
  home: [LAMP, 'de.rozize.zen'],
  // Runs from 7:00 to 8:00 for the room that the home has from the start.
  act: (owner) => owner.makeSchedule('Morning', owner.rooms[0]!, new Time(7), new Time(8)),
  isBegun: (owner) => owner.schedules.length > 0,
};
