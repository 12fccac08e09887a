import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { Transition, TransitionResolution } from '@/bluetooth-mesh/values/Transition';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import { encodeOnPowerUp } from '@/mesh/lights/onPowerUp';
import type { Accepts } from '@/mesh/messages/accepting';
import { formatMeshMessage } from '@/mesh/messages/formatMeshMessage';
import { DeviceProperties } from './DeviceProperties';

/** Reads and changes what a device does at the moment, and what it does once its power comes back. */
export abstract class DeviceStateMessages extends DeviceProperties {
  getOnOff() {
    return this.readState(
      'on off',
      Messages.GenericOnOffGet(),
      Messages.isGenericOnOffStatus,
      ({ present }) => this.device.output.setOnOff(present),
    );
  }

  getLevel() {
    return this.readState('level', Messages.GenericLevelGet(), Messages.isGenericLevelStatus, ({ present }) =>
      this.device.output.setLevel(present),
    );
  }

  getLightness() {
    return this.readState(
      'lightness',
      Messages.LightLightnessGet(),
      Messages.isLightLightnessStatus,
      ({ present }) => this.device.output.setLightness(present),
    );
  }

  getLightCtl() {
    return this.readState('ctl', Messages.LightCtlGet(), Messages.isLightCtlStatus, (status) => {
      this.device.output.setLightness(status.presentLightness);
      this.device.output.setTemperature(status.presentTemperature);
    });
  }

  getLightHsl() {
    return this.readState('hsl', Messages.LightHslGet(), Messages.isLightHslStatus, (status) => {
      this.device.output.setLightness(status.presentLightness);
      this.device.output.setHue(status.presentHue);
      this.device.output.setSaturation(status.presentSaturation);
    });
  }

  /** Takes what the device tells by itself, such as a light that somebody else has changed. */
  takeReportedState(message: AccessMessage): void {
    // What it tells while it is being changed from here is older than what it is told.
    if (this.device.output.uiMessageQueue) return;
    if (Messages.isLightHslStatus(message)) {
      this.device.output.setLightness(message.presentLightness);
      this.device.output.setHue(message.presentHue);
      this.device.output.setSaturation(message.presentSaturation);
    } else if (Messages.isLightCtlStatus(message)) {
      this.device.output.setLightness(message.targetLightness ?? message.presentLightness);
      this.device.output.setTemperature(message.targetTemperature ?? message.presentTemperature);
    } else if (Messages.isLightLightnessStatus(message)) {
      this.device.output.setLightness(message.target ?? message.present);
    } else if (Messages.isGenericOnOffStatus(message) && !this.device.isLightness) {
      this.device.output.setOnOff(message.target ?? message.present);
    }
  }

  private async readState<Status extends AccessMessage>(
    name: string,
    request: AccessMessage,
    isAnswer: Accepts<Status>,
    take: (status: Status) => void,
  ) {
    const status = await this.ask(request, isAnswer);
    this.device.logger.debug(`got ${name}`, formatMeshMessage(status));
    take(status);
    return status;
  }

  async setLightnessUnack(lightness: number): Promise<void> {
    await this.tell(Messages.LightLightnessSetUnacknowledged(lightness, this.device.network.nextTID()));
    this.device.output.setLightness(lightness);
  }

  async setCtlUnack(lightness: number, temperature: number): Promise<void> {
    await this.tell(
      Messages.LightCtlSetUnacknowledged(lightness, temperature, 0, this.device.network.nextTID()),
    );
    this.device.setValue([lightness, temperature]);
  }

  async setHslUnack(lightness: number, hue: number, saturation: number): Promise<void> {
    await this.tell(
      Messages.LightHslSetUnacknowledged(lightness, hue, saturation, this.device.network.nextTID()),
    );
    this.device.setValue([lightness, hue, saturation]);
  }

  /** `transitionSteps`: seconds. */
  setGenericOnOffUnack(
    isOn: boolean,
    transitionSteps?: number,
    delay = 0,
    address = this.device.deviceMeshAddress.asNumber,
  ): Promise<void> {
    const tid = this.device.network.nextTID();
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
    tid = this.device.network.nextTID(),
    transitionSteps = 0,
    transitionResolution = TransitionResolution.HundredMilliseconds,
    delay = 0,
  ): Promise<void> {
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
    return this.ask(
      Messages.GenericOnPowerUpSet(encodeOnPowerUp(setting)),
      Messages.isGenericOnPowerUpStatus,
    );
  }
}
