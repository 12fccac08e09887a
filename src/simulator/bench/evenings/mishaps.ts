/*
 * Offers deeds that nobody does in the app: presses on real buttons, power cuts, a lost
 * connection, failing messages. Each one draws its details from chance at once and answers a text
 * with a function, or undefined if the home has no fitting device. Nothing happens until that
 * function is called, and several then leave the moment to `place.soon`, so the trouble can fall
 * into whatever is done next.
 */
import type { Fault } from '../../home/Faults';
import { simulator } from '../../simulator';
import type { Deed, Surroundings } from './Deed';

const MESSAGES: readonly NonNullable<Fault['message']>[] = [
  'AppKeyAdd',
  'CompositionDataGet',
  'GenericOnPowerUpSet',
  'KvoPropertySet',
  'ModelAppBind',
  'ModelPublicationSet',
  'ModelSubscriptionAdd',
  'ModelSubscriptionDelete',
  'NodeReset',
  'ProvisioningComplete',
  'QuendraConfigurationSet',
  'SceneDelete',
  'SceneStore',
  'SchedulerActionSet',
];
const TROUBLE = ['lose the message', 'lose the answer', 'refuse', 'drop the link'] as const;

/** The devices in the home, under the names that the app has for them. */
const known = ({ owner, home }: Surroundings) =>
  home.devices.flatMap((device) => {
    // A device that the app has no name for is left out, since the text couldn't say which one is
    // meant.
    const name = owner.wholeDevices.find(({ node }) => node.meshAddress.asNumber === device.address)?.name;
    return name ? [{ name, device }] : [];
  });

/** What others do, and what goes wrong. */
export const mishaps = {
  pressButton(place, chance) {
    const control = chance.oneOf(
      known(place).filter(({ device }) => device.controls.some(({ press }) => press)),
    );
    if (!control) return undefined;
    // Counts only controls that can be pressed, from 0; the text adds 1.
    const button = chance.below(control.device.controls.filter(({ press }) => press).length);
    return [`somebody presses button ${button + 1} of ${control.name}`, () => control.device.press(button)];
  },
  cutPower(place, chance) {
    const found = chance.oneOf(known(place).filter(({ device }) => device.isPowered));
    return (
      found && [`${found.name} is about to lose its power`, () => place.soon(() => found.device.power(false))]
    );
  },
  restorePower(place, chance) {
    const found = chance.oneOf(known(place).filter(({ device }) => !device.isPowered));
    return (
      found && [
        `${found.name} is about to get its power back`,
        () => place.soon(() => found.device.power(true)),
      ]
    );
  },
  cutAllPower({ home }) {
    const act = () => {
      // The list is made before anything is switched, so devices that had no power before stay
      // without it. All of them are off before the first one comes back.
      const lit = home.devices.filter(({ isPowered }) => isPowered);
      for (const device of lit) device.power(false);
      for (const device of lit) device.power(true);
    };
    return ['the power fails everywhere for a moment', act];
  },
  turnBluetoothOff(place, chance) {
    const { bluetooth } = simulator.phone;
    const seconds = 5 + chance.below(55);
    const act = () =>
      place.soon(() => {
        bluetooth.turn(false);
        // The seconds run from the moment Bluetooth goes off, not from when the deed was begun.
        setTimeout(() => bluetooth.turn(true), seconds * 1000);
      });
    return [`Bluetooth is about to be off for ${seconds} seconds`, act];
  },
  misbehave(place, chance) {
    const found = chance.oneOf(known(place));
    // Drawn even if no device was found; the text is thrown away then.
    const [message, does, times] = [chance.anyOf(MESSAGES), chance.anyOf(TROUBLE), 1 + chance.below(3)];
    const text = `${found?.name} will ${does} at ${message}, ${times} times`;
    return found && [text, () => place.fail(found.device, { does, message, times })];
  },
  endApp({ endApp }, chance) {
    const writes = chance.below(10);
    return [`the app is about to end after ${writes} writes`, () => endApp(writes)];
  },
  fillPhone({ fillPhone }, chance) {
    const seconds = 5 + chance.below(55);
    return [`the phone is full for ${seconds} seconds`, () => fillPhone(seconds)];
  },
} satisfies Record<string, Deed>;
