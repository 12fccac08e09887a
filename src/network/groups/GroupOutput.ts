import {
  action,
  actionBound,
  compareStructural,
  computed,
  makeObservable,
  observable,
  observableRef,
  reaction,
} from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { Transition, TransitionResolution } from '@/bluetooth-mesh/values/Transition';
import { isMovingType, mayBeActuator } from '@/catalogue/deviceTypes';
import { kelvinGroupMax, kelvinGroupMin } from '@/catalogue/kelvinLimits';
import { stdlib } from '@/core/stdlib/stdlib';
import type { Device } from '@/devices/model/Device';
import { isSwitchedBy } from '@/devices/parts/place/groupSubscriptions';
import type { LightPreset } from '@/mesh/formats/sceneRecord';
import { ColorEffectSpeed, HUE_STEPS } from '@/mesh/lights/ColorEffectSpeed';
import {
  possibleTemperature,
  targetTemperatureForValue,
  targetValueForValue,
} from '@/mesh/lights/lightValues';
import type { Command } from '@/mesh/messages/Command';
import type { Group } from './Group';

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
  lastLightness = 1;
  temperature = 0.5;
  hue = 0.5;
  saturation = 1;

  uiIsLightnessChanging = false;
  /** The lightness message on its way; it never rejects. */
  uiMessageQueue: Promise<void> | null = null;
  private readonly endFollowing: () => void;

  constructor(private readonly group: Group) {
    makeObservable<this, 'sendLightness' | 'membersLight' | 'followMembers'>(this, {
      lightness: observable,
      lastLightness: observable,
      temperature: observable,
      hue: observable,
      saturation: observable,
      uiIsLightnessChanging: observable,
      uiMessageQueue: observableRef,
      switchedDevices: computed,
      uiHasIndividualLightness: computed,
      onPressToggleGenericOnOff: actionBound,
      onChangeLightness: actionBound,
      onChangeEndLightness: actionBound,
      uiSetLightness: action,
      sendLightness: action,
      setLightness: action,
      setLastLightness: action,
      setUIIsLightnessChanging: action,
      setTemperature: actionBound,
      setHue: actionBound,
      setSaturation: actionBound,
      onPressPreset: actionBound,
      startColorEffect: actionBound,
      stopColorEffect: actionBound,
      membersLight: computed,
      followMembers: action,
      colorRun: computed,
    });
    this.endFollowing = reaction(
      () => this.membersLight,
      (light) => this.followMembers(light),
      { fireImmediately: true, equals: compareStructural },
    );
  }

  get isPowerOn(): boolean {
    return this.lightness > 0;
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
    if (!isOn) {
      if (this.isPowerOn) this.setLastLightness(this.lightness);
      this.setLightness(0);
      return;
    }
    if (!this.uiIsLightnessChanging) {
      const own = this.lightness || this.lastLightness || 1;
      this.setLightness(follow(own, shown.lightness, mean(shown.lightness)));
    }
    this.temperature = follow(this.temperature, shown.temperature);
    this.hue = follow(this.hue, shown.hue);
    this.saturation = follow(this.saturation, shown.saturation);
  }

  /** The members that do what the group is told. */
  get switchedDevices(): Device[] {
    return this.group.members.devices.filter(({ type }) => isSwitchedBy(type, this.group));
  }

  /** A member shows another light than the group. */
  get uiHasIndividualLightness(): boolean {
    return this.group.members.devices.some((device) => this.differsFrom(device));
  }

  /** The light shows another brightness than the group. While that one is being dimmed, or the light is silent, nobody knows. */
  differsFrom({ isLightness, node, output }: Device): boolean {
    if (this.uiIsLightnessChanging || node.isSilent) return false;
    return isLightness && percent(output.uiLightness) !== percent(this.lightness);
  }

  /** What moves is told once: a repetition might move it again. */
  private command(command: Command): Promise<void> {
    const isMoving = this.switchedDevices.some(({ type }) => isMovingType(type));
    if (isMoving) return this.meshSendMessageUnacknowledged(command);
    return this.group.ctx.network.link.command(command, this.group.multicastAddress.asNumber);
  }

  async meshSendMessageUnacknowledged(
    { opcode, payload }: AccessMessage,
    destination = this.group.multicastAddress,
  ): Promise<void> {
    const { network, bleMeshLibrary } = this.group.ctx;
    await bleMeshLibrary.asyncSendAccessMessageUnacknowledged(
      destination.asNumber,
      opcode.value,
      payload,
      false,
      network.applicationKey.raw,
    );
  }

  async onPressToggleGenericOnOff(): Promise<void> {
    const isOn = !this.isPowerOn;
    if (isOn) {
      this.setLightness(this.lastLightness);
    } else {
      this.setLastLightness(this.lightness);
      this.setLightness(0);
    }
    try {
      if (isOn) await this.turnOn();
      else await this.turnOff();
    } finally {
      // Without a connection, or without members, nothing has changed.
      this.followMembers(this.membersLight);
    }
  }

  private async turnOff(): Promise<void> {
    await this.meshSetGenericOnOffUnacknowledged(false);
    this.tellMembers(({ output }) => output.handleGenericOff());
  }

  /** Lights that somebody has dimmed until they were off would come back almost dark. */
  private async turnOn(): Promise<void> {
    const dimmedOff = this.switchedDevices.filter(({ output }) => output.isDimmedOff);
    if (dimmedOff.length > 0 && dimmedOff.length === this.switchedDevices.length)
      return this.uiSetLightnessAppend(this.lastLightness);
    // The group's command comes last: it is repeated until the next one, whoever that is for.
    for (const { output } of dimmedOff) await output.setGenericOn();
    await this.meshSetGenericOnOffUnacknowledged(true);
    this.tellMembers(({ output }) => output.handleGenericOn());
  }

  meshSetGenericOnOffUnacknowledged(isOn: boolean): Promise<void> {
    return this.command(Messages.GenericOnOffSetUnacknowledged(isOn, this.nextTID()));
  }

  /** The slider moves. */
  onChangeLightness(lightness: number): void {
    if (!this.uiIsLightnessChanging && this.isPowerOn) this.setLastLightness(this.lightness);
    this.setUIIsLightnessChanging(true);
    this.uiSetLightnessDebounced(lightness);
  }

  /** The slider is released: this value always reaches the devices. */
  async onChangeEndLightness(lightness: number): Promise<void> {
    await this.uiSetLightnessAppend(lightness);
    this.setUIIsLightnessChanging(false);
  }

  uiSetLightness(lightness: number): void {
    const level = targetValueForValue(lightness);
    this.tellMembers(({ output }) => output.dim(level));
    this.sendLightness(lightness);
  }

  /**
   * Values that come while a message is on its way are left out. Members show the last one alone: a page with a hundred
   * of them could not follow the finger.
   */
  uiSetLightnessDebounced(lightness: number): void {
    if (!this.uiMessageQueue) this.sendLightness(lightness);
  }

  private sendLightness(lightness: number): void {
    this.setLightness(lightness);
    const sent = this.meshSetLightnessUnack(targetValueForValue(lightness))
      .catch((error) => this.group.logger.error('could not send the lightness', error))
      .finally(
        action(() => {
          if (this.uiMessageQueue === sent) this.uiMessageQueue = null;
        }),
      );
    this.uiMessageQueue = sent;
  }

  async uiSetLightnessAppend(lightness: number): Promise<void> {
    while (this.uiMessageQueue) await this.uiMessageQueue;
    this.uiSetLightness(lightness);
  }

  setLightness(lightness: number): void {
    this.lightness = lightness;
  }

  setLastLightness(lightness: number): void {
    this.lastLightness = lightness;
  }

  setUIIsLightnessChanging(isChanging: boolean): void {
    this.uiIsLightnessChanging = isChanging;
  }

  setTemperature(temperature: number): void {
    this.temperature = temperature;
    this.sendCtl(this.lightness, temperature);
  }

  setHue(hue: number): void {
    this.hue = hue;
    this.sendHsl(this.lightness, hue, this.saturation);
  }

  setSaturation(saturation: number): void {
    this.saturation = saturation;
    this.sendHsl(this.lightness, this.hue, saturation);
  }

  /** A finger has left the colours: members get, and show, the last one now. */
  sendLastColor(): void {
    this.sendCtl.flush();
    this.sendHsl.flush();
  }

  onPressPreset({ lightPreset }: { lightPreset: LightPreset }): void {
    const { lightness, temperature, hue, saturation } = lightPreset;
    void this.uiSetLightnessAppend(lightness);
    // The messages below carry it too, and may be the last to arrive.
    this.setLightness(lightness);
    this.setTemperature(temperature);
    this.setHue(hue);
    this.setSaturation(saturation);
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
    if (this.colorLights.some(({ output }) => output.saturation === 0)) {
      this.setSaturation(1);
      this.sendLastColor();
    }
    await this.moveHue(HUE_STEPS[speed] ?? HUE_STEPS.default, 10);
    this.tellColorRun(speed);
  }

  async stopColorEffect(): Promise<void> {
    await this.moveHue(0, 0);
    this.tellColorRun(null);
  }

  recallScene(sceneNumber: number): Promise<void> {
    return this.command(Messages.SceneRecallUnacknowledged(sceneNumber, this.nextTID()));
  }

  meshSetLightnessUnack(level: number): Promise<void> {
    return this.command(Messages.LightLightnessSetUnacknowledged(level, this.nextTID()));
  }

  meshSetLightCtlUnack(lightness: number, kelvin: number): Promise<void> {
    return this.meshSendMessageUnacknowledged(
      Messages.LightCtlSetUnacknowledged(lightness, kelvin, 0, this.nextTID()),
    );
  }

  meshSetLightHslUnack(lightness: number, hue: number, saturation: number): Promise<void> {
    return this.meshSendMessageUnacknowledged(
      Messages.LightHslSetUnacknowledged(lightness, hue, saturation, this.nextTID()),
    );
  }

  dispose(): void {
    this.endFollowing();
    this.sendCtl.cancel();
    this.sendHsl.cancel();
  }

  private readonly sendCtl = stdlib.function.throttle((lightness: number, temperature: number) => {
    const kelvin = targetTemperatureForValue(temperature, kelvinGroupMin, kelvinGroupMax);
    const level = targetValueForValue(lightness);
    this.tellMembers(({ type, isCtl, output }) => {
      if (isCtl) output.setLightness(level);
      output.setTemperature(possibleTemperature(type, kelvin));
    });
    this.sendInBackground(this.meshSetLightCtlUnack(level, kelvin));
  }, MILLISECONDS_BETWEEN_MESSAGES);

  private readonly sendHsl = stdlib.function.throttle((...fractions: [number, number, number]) => {
    const [lightness, hue, saturation] = fractions.map(targetValueForValue) as typeof fractions;
    this.tellMembers(({ isHsl, output }) => {
      if (isHsl) output.setLightness(lightness);
      output.setHue(hue);
      output.setSaturation(saturation);
      output.setColorRun(null);
    });
    this.sendInBackground(this.meshSetLightHslUnack(lightness, hue, saturation));
  }, MILLISECONDS_BETWEEN_MESSAGES);

  private moveHue(delta: number, transitionSteps: number): Promise<void> {
    const transition = Transition.fromSteps(transitionSteps, TransitionResolution.HundredMilliseconds);
    const message = Messages.GenericMoveSetUnacknowledged(delta, this.nextTID(), transition, 0);
    return this.meshSendMessageUnacknowledged(message, this.group.multicastAddress3);
  }

  private tellColorRun(speed: ColorEffectSpeed | null): void {
    this.tellMembers(({ isHsl, output }) => output.setColorRun(isHsl ? speed : null));
  }

  private tellMembers(tell: (device: Device) => void): void {
    action(() => this.switchedDevices.forEach(tell))();
  }

  private nextTID(): number {
    return this.group.ctx.network.numbers.nextTID();
  }

  private sendInBackground(sending: Promise<void>): void {
    sending.catch((error) => this.group.logger.error('could not send a colour', error));
  }
}
