/*
 * Builds lights as lists of servers per element around one shared Light. Because the elements of a
 * light work on the same object, a change through one of them concerns the others too. The first
 * element takes on/off, power-up, scenes, schedule and lightness; further ones handle a single
 * quantity or the light control.
 */
import type { Appliance } from '../Appliance';
import type { Behaviour } from '../Behaviour';
import { HueServer, SaturationServer } from '../behaviours/ColorPartServer';
import { CtlServer } from '../behaviours/CtlServer';
import { HslServer } from '../behaviours/HslServer';
import { LevelServer } from '../behaviours/LevelServer';
import { LightControlServer } from '../behaviours/LightControlServer';
import { LightnessServer } from '../behaviours/LightnessServer';
import { OnOffServer } from '../behaviours/OnOffServer';
import { PowerUpServer } from '../behaviours/PowerUpServer';
import { SceneServer } from '../behaviours/SceneServer';
import { SchedulerServer } from '../behaviours/SchedulerServer';
import { TemperatureServer } from '../behaviours/TemperatureServer';
import { Light } from '../outputs/Light';
import type { Output } from '../outputs/Output';
import type { Part } from './Part';

/** What lights and sockets have in common. */
export function scheduledOutput(device: Appliance, output: Output): Behaviour[] {
  // Kept in a variable because the scheduler needs the very scene server that the element answers
  // with.
  const scenes = new SceneServer(device, output);
  return [
    new OnOffServer(output),
    new PowerUpServer(device, output),
    scenes,
    new SchedulerServer(device, output, scenes),
  ];
}

/**
 * The level and lightness servers act on the same light, so they are two ways to one brightness.
 */
const dimmer = (device: Appliance, light: Light): Behaviour[] => [
  ...scheduledOutput(device, light),
  new LevelServer(light.lightness),
  new LightnessServer(light),
];

export const dimmableLight: Part = (device, facts) => [dimmer(device, new Light(device, 'white', facts))];

export const controlledLight: Part = (device, facts) => {
  const light = new Light(device, 'white', facts);
  // The control server has an element of its own but works on the light of the first.
  return [dimmer(device, light), [new LightControlServer(device, light)]];
};

export const tunableWhiteLight: Part = (device, facts) => {
  const light = new Light(device, 'tunable white', facts);
  return [
    [...dimmer(device, light), new CtlServer(light)],
    [new LevelServer(light.temperature), new TemperatureServer(light.temperature)],
  ];
};

const colorParts = ({ hue, saturation }: Light): Behaviour[][] => [
  [new LevelServer(hue), new HueServer(hue)],
  [new LevelServer(saturation), new SaturationServer(saturation)],
];

export const colorLight: Part = (device, facts) => {
  const light = new Light(device, 'color', facts);
  // Four elements: the second has a level server for the same lightness as the first, then come
  // hue and saturation.
  return [
    [...dimmer(device, light), new HslServer(light)],
    [new LevelServer(light.lightness)],
    ...colorParts(light),
  ];
};

/** A bulb whose second element is for white. */
export const colorBulb: Part = (device, facts) => {
  const light = new Light(device, 'color', facts);
  const { temperature } = light;
  // Temperature takes the place that colorLight gives to the second lightness server, so hue and
  // saturation stay third and fourth.
  return [
    [...dimmer(device, light), new HslServer(light)],
    [new LevelServer(temperature), new TemperatureServer(temperature)],
    ...colorParts(light),
  ];
};
