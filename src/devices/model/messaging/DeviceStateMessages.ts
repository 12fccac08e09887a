/*
 * Carries the state of a light or switch between the mesh and the slots of `value`. The getters
 * build effects that send their request only when run, and store the answer through the setters by
 * name. The unacknowledged setters for lightness, CTL and HSL send first and then store what they
 * sent, as no answer will correct them. `takeReportedState` stores statuses that arrive unasked.
 * Defaults and power-up settings only pass the answer on as a Result and leave `value` alone.
 */
import { Effect } from 'effect';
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
  meshGetOnOff() {
    return this.readState(
      'on off',
      Messages.GenericOnOffGet(),
      Messages.isGenericOnOffStatus,
      ({ present }) => this.setOnOff(present),
    );
  }

  meshGetLevel() {
    // `setLevel` writes the first slot whatever models the device has, whereas `setLightness`
    // ignores devices that aren't lights.
    return this.readState('level', Messages.GenericLevelGet(), Messages.isGenericLevelStatus, ({ present }) =>
      this.setLevel(present),
    );
  }

  meshGetLightness() {
    return this.readState(
      'lightness',
      Messages.LightLightnessGet(),
      Messages.isLightLightnessStatus,
      ({ present }) => this.setLightness(present),
    );
  }

  meshGetLightCtl() {
    return this.readState('ctl', Messages.LightCtlGet(), Messages.isLightCtlStatus, (status) => {
      this.setLightness(status.presentLightness);
      this.setTemperature(status.presentTemperature);
    });
  }

  meshGetLightHsl() {
    return this.readState('hsl', Messages.LightHslGet(), Messages.isLightHslStatus, (status) => {
      this.setLightness(status.presentLightness);
      this.setHue(status.presentHue);
      this.setSaturation(status.presentSaturation);
    });
  }

  /** Takes what the device tells by itself, such as a light that somebody else has changed. */
  takeReportedState(message: AccessMessage): void {
    if (Messages.isLightHslStatus(message)) {
      this.setLightness(message.presentLightness);
      this.setHue(message.presentHue);
      this.setSaturation(message.presentSaturation);
    } else if (Messages.isLightCtlStatus(message)) {
      // During a transition the target is where the light will end up, so it goes before the
      // present state; it is absent otherwise. `??` matters for a target of 0: a light fading from
      // 30000 to 0 is stored as 0, not as 30000.
      this.setLightness(message.targetLightness ?? message.presentLightness);
      this.setTemperature(message.targetTemperature ?? message.presentTemperature);
    } else if (Messages.isLightLightnessStatus(message)) {
      this.setLightness(message.target ?? message.present);
    } else if (Messages.isGenericOnOffStatus(message) && !this.isLightness) {
      // Skipped for lights with a lightness model: `setOnOff` writes 1 or 0 into the slot that
      // holds the brightness, so a lamp at 40000 would drop to 1.
      this.setOnOff(message.target ?? message.present);
    }
  }

  /**
   * The caller still receives the whole status, as `tap` passes it through. If the exchange fails,
   * `take` isn't called and the failure goes on to the caller.
   */
  private readState<Status extends AccessMessage>(
    name: string,
    request: AccessMessage,
    isAnswer: Accepts<Status>,
    take: (status: Status) => void,
  ) {
    return Effect.tap(this.meshSendAppMessage(request, isAnswer), (status) => {
      this.logger.debug(`got ${name}`, formatMeshMessage(status));
      take(status);
      return Effect.void;
    });
  }

  async meshSetLightnessUnack(lightness: number): Promise<void> {
    await this.tell(Messages.LightLightnessSetUnacknowledged(lightness, this.network.nextTID()));
    // Not reached if sending rejects. This changes the first slot only and, unlike `setValue`,
    // leaves `lastValue` as it is.
    this.setLightness(lightness);
  }

  async meshSetCtlUnack(lightness: number, temperature: number): Promise<void> {
    await this.tell(Messages.LightCtlSetUnacknowledged(lightness, temperature, 0, this.network.nextTID()));
    // Replaces all slots and remembers the light when it goes off: with [30000, 4000] stored,
    // sending 0 and 4000 makes `value` [0, 4000] and `lastValue` [30000, 4000].
    this.setValue([lightness, temperature]);
  }

  async meshSetHslUnack(lightness: number, hue: number, saturation: number): Promise<void> {
    await this.tell(Messages.LightHslSetUnacknowledged(lightness, hue, saturation, this.network.nextTID()));
    this.setValue([lightness, hue, saturation]);
  }

  /** `transitionSteps`: seconds. */
  meshSetGenericOnOffUnack(
    isOn: boolean,
    transitionSteps?: number,
    delay = 0,
    address = this.deviceMeshAddress.asNumber,
  ): Promise<void> {
    // A receiver takes a repeated transaction number from the same sender for a resend and ignores
    // it, so each command needs a new one.
    const tid = this.network.nextTID();
    // `delay` only counts together with `transitionSteps`; 0 steps still send both fields. `value`
    // isn't touched.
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
  meshSetMoveUnack(
    deltaLevel: number,
    address = this.deviceMeshAddress.asNumber,
    tid = this.network.nextTID(),
    transitionSteps = 0,
    transitionResolution = TransitionResolution.HundredMilliseconds,
    delay = 0,
  ): Promise<void> {
    // `tid` is a parameter so that a caller can send the same move again under one number without
    // starting another.
    const transition = Transition.fromSteps(transitionSteps, transitionResolution);
    return this.tell(Messages.GenericMoveSetUnacknowledged(deltaLevel, tid, transition, delay), address);
  }

  meshGetLightnessDefault() {
    // Like the other requests for defaults below, this resolves even without an answer, so callers
    // have to check the Result.
    return this.ask(Messages.LightLightnessDefaultGet(), Messages.isLightLightnessDefaultStatus);
  }

  meshSetLightnessDefault(lightness: number) {
    return this.ask(Messages.LightLightnessDefaultSet(lightness), Messages.isLightLightnessDefaultStatus);
  }

  meshSetCtlDefault(lightness: number, temperature: number) {
    return this.ask(Messages.LightCtlDefaultSet(lightness, temperature, 0), Messages.isLightCtlDefaultStatus);
  }

  meshSetHslDefault(lightness: number, hue: number, saturation: number) {
    return this.ask(
      Messages.LightHslDefaultSet(lightness, hue, saturation),
      Messages.isLightHslDefaultStatus,
    );
  }

  meshGetOnPowerUp() {
    return this.ask(Messages.GenericOnPowerUpGet(), Messages.isGenericOnPowerUpStatus);
  }

  meshSetOnPowerUp(setting: PowerManagementDefault) {
    // The device's status is returned unread; storing the setting in the record is left to the
    // caller.
    return this.ask(
      Messages.GenericOnPowerUpSet(encodeOnPowerUp(setting)),
      Messages.isGenericOnPowerUpStatus,
    );
  }
}
