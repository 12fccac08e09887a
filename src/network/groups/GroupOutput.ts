import { action, actionBound, compareStructural, computed, makeObservable, observable, reaction } from 'mobx';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { mayBeActuator } from '@/catalogue/deviceTypes';
import { kelvinGroupMax, kelvinGroupMin } from '@/catalogue/kelvinLimits';
import type { Device } from '@/devices/model/Device';
import { HeldValue } from '@/devices/parts/output/HeldValue';
import { isSwitchedBy } from '@/devices/parts/place/groupSubscriptions';
import type { LightPreset } from '@/mesh/formats/sceneRecord';
import { ColorEffectSpeed, colorRunCommand } from '@/mesh/lights/ColorEffectSpeed';
import { type LightChange, targetTemperatureForValue, targetValueForValue } from '@/mesh/lights/lightValues';
import type { Command, Order } from '@/mesh/messages/Command';
import type { Group } from './Group';

const FULL = 0xffff;
/** Of messages for colours, which would flood the mesh while a finger moves over the colour wheel. */
const MILLISECONDS_BETWEEN_MESSAGES = 300;

const percent = (fraction: number) => Math.round(fraction * 100);
const groupKelvins = kelvinGroupMax - kelvinGroupMin;

/** In whole percent, and never dark. */
const mean = (levels: readonly number[]): number | undefined =>
  levels.length === 0
    ? undefined
    : Math.max(percent(levels.reduce((sum, level) => sum + level, 0) / levels.length), 1) / 100;

/** The group keeps its own value as long as one of the members shows it, or none shows any. */
const follow = (own: number, shown: readonly number[], other = shown[0]): number =>
  other === undefined || shown.some((value) => percent(value) === percent(own)) ? own : other;

/**
 * Switches, dims and colours all members with one message, whatever their number. Nobody answers: the app shows what
 * the devices were told. All values are fractions from 0 to 1.
 */
export class GroupOutput {
  lightness = 1;
  temperature = 0.5;
  hue = 0.5;
  saturation = 1;
  /** Some member is on. With a lamp on a plug, which can't be dimmed, that holds at any brightness. */
  isPowerOn = false;
  readonly light = new HeldValue<LightChange>(
    (change, isReleased) => this.tellChange(change, isReleased),
    ({ lightness }) => (lightness === undefined ? MILLISECONDS_BETWEEN_MESSAGES : 0),
  );
  private readonly endFollowing: () => void;

  constructor(private readonly group: Group) {
    makeObservable<this, 'show' | 'membersLight' | 'followMembers'>(this, {
      lightness: observable,
      temperature: observable,
      hue: observable,
      saturation: observable,
      isPowerOn: observable,
      switchedDevices: computed,
      uiHasIndividualLightness: computed,
      onPressToggleGenericOnOff: actionBound,
      show: action,
      onPressPreset: actionBound,
      startColorEffect: actionBound,
      stopColorEffect: actionBound,
      membersLight: computed,
      followMembers: action,
      colorRun: computed,
    });
    this.endFollowing = reaction(
      // While a finger moves a slider, the group shows that.
      () => (this.light.isMoving ? null : this.membersLight),
      (light) => light && this.followMembers(light),
      { fireImmediately: true, equals: compareStructural },
    );
  }

  /** What the members show, as far as the app knows. */
  private get membersLight() {
    const lit = this.switchedDevices.filter(
      (device) => device.output.isSurelyOn && mayBeActuator(device.type),
    );
    const colored = lit.filter(({ isHsl }) => isHsl);
    return {
      isOn: lit.length > 0,
      lightness: lit.filter(({ isLightness }) => isLightness).map(({ output }) => output.uiLightness),
      temperature: lit
        .filter(({ isCtl }) => isCtl)
        .map(({ output }) => (output.temperature - kelvinGroupMin) / groupKelvins),
      hue: colored.map(({ output }) => output.uiHue),
      saturation: colored.map(({ output }) => output.uiSaturation),
    };
  }

  /**
   * Whoever has switched, dimmed or coloured them: somebody who sees light and presses the group wants it dark, and a new
   * colour comes in the brightness of the old one.
   */
  private followMembers({ isOn, ...shown }: GroupOutput['membersLight']): void {
    this.isPowerOn = isOn;
    if (!isOn) {
      this.lightness = 0;
      return;
    }
    const level = mean(shown.lightness);
    if (this.lightness > 0) this.lightness = follow(this.lightness, shown.lightness, level);
    // What is on may be a plug alone.
    else this.lightness = level ?? (this.lamps.length > 0 ? 0 : 1);
    this.temperature = follow(this.temperature, shown.temperature);
    this.hue = follow(this.hue, shown.hue);
    this.saturation = follow(this.saturation, shown.saturation);
  }

  /** The members that do what the group is told. */
  get switchedDevices(): Device[] {
    return this.group.members.devices.filter(({ type }) => isSwitchedBy(type, this.group));
  }

  private get lamps(): Device[] {
    return this.switchedDevices.filter(({ isLightness }) => isLightness);
  }

  /** A member shows another light than the group. */
  get uiHasIndividualLightness(): boolean {
    return this.group.members.devices.some((device) => this.differsFrom(device));
  }

  /** The light shows another brightness than the group. While that one is being dimmed, or the light is silent, nobody knows. */
  differsFrom({ isLightness, node, output }: Device): boolean {
    if (this.light.isMoving || node.isSilent) return false;
    return isLightness && percent(output.uiLightness) !== percent(this.lightness);
  }

  async onPressToggleGenericOnOff(): Promise<void> {
    const isOn = !this.isPowerOn;
    this.show({ lightness: isOn ? this.lastLightness : 0 });
    try {
      const orders = isOn ? this.ordersToTurnOn() : [this.order(this.onOff(false))];
      await this.link.command(...orders);
      this.tellMembers(({ output }) => (isOn ? output.handleGenericOn() : output.handleGenericOff()));
    } finally {
      // Without a connection, or without members, nothing has changed.
      this.followMembers(this.membersLight);
    }
  }

  /** What the members come back to. */
  private get lastLightness(): number {
    return mean(this.lamps.map(({ output }) => output.lastLevel / FULL)) ?? 1;
  }

  /** Lights that somebody has dimmed until they were off would come back almost dark. */
  private ordersToTurnOn(): Order[] {
    const dimmedOff = this.lamps.filter(({ output }) => output.isDimmedOff);
    const dim = (level: number) => Messages.LightLightnessSetUnacknowledged(level, this.nextTID());
    const levels = new Set(dimmedOff.map(({ output }) => output.lastLevel));
    const areAlike = levels.size === 1 && dimmedOff.length === this.lamps.length;
    return [
      ...(areAlike
        ? [...levels].map((level) => this.order(dim(level)))
        : dimmedOff.map(
            ({ output, deviceMeshAddress }): Order => [dim(output.lastLevel), deviceMeshAddress.asNumber],
          )),
      this.order(this.onOff(true)),
    ];
  }

  async onPressPreset({ lightPreset }: { lightPreset: LightPreset }): Promise<void> {
    try {
      await this.light.release(lightPreset);
    } catch (error) {
      this.group.logger.error('could not send a preset', error);
    }
  }

  private get colorLights(): Device[] {
    return this.group.members.devices.filter(({ isHsl }) => isHsl);
  }

  /** How fast the members run through their colours, as far as the app knows; null if they don't. */
  get colorRun(): ColorEffectSpeed | null {
    return this.colorLights.map(({ output }) => output.colorRun).find((speed) => speed !== null) ?? null;
  }

  /** Finds out whether the colours run, whoever has started that. */
  async askColorRun(): Promise<void> {
    await this.colorLights.find(({ output }) => output.isSurelyOn)?.output.askColorRun();
  }

  /** The colour lights run through all colours until they are stopped. */
  async startColorEffect(speed: ColorEffectSpeed = ColorEffectSpeed.default): Promise<void> {
    // Nobody sees the colours of lights that are off or white.
    if (!this.isPowerOn) await this.onPressToggleGenericOnOff();
    if (this.colorLights.some(({ output }) => output.saturation === 0))
      await this.light.release({ hue: this.hue, saturation: 1 });
    await this.runColors(speed);
  }

  stopColorEffect(): Promise<void> {
    return this.runColors(null);
  }

  dispose(): void {
    this.endFollowing();
  }

  private async runColors(speed: ColorEffectSpeed | null): Promise<void> {
    const { asNumber } = this.group.multicastAddress3;
    await this.link.command([colorRunCommand(speed, this.nextTID()), asNumber]);
    this.tellMembers(({ isHsl, output }) => output.setColorRun(isHsl ? speed : null));
  }

  private async tellChange(change: LightChange, isReleased: boolean): Promise<void> {
    this.show(change);
    const level = targetValueForValue(this.lightness);
    const { lightness, temperature, hue, saturation } = change;
    const kelvin =
      temperature === undefined
        ? undefined
        : targetTemperatureForValue(temperature, kelvinGroupMin, kelvinGroupMax);
    const color =
      hue === undefined ? {} : { hue: targetValueForValue(hue), saturation: targetValueForValue(saturation) };
    const orders: Order[] = [];
    const add = (command: Command) => orders.push(this.order(command));
    if (lightness !== undefined) add(Messages.LightLightnessSetUnacknowledged(level, this.nextTID()));
    if (kelvin !== undefined) add(Messages.LightCtlSetUnacknowledged(level, kelvin, 0, this.nextTID()));
    if (color.hue !== undefined)
      add(Messages.LightHslSetUnacknowledged(level, color.hue, color.saturation, this.nextTID()));
    // Members show the last one alone: a page with a hundred of them could not follow the finger.
    if (!isReleased) {
      for (const order of orders) await this.link.tell(...order);
      return;
    }
    await this.link.command(...orders);
    this.tellMembers(({ isCtl, isHsl, output }) => {
      const isColored = (isCtl && kelvin !== undefined) || (isHsl && hue !== undefined);
      const isDimmed = lightness !== undefined || (isColored && level > 0);
      output.take({ ...color, temperature: kelvin, lightness: isDimmed ? level : undefined });
    });
  }

  /** What the group itself shows. */
  private show({ lightness, temperature = this.temperature, hue, saturation }: LightChange): void {
    this.temperature = temperature;
    if (hue !== undefined) [this.hue, this.saturation] = [hue, saturation];
    if (lightness === undefined) return;
    this.lightness = lightness;
    this.isPowerOn = lightness > 0;
  }

  private onOff(isOn: boolean): Command {
    return Messages.GenericOnOffSetUnacknowledged(isOn, this.nextTID());
  }

  private order(command: Command): Order {
    return [command, this.group.multicastAddress.asNumber];
  }

  private tellMembers(tell: (device: Device) => void): void {
    action(() => this.switchedDevices.forEach(tell))();
  }

  private get link() {
    return this.group.ctx.network.link;
  }

  private nextTID(): number {
    return this.group.ctx.network.numbers.nextTID();
  }
}
