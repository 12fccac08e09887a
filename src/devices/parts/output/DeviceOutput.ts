import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { MeshMissingResponseError } from '@/core/services/meshErrors';
import { stdlib } from '@/core/stdlib/stdlib';
import { ColorEffectSpeed, colorRunCommand, speedOfSteps } from '@/mesh/lights/ColorEffectSpeed';
import { type LightChange, type LightLevels, levelsOf, possibleTemperature } from '@/mesh/lights/lightValues';
import type { Command } from '@/mesh/messages/Command';
import type { Device } from '../../model/Device';
import { HeldValue } from './HeldValue';
import { SwitchedOutput } from './SwitchedOutput';

const HUE_ELEMENT = 2;
const FULL = 0xffff;
/** After which a light whose colours run shows another one. */
const MOMENT = 1000;

/** The light as sliders and buttons hold it: every value is a fraction from 0 to 1. */
export class DeviceOutput extends SwitchedOutput {
  /** Takes as much of a change as the light can show. */
  readonly light = new HeldValue((change, isReleased) => this.tellChange(change, isReleased));
  private knownRun: ColorEffectSpeed | null = null;
  private runChanges = 0;

  constructor(device: Device) {
    super(device);
    makeObservable<this, 'knownRun'>(this, {
      knownRun: observable,
      colorRun: computed,
      setColorRun: action,
      uiLightness: computed,
      uiTemperature: computed,
      uiHue: computed,
      uiSaturation: computed,
      take: action,
      onPressUiToggleDevice: actionBound,
      startColorEffect: actionBound,
      stopColorEffect: actionBound,
    });
  }

  get uiLightness(): number {
    return this.looksOn ? this.shownLevel / 0xffff : 0;
  }

  get uiTemperature(): number {
    return (this.temperature - this.kelvinMin) / (this.kelvinMax - this.kelvinMin);
  }

  get uiHue(): number {
    return this.hue / 0xffff;
  }

  get uiSaturation(): number {
    return this.saturation / 0xffff;
  }

  /** How fast the light runs through its colours, as far as the app knows; null if it doesn't. */
  get colorRun(): ColorEffectSpeed | null {
    return this.device.node.isSilent ? null : this.knownRun;
  }

  /** A finger has dimmed the light until it was off. The light itself remembers the last, faint step. */
  get isDimmedOff(): boolean {
    return !this.isDeviceOn && this.device.record.isDimmedOff === true;
  }

  /** It comes back as it was before somebody dimmed it. */
  override async setGenericOn(): Promise<void> {
    if (this.isDimmedOff) await this.setLevels({ lightness: this.lastLevel });
    else await super.setGenericOn();
  }

  /** The light is about to do this, perhaps with its group, and does as much of it as it can. */
  take({ lightness, temperature, hue, saturation }: LightLevels): void {
    const { device } = this;
    if (lightness !== undefined) this.setLightness(lightness);
    if (lightness === 0 && device.isLightness) device.noteDimmedOff(true);
    if (temperature !== undefined) this.setTemperature(possibleTemperature(device.type, temperature));
    if (hue === undefined) return;
    this.setHue(hue);
    this.setSaturation(saturation);
    this.setColorRun(null);
  }

  /** Never rejects: a device that can't be switched goes on showing how it stands. */
  async onPressUiToggleDevice(): Promise<void> {
    try {
      await this.light.press(() => this.toggleOnOffGeneric());
    } catch (error) {
      this.device.logger.error('could not switch', error);
    }
  }

  /** The device is about to do what a scene keeps of it. */
  setSceneValue(value: readonly number[]): void {
    this.device.setValue(value);
    this.setColorRun(null);
  }

  /** The light runs through all colours until it is stopped. */
  async startColorEffect(speed: ColorEffectSpeed = ColorEffectSpeed.default): Promise<void> {
    const { device } = this;
    if (!device.network.link.isConnected) return;
    await this.light.press(async () => {
      // It confirms nothing of what follows.
      await device.network.networkTaskScheduler.states.inquire(device);
      if (device.node.isSilent) throw new MeshMissingResponseError();
      await this.runColors(speed);
    });
  }

  async stopColorEffect(): Promise<void> {
    if (this.device.network.link.isConnected) await this.light.press(() => this.runColors(null));
  }

  setColorRun(speed: ColorEffectSpeed | null): void {
    this.knownRun = speed;
    this.runChanges += 1;
  }

  /** Finds out whether the colours run, whoever has started that. The light doesn't say it, but it changes. */
  async askColorRun(): Promise<void> {
    const { runChanges } = this;
    const before = await this.device.mesh.getLightHsl();
    const start = Date.now();
    await stdlib.promise.timeout(MOMENT);
    const after = await this.device.mesh.getLightHsl();
    // Somebody has started or stopped it meanwhile.
    if (runChanges !== this.runChanges) return;
    const steps = (after.presentHue - before.presentHue + FULL) % FULL;
    this.setColorRun(after.presentLightness > 0 ? speedOfSteps((steps * 1000) / (Date.now() - start)) : null);
  }

  private async runColors(speed: ColorEffectSpeed | null): Promise<void> {
    const { deviceMeshAddress, network } = this.device;
    const address = deviceMeshAddress.asNumber;
    const { isDeviceOn, lightness, lastLevel, hue, saturation } = this;
    // Nobody sees the colours of a light that is off or white.
    const isSeen = speed === null || (isDeviceOn && saturation > 0);
    const color = { lightness: isDeviceOn ? lightness : lastLevel, hue, saturation: saturation || FULL };
    const run = colorRunCommand(speed, network.numbers.nextTID());
    await network.link.command(...(isSeen ? [] : [[this.commandFor(color), address] as const]), [
      run,
      address + HUE_ELEMENT,
    ]);
    if (!isSeen) this.take(color);
    this.setColorRun(speed);
  }

  private async tellChange(change: LightChange, isReleased: boolean): Promise<void> {
    const { device } = this;
    if (!device.isLightness) return;
    const levels = levelsOf(change, this.kelvinMin, this.kelvinMax);
    if (!isReleased) return device.mesh.tell(this.commandFor(levels));
    await this.setLevels(levels);
    await device.saveToStorage();
  }

  private async setLevels(levels: LightLevels): Promise<void> {
    const { deviceMeshAddress, network } = this.device;
    await network.link.command([this.commandFor(levels), deviceMeshAddress.asNumber]);
    this.take(levels);
  }

  /** What makes the light do this, as well as it can. */
  commandFor({ lightness = this.lightness, temperature, hue, saturation }: LightLevels): Command {
    const { isHsl, isCtl, network } = this.device;
    const number = network.numbers.nextTID();
    if (isHsl && hue !== undefined)
      return Messages.LightHslSetUnacknowledged(lightness, hue, saturation, number);
    if (isCtl && temperature !== undefined)
      return Messages.LightCtlSetUnacknowledged(lightness, temperature, 0, number);
    return Messages.LightLightnessSetUnacknowledged(lightness, number);
  }
}
