import { action, actionBound, compareStructural, computed, makeObservable, observable, reaction } from 'mobx';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { mayBeActuator } from '@/catalogue/deviceTypes';
import { kelvinGroupMax, kelvinGroupMin } from '@/catalogue/kelvinLimits';
import type { Device } from '@/devices/model/Device';
import { HeldValue } from '@/devices/parts/output/HeldValue';
import { isSwitchedBy } from '@/devices/parts/place/groupSubscriptions';
import type { LightPreset } from '@/mesh/formats/sceneRecord';
import { ColorEffectSpeed, colorRunCommand } from '@/mesh/lights/ColorEffectSpeed';
import { type LightChange, levelsOf, targetValueForValue } from '@/mesh/lights/lightValues';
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
  readonly light = new HeldValue(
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
    // What is on may be a plug alone.
    if (level === undefined) this.lightness = this.lamps.length > 0 ? 0 : 1;
    else this.lightness = this.lightness > 0 ? follow(this.lightness, shown.lightness, level) : level;
    this.temperature = follow(this.temperature, shown.temperature);
    this.hue = follow(this.hue, shown.hue);
    this.saturation = follow(this.saturation, shown.saturation);
  }

  /** The members that do what the group is told. */
  get switchedDevices(): Device[] {
    return this.group.members.devices.filter(({ type }) => isSwitchedBy(type, this.group));
  }

  /** Somebody moves a slider that changes the device. */
  isHeld(device: Device): boolean {
    const { isMoving, latest } = this.light;
    return isMoving && device.understands(latest!) && this.switchedDevices.includes(device);
  }

  private get lamps(): Device[] {
    return this.switchedDevices.filter(({ isLightness }) => isLightness);
  }

  /** A member shows another light than the group. */
  get uiHasIndividualLightness(): boolean {
    return this.group.members.devices.some((device) => this.differsFrom(device));
  }

  /** The light shows another brightness than the group. Nobody knows while a finger dims that, or if the light is silent. */
  differsFrom({ isLightness, node, output }: Device): boolean {
    if (this.light.isMoving || node.isSilent) return false;
    return isLightness && percent(output.uiLightness) !== percent(this.lightness);
  }

  onPressToggleGenericOnOff(): Promise<void> {
    return this.light.press(() => this.toggle());
  }

  private async toggle(): Promise<void> {
    const isOn = !this.isPowerOn;
    this.show({ lightness: isOn ? this.lastLightness : 0 });
    try {
      await this.link.command(...(isOn ? this.ordersToTurnOn() : [this.orderToSwitch(false)]));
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
    const levels = [...new Set(dimmedOff.map(({ output }) => output.lastLevel))];
    const areAlike = levels.length === 1 && dimmedOff.length === this.lamps.length;
    const orders = areAlike
      ? levels.map((level) => this.order(dim(level)))
      : dimmedOff.map(
          ({ output, deviceMeshAddress }): Order => [dim(output.lastLevel), deviceMeshAddress.asNumber],
        );
    const areAll = dimmedOff.length > 0 && dimmedOff.length === this.switchedDevices.length;
    return areAll ? orders : [...orders, this.orderToSwitch(true)];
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
    const isWhite = this.colorLights.some(({ output }) => output.saturation === 0);
    const change: LightChange = isWhite ? { hue: this.hue, saturation: 1 } : {};
    if (this.lightness === 0) change.lightness = this.lastLightness;
    await this.runColors(speed, change);
  }

  stopColorEffect(): Promise<void> {
    return this.runColors(null, {});
  }

  dispose(): void {
    this.endFollowing();
  }

  private async runColors(speed: ColorEffectSpeed | null, change: LightChange): Promise<void> {
    this.show(change);
    const run: Order = [colorRunCommand(speed, this.nextTID()), this.group.multicastAddress3.asNumber];
    try {
      await this.link.command(...this.ordersFor(change), run);
      this.showOnMembers(change);
      this.tellMembers(({ isHsl, output }) => output.setColorRun(isHsl ? speed : null));
    } finally {
      this.followMembers(this.membersLight);
    }
  }

  private async tellChange(change: LightChange, isReleased: boolean): Promise<void> {
    this.show(change);
    const orders = this.ordersFor(change);
    if (isReleased) {
      await this.link.command(...orders);
      this.showOnMembers(change);
    } else {
      for (const order of orders) await this.link.tell(...order);
    }
  }

  /** White and colour come in the brightness of the group. */
  private ordersFor(change: LightChange): Order[] {
    const level = targetValueForValue(this.lightness);
    const { lightness, temperature, hue, saturation } = levelsOf(change, kelvinGroupMin, kelvinGroupMax);
    const commands: Command[] = [];
    if (lightness !== undefined)
      commands.push(Messages.LightLightnessSetUnacknowledged(level, this.nextTID()));
    if (temperature !== undefined)
      commands.push(Messages.LightCtlSetUnacknowledged(level, temperature, 0, this.nextTID()));
    if (hue !== undefined)
      commands.push(Messages.LightHslSetUnacknowledged(level, hue, saturation, this.nextTID()));
    return commands.map((command) => this.order(command));
  }

  /** Not for each step of a finger: a page with a hundred of them could not follow it. */
  private showOnMembers(change: LightChange): void {
    const level = targetValueForValue(this.lightness);
    const levels = levelsOf(change, kelvinGroupMin, kelvinGroupMax);
    const isTold = ({ isCtl, isHsl }: Device) =>
      (isCtl && levels.temperature !== undefined) || (isHsl && levels.hue !== undefined);
    this.tellMembers((device) =>
      device.output.take(level > 0 && isTold(device) ? { ...levels, lightness: level } : levels),
    );
  }

  /** What the group itself shows. */
  private show({ lightness, temperature = this.temperature, hue, saturation }: LightChange): void {
    this.temperature = temperature;
    if (hue !== undefined) [this.hue, this.saturation] = [hue, saturation];
    if (lightness === undefined) return;
    this.lightness = lightness;
    this.isPowerOn = lightness > 0;
  }

  private orderToSwitch(isOn: boolean): Order {
    return this.order(Messages.GenericOnOffSetUnacknowledged(isOn, this.nextTID()));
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
