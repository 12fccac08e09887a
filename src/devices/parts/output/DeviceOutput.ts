import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { TransitionResolution } from '@/bluetooth-mesh/values/Transition';
import { MeshMissingResponseError } from '@/core/services/meshErrors';
import { stdlib } from '@/core/stdlib/stdlib';
import type { LightPreset } from '@/mesh/formats/sceneRecord';
import { ColorEffectSpeed, HUE_STEPS, speedOfSteps } from '@/mesh/lights/ColorEffectSpeed';
import { targetTemperatureForValue, targetValueForValue } from '@/mesh/lights/lightValues';
import type { Device } from '../../model/Device';
import { SwitchedOutput } from './SwitchedOutput';

const HUE_ELEMENT = 2;
const FULL = 0xffff;
/** After which a light whose colours run shows another one. */
const MOMENT = 1000;

/**
 * The light as sliders and buttons hold it: every value is a fraction from 0 to 1. While a slider moves, one
 * message is on its way at most, and the values between are left out; the one at which it is released always
 * reaches the device, last.
 */
export class DeviceOutput extends SwitchedOutput {
  /** The light message on its way. */
  uiMessageQueue: Promise<void> | null = null;
  private knownRun: ColorEffectSpeed | null = null;
  private runChanges = 0;
  /** What the light did when a finger took its slider. */
  private beforeDrag: readonly number[] | null = null;
  /** Its last light, if it was dimmed from there until it was off. */
  private dimmedOff: readonly number[] | null = null;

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
      onPressUiToggleDevice: actionBound,
      onSetLightnessDebounced: actionBound,
      onSetCtlDebounced: actionBound,
      onSetHslDebounced: actionBound,
      onEndSetLightness: actionBound,
      onEndSetCtl: actionBound,
      onEndSetHsl: actionBound,
      startColorEffect: actionBound,
      stopColorEffect: actionBound,
    });
  }

  get uiLightness(): number {
    return this.isDeviceOn ? this.lightness / 0xffff : 0;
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

  /** The light itself remembers the last, faint step by which it went out. */
  get isDimmedOff(): boolean {
    return !this.isDeviceOn && this.dimmedOff === this.device.lastValue;
  }

  /** It comes back as it was before somebody dimmed it. */
  override async setGenericOn(): Promise<void> {
    if (!this.isDimmedOff) return super.setGenericOn();
    await this.device.mesh.setLightnessUnack(this.device.lastValue[0]!);
  }

  /** The light is dimmed, perhaps with its group. */
  dim(
    lightness: number,
    before: readonly number[] | null = this.isDeviceOn ? this.device.value : null,
  ): void {
    this.setLightness(lightness);
    if (lightness > 0 || !before || !this.device.isLightness) return;
    this.device.setLastValue(before);
    this.dimmedOff = this.device.lastValue;
  }

  /** Never rejects: a device that can't be switched goes on showing how it stands. */
  async onPressUiToggleDevice(): Promise<void> {
    try {
      await this.toggleOnOffGeneric();
    } catch (error) {
      this.device.logger.error('could not switch', error);
    }
  }

  onSetLightnessDebounced(lightness: number): void {
    if (this.isDeviceOn) this.beforeDrag ??= this.device.value;
    this.sendUnlessBusy(() => this.uiSetLightness(lightness));
  }

  onSetCtlDebounced(lightness: number, temperature: number): void {
    this.sendUnlessBusy(() => this.uiSetCtl(lightness, temperature));
  }

  onSetHslDebounced(lightness: number, hue: number, saturation: number): void {
    this.sendUnlessBusy(() => this.uiSetHsl(lightness, hue, saturation));
  }

  onEndSetLightness(lightness: number): Promise<void> {
    return this.uiSetLightnessAppend(lightness);
  }

  onEndSetCtl(lightness: number, temperature: number): Promise<void> {
    return this.uiSetCtlAppend(lightness, temperature);
  }

  onEndSetHsl(lightness: number, hue: number, saturation: number): Promise<void> {
    return this.uiSetHslAppend(lightness, hue, saturation);
  }

  uiSetLightnessAppend(lightness: number): Promise<void> {
    const before = this.beforeDrag ?? (this.isDeviceOn ? this.device.value : null);
    this.beforeDrag = null;
    return this.sendLast(async () => {
      await this.uiSetLightness(lightness);
      this.dim(targetValueForValue(lightness), before);
    });
  }

  uiSetCtlAppend(lightness: number, temperature: number): Promise<void> {
    return this.sendLast(() => this.uiSetCtl(lightness, temperature));
  }

  uiSetHslAppend(lightness: number, hue: number, saturation: number): Promise<void> {
    return this.sendLast(() => this.uiSetHsl(lightness, hue, saturation));
  }

  uiSetLightness(lightness: number): Promise<void> {
    return this.queue(this.device.mesh.setLightnessUnack(targetValueForValue(lightness)));
  }

  uiSetCtl(lightness: number, temperature: number): Promise<void> {
    const kelvin = targetTemperatureForValue(temperature, this.kelvinMin, this.kelvinMax);
    return this.queue(this.device.mesh.setCtlUnack(targetValueForValue(lightness), kelvin));
  }

  uiSetHsl(...levels: [lightness: number, hue: number, saturation: number]): Promise<void> {
    const [lightness, hue, saturation] = levels.map(targetValueForValue) as typeof levels;
    return this.queue(this.device.mesh.setHslUnack(lightness, hue, saturation));
  }

  /** Shows as much of the preset as the light can. */
  async uiApplyPreset({ lightPreset }: { lightPreset: LightPreset }): Promise<void> {
    const { lightness, temperature, hue, saturation } = lightPreset;
    if (this.device.isHsl) await this.uiSetHsl(lightness, hue, saturation);
    else if (this.device.isCtl) await this.uiSetCtl(lightness, temperature);
    else if (this.device.isLightness) await this.uiSetLightness(lightness);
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
    // It confirms nothing of what follows.
    await device.network.networkTaskScheduler.states.inquire(device);
    if (device.node.isSilent) throw new MeshMissingResponseError();
    await this.showColor();
    await this.moveHue(HUE_STEPS[speed] ?? HUE_STEPS.default, 10);
    this.setColorRun(speed);
  }

  async stopColorEffect(): Promise<void> {
    if (!this.device.network.link.isConnected) return;
    await this.moveHue(0, 0);
    this.setColorRun(null);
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

  /** Nobody sees the colours of a light that is off or white. */
  private async showColor(): Promise<void> {
    const { isDeviceOn, lightness, hue, saturation, device } = this;
    if (isDeviceOn && saturation > 0) return;
    const brightness = isDeviceOn ? lightness : device.lastValue[0] || FULL;
    await device.mesh.setHslUnack(brightness, hue, saturation || FULL);
  }

  private async moveHue(delta: number, transitionSteps: number): Promise<void> {
    await this.device.mesh.setMoveUnack(
      delta,
      this.device.deviceMeshAddress.asNumber + HUE_ELEMENT,
      this.device.network.numbers.nextTID(),
      transitionSteps,
      TransitionResolution.HundredMilliseconds,
    );
  }

  private queue(message: Promise<void>): Promise<void> {
    const sent = message.finally(() => {
      if (this.uiMessageQueue === sent) this.uiMessageQueue = null;
    });
    this.uiMessageQueue = sent;
    return sent;
  }

  private sendUnlessBusy(send: () => Promise<void>): void {
    if (this.uiMessageQueue) return;
    send().catch((error) => this.device.logger.error('could not send the value of a slider', error));
  }

  private async sendLast(send: () => Promise<void>): Promise<void> {
    // Whether the value before it arrived doesn't matter any more.
    await this.uiMessageQueue?.catch(() => {});
    await send();
    await this.device.saveToStorage();
  }
}
