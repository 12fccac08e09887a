/*
 * Reads and sets on/off, lightness, colour temperature and colour, along with their power-up
 * defaults. Getters and default setters wait for a status; the setters ending in Unack wait for
 * none, and those for lightness, CTL and HSL then write the new value into the local state
 * themselves. In the other direction, takeReportedState carries status messages into the same
 * output state, unless the device is being changed from here.
 */
import { runInAction } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { Transition, TransitionResolution } from '@/bluetooth-mesh/values/Transition';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import { encodeOnPowerUp } from '@/mesh/lights/onPowerUp';
import { DeviceProperties } from './DeviceProperties';

/** Reads and changes what a device does at the moment, and what it does once its power comes back. */
export abstract class DeviceStateMessages extends DeviceProperties {
  getOnOff(timeout?: number) {
    // The undefined keeps ask's default address, the device's own, so that the timeout can follow
    // it. The next three getters do the same.
    return this.ask(Messages.GenericOnOffGet(), Messages.isGenericOnOffStatus, undefined, timeout);
  }

  getLightness(timeout?: number) {
    return this.ask(Messages.LightLightnessGet(), Messages.isLightLightnessStatus, undefined, timeout);
  }

  getLightCtl(timeout?: number) {
    return this.ask(Messages.LightCtlGet(), Messages.isLightCtlStatus, undefined, timeout);
  }

  getLightHsl(timeout?: number) {
    return this.ask(Messages.LightHslGet(), Messages.isLightHslStatus, undefined, timeout);
  }

  /** Takes what the device tells, asked or by itself, such as a light that somebody else has changed. */
  takeReportedState(message: AccessMessage): void {
    const { output, place } = this.device;
    // What it tells while it is being changed from here is older than what it is told.
    if (output.uiMessageQueue || place.isDimmedWithGroup) return;
    // One action lets MobX observers see lightness, hue and saturation change together instead of
    // reacting to a half-updated colour.
    runInAction(() => {
      if (Messages.isLightHslStatus(message)) {
        output.setLightness(message.presentLightness);
        output.setHue(message.presentHue);
        output.setSaturation(message.presentSaturation);
      } else if (Messages.isLightCtlStatus(message)) {
        // While a light fades, the target is where it will end: a present lightness of 100 with a
        // target of 500 is shown as 500. Without a target the present value holds. The test is for
        // a missing value, so a target of 0 counts.
        output.setLightness(message.targetLightness ?? message.presentLightness);
        output.setTemperature(message.targetTemperature ?? message.presentTemperature);
      } else if (Messages.isLightLightnessStatus(message)) {
        output.setLightness(message.target ?? message.present);
      } else if (Messages.isGenericOnOffStatus(message) && !this.device.isLightness) {
        // Reached only by devices without lightness; for the others an on/off status is dropped,
        // and their lightness status sets the state.
        output.takeOnOff(message.target ?? message.present);
      }
    });
  }

  async setLightnessUnack(lightness: number): Promise<void> {
    // Each command draws a new transaction number, by which receivers tell a new command from a
    // repeat. The local value follows after the send, so a rejected send leaves it unchanged.
    await this.tell(
      Messages.LightLightnessSetUnacknowledged(lightness, this.device.network.numbers.nextTID()),
    );
    this.device.output.setLightness(lightness);
  }

  async setCtlUnack(lightness: number, temperature: number): Promise<void> {
    await this.tell(
      Messages.LightCtlSetUnacknowledged(lightness, temperature, 0, this.device.network.numbers.nextTID()),
    );
    this.device.setValue([lightness, temperature]);
  }

  async setHslUnack(lightness: number, hue: number, saturation: number): Promise<void> {
    await this.tell(
      Messages.LightHslSetUnacknowledged(lightness, hue, saturation, this.device.network.numbers.nextTID()),
    );
    this.device.setValue([lightness, hue, saturation]);
    // Comes after the send, too: a fixed colour replaces a colour run, but a failed send leaves
    // the run noted.
    this.device.output.setColorRun(null);
  }

  /** `transitionSteps`: seconds. */
  setGenericOnOffUnack(
    isOn: boolean,
    transitionSteps?: number,
    delay = 0,
    address = this.device.deviceMeshAddress.asNumber,
  ): Promise<void> {
    const tid = this.device.network.numbers.nextTID();
    // Without transitionSteps the short form goes out and delay is left out with it. 0 isn't
    // undefined: it sends a transition of zero steps together with the delay.
    const message =
      transitionSteps === undefined
        ? Messages.GenericOnOffSetUnacknowledged(isOn, tid)
        : Messages.GenericOnOffSetUnacknowledged(
            isOn,
            tid,
            Transition.fromSteps(transitionSteps, TransitionResolution.Seconds),
            delay,
          );
    return this.tell(message, address);
  }

  /** Lets a level run on by itself; 0 stops it. */
  setMoveUnack(
    deltaLevel: number,
    address = this.device.deviceMeshAddress.asNumber,
    tid = this.device.network.numbers.nextTID(),
    transitionSteps = 0,
    transitionResolution = TransitionResolution.HundredMilliseconds,
    delay = 0,
  ): Promise<void> {
    // The steps count in units of the resolution: 5 steps at the default of a hundred milliseconds
    // make half a second. A caller may pass its own tid; otherwise a new one is drawn for each
    // call.
    const transition = Transition.fromSteps(transitionSteps, transitionResolution);
    return this.tell(Messages.GenericMoveSetUnacknowledged(deltaLevel, tid, transition, delay), address);
  }

  getLightnessDefault() {
    return this.ask(Messages.LightLightnessDefaultGet(), Messages.isLightLightnessDefaultStatus);
  }

  setLightnessDefault(lightness: number) {
    return this.ask(Messages.LightLightnessDefaultSet(lightness), Messages.isLightLightnessDefaultStatus);
  }

  setCtlDefault(lightness: number, temperature: number) {
    return this.ask(Messages.LightCtlDefaultSet(lightness, temperature, 0), Messages.isLightCtlDefaultStatus);
  }

  setHslDefault(lightness: number, hue: number, saturation: number) {
    return this.ask(
      Messages.LightHslDefaultSet(lightness, hue, saturation),
      Messages.isLightHslDefaultStatus,
    );
  }

  getOnPowerUp() {
    return this.ask(Messages.GenericOnPowerUpGet(), Messages.isGenericOnPowerUpStatus);
  }

  setOnPowerUp(setting: PowerManagementDefault) {
    // The setting is encoded into the form that the message takes; the answer is passed on as the
    // device sent it.
    return this.ask(
      Messages.GenericOnPowerUpSet(encodeOnPowerUp(setting)),
      Messages.isGenericOnPowerUpStatus,
    );
  }
}
