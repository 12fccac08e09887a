/*
 * Sends a device its power-up setting and its default light values, and updates the record as
 * answers come in. A change of setting runs through applyOnPowerUp, whose false becomes an error
 * for an explicit choice and a warning for the network's default. Default values follow the
 * setting, and their failures are only logged, so a confirmed setting stands even if they fail.
 * The isConfiguringPower flag is raised for the length of either kind of work.
 */
import { Result } from 'effect';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { MeshMissingResponseError } from '@/core/services/meshErrors';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import { encodeOnPowerUp } from '@/mesh/lights/onPowerUp';
import { SwitchedDevice } from './SwitchedDevice';

const { GENERIC_POWER_ON_OFF_SERVER, GENERIC_POWER_ON_OFF_SETUP_SERVER, LIGHT_LIGHTNESS_SETUP_SERVER } =
  ModelId.mesh;

/** What the device does when its power comes back. A setting is noted once the device has confirmed it. */
export abstract class DeviceWithPowerUp extends SwitchedDevice {
  /**
   * A press during a running change is dropped, and a failure ends in the log, so the returned
   * promise doesn't pass it on.
   */
  onPressChangePowerSettings = async (setting: PowerManagementDefault): Promise<void> => {
    if (this.isConfiguringPower) return;
    try {
      await this.configureOnPowerUp(setting);
    } catch (error) {
      this.logger.error('failed changing power settings', error);
    }
  };

  /**
   * Saving is the last step, so a failed send skips it.
   */
  onPressSetPowerDefaultValue = (): Promise<void> =>
    this.configureDefaultValue(async () => {
      await this.sendCurrentAsDefault();
      await this.saveToStorage();
    });

  onPressSetPowerDefaultValueToOff = (): Promise<void> =>
    this.configureDefaultValue(async () => {
      await this.sendDefaultLightness(0);
      await this.sendDefault(this.valueAt(0));
      await this.saveToStorage();
    });

  /** Rejects when the device doesn't take the setting. */
  async configureOnPowerUp(setting: PowerManagementDefault): Promise<void> {
    if (!(await this.applyOnPowerUp(setting))) throw new MeshMissingResponseError();
  }

  /** The network's setting. A new device that doesn't answer in time keeps its own, and can still be used. */
  async configureOnPowerUpToDefault(): Promise<void> {
    const isApplied = await this.applyOnPowerUp(this.network.powerManagementDefault);
    if (!isApplied) this.logger.warn('did not confirm its power-up setting');
  }

  /**
   * Unlike the press handler, this doesn't save to storage.
   */
  configureDefaultLightnessValuesToCurrent(): Promise<void> {
    return this.configureDefaultValue(() => this.sendCurrentAsDefault());
  }

  configureDefaultLightnessValuesToZero(): Promise<void> {
    return this.configureDefaultValue(() => this.sendZeroAsDefault());
  }

  /** Answers whether the device confirmed the setting, also when it has none. */
  private async applyOnPowerUp(setting: PowerManagementDefault): Promise<boolean> {
    if (!this.isPowerManagementSupported) return true;
    this.setIsConfiguringPower(true);
    try {
      const address = this.deviceMeshAddress.asNumber;
      // A mesh model only handles messages under an application key bound to it, so both bindings
      // precede the set message.
      await this.meshBindElementApplicationKey(GENERIC_POWER_ON_OFF_SERVER, address);
      await this.meshBindElementApplicationKey(GENERIC_POWER_ON_OFF_SETUP_SERVER, address);
      const answer = await this.meshSetOnPowerUp(setting);
      // An answer alone isn't enough: a device that reports another state than the one sent also
      // counts as unconfirmed, and the record keeps its former setting.
      if (Result.isFailure(answer) || answer.success.state !== encodeOnPowerUp(setting)) return false;
      this.setPowerManagementDefault(setting);
      await this.logged(() =>
        setting === 'defaultValues' ? this.sendCurrentAsDefault() : this.sendZeroAsDefault(),
      );
      await this.saveToStorage();
      return true;
    } finally {
      this.setIsConfiguringPower(false);
    }
  }

  /**
   * The flag is lowered without a finally because logged catches what the steps throw.
   */
  private async configureDefaultValue(steps: () => Promise<void>): Promise<void> {
    this.setIsConfiguringPower(true);
    await this.logged(steps);
    this.setIsConfiguringPower(false);
  }

  private async logged(steps: () => Promise<void>): Promise<void> {
    try {
      await steps();
    } catch (error) {
      this.logger.error('failed to set power default value', error);
    }
  }

  private async sendCurrentAsDefault(): Promise<void> {
    await this.sendDefault(this.valueAt(this.lightness));
  }

  /** A light that comes back dark needs no colour. */
  private async sendZeroAsDefault(): Promise<void> {
    if (!this.isLight) return;
    await this.sendDefaultLightness(0);
    // Only lightness was sent, but the record keeps the full shape: hue 120 and saturation 50 give
    // [0, 120, 50].
    this.setPowerManagementDefaultValue(this.valueAt(0));
  }

  private get isLight(): boolean {
    return this.isHsl || this.isCtl || this.isLightness;
  }

  /**
   * The order of values must match how sendDefault unpacks them. A CTL light at lightness 40 and
   * temperature 3000 gives [40, 3000].
   */
  private valueAt(lightness: number): number[] {
    if (this.isHsl) return [lightness, this.hue, this.saturation];
    return this.isCtl ? [lightness, this.temperature] : [lightness];
  }

  private async sendDefaultLightness(lightness: number): Promise<void> {
    await this.meshBindElementApplicationKey(LIGHT_LIGHTNESS_SETUP_SERVER, this.deviceMeshAddress.asNumber);
    confirm(await this.meshSetLightnessDefault(lightness));
  }

  private async sendDefault(value: readonly number[]): Promise<void> {
    if (!this.isLight) return;
    // The second value is the hue for HSL and the temperature for CTL.
    const [lightness = 0, second = 0, saturation = 0] = value;
    await this.meshBindSetupServer();
    if (this.isHsl) confirm(await this.meshSetHslDefault(lightness, second, saturation));
    else if (this.isCtl) confirm(await this.meshSetCtlDefault(lightness, second));
    else confirm(await this.meshSetLightnessDefault(lightness));
    // Reached only when confirm hasn't thrown, so a refused default never gets into the record.
    this.setPowerManagementDefaultValue(value);
  }
}

/**
 * Turns a failed result into an exception, which stops the remaining steps.
 */
function confirm<Failure>(answer: Result.Result<unknown, Failure>): void {
  if (Result.isFailure(answer)) throw answer.failure;
}
