import partition from 'lodash/partition';
import pick from 'lodash/pick';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { isMovingType, isPermanentPowerType, mayBeActuator } from '@/catalogue/deviceTypes';
import type { Device } from '@/devices/model/Device';
import type { LightLevels } from '@/mesh/lights/lightValues';
import type { Command, Order } from '@/mesh/messages/Command';
import type { Network } from '../networks/Network';
import type { Scene } from '../scenes/Scene';

/** An order that somebody has given. */
export interface Tap {
  order: Order;
  /** What was told together has the same number. */
  call: number;
  /** The devices have yet to hear it. */
  isDue: boolean;
  /** Another phone or a switch has given it, which outdates all that people have told the devices here before. */
  isByOthers: boolean;
}

/** What a command says of a light. */
type Light = LightLevels & { isOn?: boolean; colorRun?: number };
type Part = keyof Light;

/** What a device was told in all. */
interface Sum {
  /** While it is off, it keeps the rest. */
  light: Light;
  /** Those of the last tap. */
  call: number;
  isDue: boolean;
  /** What nobody has said of it yet. */
  missing: Set<Part>;
}

/** So many messages pass a proxy at once. */
const FEW = 4;

/**
 * What is left to say so that all devices do what they were told last, in one step or two. What holds for all whom it
 * reaches is said as it was, mostly to a group. Everybody else is told alone: a lamp that is to be dark must not shine for
 * a moment.
 */
export function addUp(network: Network, taps: readonly Tap[]): Order[][] {
  const told = taps.map((tap) => ({ ...tap, effects: effectsOf(network, tap.order) }));
  const sums = new Map<Device, Sum>();
  for (const { effects, ...tap } of told)
    for (const [device, effect] of effects) sums.set(device, withTap(sums.get(device), effect, tap));

  const darkening: Order[] = [];
  const lasting: Order[] = [];
  for (const { order, call, isDue, effects } of told.reverse()) {
    const [fitting, others] = partition(effects, ([device, effect]) => fits(effect, call, sums.get(device)!));
    const news = fitting.filter(([device, effect]) =>
      partsOf(effect).some((part) => sums.get(device)!.missing.has(part)),
    );
    if (news.length === 0) continue;
    if (isDue) {
      // The whole home goes dark with one message, though one of its lamps is lit again a moment later.
      const isDarkening = news.length > FEW && news.every(([, { isOn }]) => isOn === false);
      if (others.length === 0) lasting.unshift(order);
      else if (isDarkening && others.every(([device]) => sums.get(device)!.isDue)) darkening.unshift(order);
      else continue;
    }
    for (const [device, effect] of news)
      for (const part of partsOf(effect)) sums.get(device)!.missing.delete(part);
  }
  const alone = [...sums].filter(
    ([{ type }, { missing }]) => !isMovingType(type) && [...missing].some((part) => part !== 'colorRun'),
  );
  const single = alone.map(
    ([device, { light }]): Order => [commandFor(device, light), device.deviceMeshAddress.asNumber],
  );
  // "On" keeps the brightness that a lamp was told before.
  return [darkening, [...single, ...lasting]].filter(({ length }) => length > 0);
}

function withTap(
  sum: Sum | undefined,
  effect: Light,
  { call, isDue, isByOthers }: Pick<Tap, 'call' | 'isDue' | 'isByOthers'>,
): Sum {
  const isColored = 'hue' in effect || 'temperature' in effect;
  const light = isByOthers ? {} : isColored ? effect : { ...sum?.light, ...effect };
  return { light, call, isDue, missing: new Set(partsOf(light)) };
}

/** What has to be said of the light. One that has a brightness is on. */
const partsOf = (light: Light): Part[] =>
  light.isOn === false
    ? ['isOn']
    : (Object.keys(light) as Part[]).filter((part) => part !== 'isOn' || light.lightness === undefined);

/** Whether the device may hear it, whatever else it was told. What was told together doesn't contradict itself. */
function fits(effect: Light, call: number, { light, call: lastCall }: Sum): boolean {
  if (call === lastCall) return true;
  if (light.isOn === false) return effect.isOn === false;
  // Without a brightness, it would first come back as it was.
  if ('isOn' in effect && effect.lightness !== light.lightness) return false;
  return (Object.keys(effect) as Part[]).every((part) => effect[part] === light[part]);
}

function commandFor({ output, network }: Device, light: Light): Command {
  if (light.isOn && light.lightness !== undefined) return output.commandFor(light);
  return Messages.GenericOnOffSetUnacknowledged(light.isOn === true, network.numbers.nextTID());
}

/** With each device that the order changes. Others have the address of a light, and do nothing themselves. */
function effectsOf(network: Network, order: Order): [Device, Light][] {
  const [command] = order;
  const scene = 'sceneNumber' in command ? Number(command.sceneNumber) : undefined;
  return network.link
    .devicesChangedBy(order)
    .filter(({ type }) => mayBeActuator(type) && !isPermanentPowerType(type))
    .filter(({ place }) => scene === undefined || place.heldScenes.has(scene))
    .map((device) => [
      device,
      scene === undefined
        ? lightOf(command)
        : lightInScene(device, network.sceneStore.findSceneByNumber(scene)!),
    ]);
}

const withPower = (levels: LightLevels): Light =>
  levels.lightness === 0 ? { isOn: false } : { isOn: true, ...levels };

function lightOf(command: Command): Light {
  if ('delta' in command) return { colorRun: Number(command.delta) };
  if ('on' in command) return { isOn: Boolean(command.on) };
  return withPower(pick(command, ['lightness', 'temperature', 'hue', 'saturation']) as LightLevels);
}

function lightInScene({ id, isLightness, isCtl, isHsl }: Device, { deviceSettings }: Scene): Light {
  const [lightness = 0, color = 0, saturation = 0] = deviceSettings[id]!.sceneValue;
  if (!isLightness) return { isOn: lightness > 0 };
  if (isHsl) return withPower({ lightness, hue: color, saturation });
  return withPower(isCtl ? { lightness, temperature: color } : { lightness });
}
