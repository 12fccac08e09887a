/*
 * Builds the elements of buttons, wheels, inputs and sensors. Each exported Part returns one list
 * of behaviours per element, and a `controls` entry in such a list names what can be pressed, held
 * or turned. The controls are closures over the elements made beside them, so an action goes
 * straight to its element. The order of elements matters, as buttons, modules and wheel settings
 * are matched by index.
 */
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { PropertyId } from '@/bluetooth-mesh/values/properties';
import type { Appliance } from '../Appliance';
import type { Behaviour, Control } from '../Behaviour';
import { EnOceanReceiver } from '../behaviours/EnOceanReceiver';
import { EnOceanSender } from '../behaviours/EnOceanSender';
import { FurnitureSensorElement } from '../behaviours/FurnitureSensorElement';
import { GestureElement } from '../behaviours/GestureElement';
import { InputElement } from '../behaviours/InputElement';
import { PadSensorElement } from '../behaviours/PadSensorElement';
import { SceneNumbers } from '../behaviours/SceneNumbers';
import { SensorServer } from '../behaviours/SensorServer';
import { Setting } from '../behaviours/Setting';
import { WheelElement } from '../behaviours/WheelElement';
import { toBytes } from '../littleEndian';
import type { Part } from './Part';

const {
  GENERIC_ON_OFF_CLIENT,
  GENERIC_LEVEL_CLIENT,
  LIGHT_LIGHTNESS_CLIENT,
  LIGHT_CTL_CLIENT,
  LIGHT_HSL_CLIENT,
  SCENE_CLIENT,
} = ModelId.mesh;

/** The first element sends what a press and a hold do, the second one the same after a short press before. */
function button(
  device: Appliance,
  name: string,
  column = 0,
): { elements: GestureElement[]; control: Control } {
  const first = new GestureElement(device);
  const second = new GestureElement(device);
  // Remembers which of the two was held, so that a release reaches that one; a release without a
  // hold does nothing.
  let held: GestureElement | undefined;
  const hold = (element: GestureElement) => () => {
    held = element;
    element.hold();
  };
  const control: Control = {
    name,
    column,
    press: () => first.press(),
    pressTwice: () => second.press(),
    hold: hold(first),
    pressAndHold: hold(second),
    release: () => {
      held?.release();
      held = undefined;
    },
  };
  return { elements: [first, second], control };
}

/** Their numbers go down each column. */
const buttons =
  (count: number, rows = count): Part =>
  (device) =>
    Array.from({ length: count }, (_, index) =>
      button(device, `Button ${index + 1}`, Math.floor(index / rows)),
    ).flatMap(({ elements: [first, second], control }) => [[first!, { controls: [control] }], [second!]]);

export const pushButton = buttons(1);
export const wallController = buttons(2);

/** Has the elements of four buttons, whichever of them are there to be pressed. */
const switchOf =
  (rows: number): Part =>
  (device, { modules = [] }) =>
    buttons(4, rows)(device, device.facts).map((behaviours, index) =>
      index % 2 === 0 && !modules[index / 2] ? behaviours.filter(({ controls }) => !controls) : behaviours,
    );

/**
 * Eight elements, with the controls on the even indexes, so modules[index / 2] belongs to that
 * button. A missing module takes away the control but keeps the element, and the later elements
 * keep their places. Two rows put buttons 1 and 2 in column 0, and 3 and 4 in column 1.
 */
export const wallSwitch = switchOf(2);
export const wallSwitchUS = switchOf(4);

/** On a box: the elements of four buttons that stand in for a switch without a mesh radio. */
function enoceanReceiver(device: Appliance): Behaviour[][] {
  const buttons = [0, 1, 2, 3].map((index) => button(device, `${index}`));
  // The receiver alone gets the controls, in index order; unlike in `buttons`, no element lists
  // them.
  const receiver = new EnOceanReceiver(
    device,
    buttons.map(({ control }) => control),
  );
  const [first, ...others] = buttons.flatMap(({ elements }) => elements);
  return [[first!, receiver], ...others.map((element) => [element])];
}

/**
 * The same facts object means that the switch itself is being built, so it sends; other facts mean
 * that it is a part on a box, which gets the receiving elements instead.
 */
const enocean =
  (contacts: Readonly<Record<string, number>>): Part =>
  (device, facts) =>
    device.facts === facts ? [[new EnOceanSender(device, contacts)]] : enoceanReceiver(device);

/** Its one wide rocker lies on the contacts of the right one of two. */
export const enoceanSwitch = enocean({ Top: 2, Bottom: 3 });
export const enoceanDoubleSwitch = enocean({
  'Top left': 0,
  'Top right': 2,
  'Bottom left': 1,
  'Bottom right': 3,
});

/**
 * Parts of the 65536 values of a level, rounded down: 65536 / 6 gives 10922 and 65536 / 24 gives
 * 2730.
 */
const [SIXTH, TWENTY_FOURTH] = [0x2aaa, 0x0aaa];
/** A mode, then how far each of the four elements of a wheel changes its level at a step. */
const WHEEL_MODE = [0, ...[SIXTH, SIXTH, SIXTH, TWENTY_FOURTH].flatMap((step) => toBytes(step))];

/** A wheel for four quantities, with a scene button on each of the elements that have a scene client. */
function channel(device: Appliance, name: string, sceneButtons: string): Behaviour[][] {
  const steps = new Setting(device, KvoPropertyId.ControlWheelMode, WHEEL_MODE);
  const scenes = new SceneNumbers(device);
  const canStore = new Setting(device, KvoPropertyId.SceneStoreEnabled, [1]);
  const elements = [0, 1, 2, 3].map((index) => {
    const models = [GENERIC_LEVEL_CLIENT];
    if (index === 0) models.push(GENERIC_ON_OFF_CLIENT);
    // Past the last letter this is undefined: 'ABC' gives scene clients to elements 0 to 2, and ''
    // gives none.
    if (sceneButtons[index]) models.push(SCENE_CLIENT);
    // Skips the mode byte, then two bytes per element: index 2 reads from 5. The function runs at
    // each turn, so a changed setting counts from the next one.
    return new WheelElement(device, models, () => steps.number(1 + 2 * index));
  });
  const wheels = ['Brightness', 'Saturation', 'Temperature', 'Colour'].map((quantity, index): Control => {
    const element = elements[index]!;
    const turn = (count: number) => element.turn(count);
    // Only the brightness wheel can be pressed, as only its element has the on/off client for a
    // toggle.
    return { name: `${quantity}${name}`, turn, ...(index === 0 && { press: () => element.toggle() }) };
  });
  // There can be four letters at most, as each one needs an element.
  const sceneControls = Array.from(sceneButtons, (letter, index): Control => {
    const element = elements[index]!;
    return {
      name: `Scene ${letter}${name}`,
      press: () => element.recallScene(scenes.of(index)),
      hold: () => {
        // Checked at the moment of the hold, so a change of the setting counts without building
        // the device again.
        if (canStore.byte() === 1) element.storeScene(scenes.of(index));
      },
      release: () => {},
    };
  });
  // The settings and all controls of a channel sit on its first element.
  const [first, ...others] = elements;
  return [
    [first!, steps, scenes, canStore, { controls: [...wheels, ...sceneControls] }],
    ...others.map((element) => [element]),
  ];
}

const wheelDevice =
  (channels: number, sceneButtons: string): Part =>
  (device) =>
    Array.from({ length: channels }, (_, index) =>
      channel(device, channels > 1 ? ` ${index + 1}` : '', sceneButtons),
    ).flat();

/**
 * Six channels of four elements make 24, and the names get the channel's number, as in 'Brightness
 * 1'; a single channel goes without.
 */
export const remote = wheelDevice(6, 'ABC');
export const ecoRemote = wheelDevice(1, 'ABCD');
export const furnitureSwitch = wheelDevice(1, '');

const input =
  (name: string, ...models: ModelId[]): Part =>
  (device) => [[new InputElement(device, name, models)]];

export const switchInput = input('Switch', GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, SCENE_CLIENT);
export const dimmerInput = input('Dimmer', GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, SCENE_CLIENT);
export const slider = input('Slider', GENERIC_LEVEL_CLIENT);
export const plainDimmer = input('Button', GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT);
/** Switches and dims lights of every kind. */
export const lightSwitch = input(
  'Button',
  GENERIC_ON_OFF_CLIENT,
  GENERIC_LEVEL_CLIENT,
  LIGHT_LIGHTNESS_CLIENT,
  LIGHT_CTL_CLIENT,
  LIGHT_HSL_CLIENT,
  SCENE_CLIENT,
);

const DETECTOR_MODELS = [GENERIC_ON_OFF_CLIENT, GENERIC_LEVEL_CLIENT, SCENE_CLIENT];
export const motionInput: Part = (device) => [[new InputElement(device, 'Motion', DETECTOR_MODELS, true)]];
export const padSensor: Part = (device) => [[new PadSensorElement(device)]];

export const furnitureSensor: Part = (device) => [[new FurnitureSensorElement(device)]];

/**
 * Motion and ambient light sit on separate elements, each with its own sensor server.
 */
export const measuringSensor: Part = (device) => [
  [new SensorServer(device, PropertyId.MotionSensed)],
  [new SensorServer(device, PropertyId.PresentAmbientLightLevel)],
];
