import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { mayBeActuator } from '@/catalogue/deviceTypes';
import { MeshRefusedError } from '@/core/services/meshErrors';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import { encodeOnPowerUp } from '@/mesh/lights/onPowerUp';
import { InOrder } from '@/platform/InOrder';
import { DevicePart } from './DevicePart';

const { GENERIC_POWER_ON_OFF_SERVER, GENERIC_POWER_ON_OFF_SETUP_SERVER, LIGHT_LIGHTNESS_SETUP_SERVER } =
  ModelId.mesh;

/** What the device does when its power comes back. A setting is noted once the device has confirmed it. */
export class DevicePower extends DevicePart {
  /** A setting takes several messages, and the device may just be told its former one again. */
  private readonly changes = new InOrder();

  /** From now on, the light starts as it shines at this moment. */
  saveCurrentAsDefault = (): Promise<void> => {
    const value = this.valueAt(this.device.output.lightness);
    return this.changes.run('', async () => {
      await this.device.settings.tell('powerManagementDefault', () => this.sendDefault(value));
      await this.device.saveToStorage();
    });
  };

  onPressSetPowerDefaultValueToOff = (): Promise<void> =>
    this.configureDefaultValue(async () => {
      await this.sendDefaultLightness(0);
      await this.sendDefault(this.valueAt(0));
      await this.device.saveToStorage();
    });

  /** Whether the device goes its own way. Records of earlier versions say "off" before anybody has chosen. */
  get isOwn(): boolean {
    const { hasOwnPowerSetting, powerManagementDefault } = this.device.record;
    return hasOwnPowerSetting ?? powerManagementDefault !== 'turnOff';
  }

  /** What somebody has chosen for this device. Rejects when the device doesn't take it. */
  configureOnPowerUp(setting: PowerManagementDefault): Promise<void> {
    return this.changes.run('', () => this.applyOnPowerUp(setting, true));
  }

  /** The network's setting, for all devices. Rejects like the other one. */
  followNetwork(): Promise<void> {
    const { settings } = this.device.network;
    return this.changes.run('', () => this.applyOnPowerUp(settings.powerManagementDefault, false));
  }

  /** Its own setting, or the network's, as it is by then. Rejects like the others. */
  tellAgain(): Promise<void> {
    return this.changes.run('', () => {
      const { powerManagementDefault, powerManagementDefaultValue, network } = this.device;
      const setting = this.isOwn ? powerManagementDefault : network.settings.powerManagementDefault;
      const value = setting === powerManagementDefault ? powerManagementDefaultValue : null;
      return this.applyOnPowerUp(setting, this.isOwn, value);
    });
  }

  /**
   * After the device has joined, perhaps not for the first time. One that doesn't answer in time can still be used, and
   * is told again later.
   */
  async configureOnPowerUpToDefault(): Promise<void> {
    if (!this.device.isPowerManagementSupported) return;
    await this.bind();
    await this.tellAgain().catch((error) => {
      this.device.logger.warn('did not confirm its power-up setting', error);
      this.device.settings.leaveOpen('powerManagementDefault');
    });
  }

  configureDefaultLightnessValuesToCurrent(): Promise<void> {
    return this.configureDefaultValue(() => this.sendCurrentAsDefault());
  }

  configureDefaultLightnessValuesToZero(): Promise<void> {
    return this.configureDefaultValue(() => this.sendZeroAsDefault());
  }

  /** `value`: what the light starts with, if that isn't what it shows now. */
  private async applyOnPowerUp(
    setting: PowerManagementDefault,
    hasOwnPowerSetting: boolean,
    value: readonly number[] | null = null,
  ): Promise<void> {
    if (!this.device.isPowerManagementSupported) return;
    this.device.note({ isConfiguringPower: true });
    try {
      await this.bind();
      await this.device.settings.tell('powerManagementDefault', async () => {
        const { state } = await this.device.mesh.setOnPowerUp(setting);
        if (state !== encodeOnPowerUp(setting)) throw new MeshRefusedError({ status: state });
      });
      this.device.update({ powerManagementDefault: setting, hasOwnPowerSetting });
      const isLight = setting === 'defaultValues';
      await this.tellValue(isLight ? (value ?? this.valueAt(this.device.output.lightness)) : this.dark);
      await this.device.saveToStorage();
    } finally {
      this.device.note({ isConfiguringPower: false });
    }
  }

  /** What the light starts with comes after the setting, and may be missed alone. */
  private async tellValue(value: readonly number[]): Promise<void> {
    const { settings, logger, powerManagementDefault } = this.device;
    try {
      await (powerManagementDefault === 'defaultValues' ? this.sendDefault(value) : this.sendZeroAsDefault());
      settings.settle('powerManagementDefault');
    } catch (error) {
      logger.error('did not confirm with what it starts', error);
      this.device.update({ powerManagementDefaultValue: value });
      settings.leaveOpen('powerManagementDefault');
    }
  }

  private async bind(): Promise<void> {
    const address = this.device.deviceMeshAddress.asNumber;
    await this.device.models.bindElementApplicationKey(GENERIC_POWER_ON_OFF_SERVER, address);
    await this.device.models.bindElementApplicationKey(GENERIC_POWER_ON_OFF_SETUP_SERVER, address);
  }

  private async configureDefaultValue(steps: () => Promise<void>): Promise<void> {
    this.device.note({ isConfiguringPower: true });
    await this.logged(steps);
    this.device.note({ isConfiguringPower: false });
  }

  private async logged(steps: () => Promise<void>): Promise<void> {
    try {
      await steps();
    } catch (error) {
      this.device.logger.error('failed to set power default value', error);
    }
  }

  private async sendCurrentAsDefault(): Promise<void> {
    await this.sendDefault(this.valueAt(this.device.output.lightness));
  }

  /** A light that comes back dark needs no colour. */
  private async sendZeroAsDefault(): Promise<void> {
    if (!this.isLight) return;
    await this.sendDefaultLightness(0);
    this.device.update({ powerManagementDefaultValue: this.dark });
  }

  /** With the colour of the first time: with the latest one, each phone that tells it again would have changed it. */
  private get dark(): readonly number[] {
    const { powerManagementDefaultValue: known } = this.device;
    return known?.[0] === 0 ? known : this.valueAt(0);
  }

  /** A driver is none, though it has the models of the light on it. That is told by itself. */
  private get isLight(): boolean {
    const { type, isHsl, isCtl, isLightness } = this.device;
    return mayBeActuator(type) && (isHsl || isCtl || isLightness);
  }

  private valueAt(lightness: number): number[] {
    if (this.device.isHsl) return [lightness, this.device.output.hue, this.device.output.saturation];
    return this.device.isCtl ? [lightness, this.device.output.temperature] : [lightness];
  }

  private async sendDefaultLightness(lightness: number): Promise<void> {
    await this.device.models.bindElementApplicationKey(
      LIGHT_LIGHTNESS_SETUP_SERVER,
      this.device.deviceMeshAddress.asNumber,
    );
    await this.device.mesh.setLightnessDefault(lightness);
  }

  private async sendDefault(value: readonly number[]): Promise<void> {
    if (!this.isLight) return;
    const { isHsl, isCtl, mesh, models } = this.device;
    // Nothing is known of the colour of a new light on a driver.
    const [lightness = 0, second, saturation = 0] = value;
    await models.bindSetupServer();
    if (isHsl && second !== undefined) await mesh.setHslDefault(lightness, second, saturation);
    else if (isCtl && second !== undefined) await mesh.setCtlDefault(lightness, second);
    else await this.sendDefaultLightness(lightness);
    this.device.update({ powerManagementDefaultValue: value });
  }
}
