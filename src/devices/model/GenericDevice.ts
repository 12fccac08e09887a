import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isPermanentPowerType } from '@/catalogue/typePredicates';
import type { DeviceType } from '@/catalogue/vendorMap';
import { PlainDevice } from './PlainDevice';

const {
  GENERIC_LEVEL_CLIENT,
  GENERIC_ON_OFF_CLIENT,
  LIGHT_CTL_CLIENT,
  LIGHT_HSL_CLIENT,
  LIGHT_LIGHTNESS_CLIENT,
  SCENE_CLIENT,
} = ModelId.mesh;

const neverBound: ReadonlySet<string> = new Set<DeviceType>([
  'com.nordic.devkit',
  'com.nordic.devkit.button',
  'com.orvanta.24v.quendra',
]);
const boundAsSwitch: ReadonlySet<string> = new Set<DeviceType>([
  'com.generic.button',
  'de.rozize.leggera.switch',
]);

export const isPermanentPower = ({ type }: { type: string }): boolean => isPermanentPowerType(type);

/** A box, a development kit, or a device that no family claims. It covers its whole node. */
export class GenericDevice extends PlainDevice {
  /** All of the node, or the one element of an input that sits on a box. */
  override get elementCount(): number {
    return this.isRealDevice ? this.node.elements.length : 1;
  }

  override async bindModels(force = false): Promise<this> {
    if (boundAsSwitch.has(this.type)) await this.meshBindSwitch(force);
    else if (!neverBound.has(this.type)) await this.meshBindVendor(force);
    return this;
  }

  /** The models that the catalogue names for up to three elements. */
  async meshBindVendor(force = false): Promise<void> {
    if (!force && this.isModelKeyBound) return;
    const { sigModels, sigModels2, sigModels3 } = this.deviceDescription ?? {};
    for (const [offset, models] of [sigModels, sigModels2, sigModels3].entries()) {
      for (const model of models ?? []) await this.bindAt(offset, ModelId.fromNumber(model), force);
    }
    this.note({ isModelKeyBound: true });
  }

  /** The models by which the button at an element controls others. */
  async meshBindSwitch(force = false, elementOffset = 0, withLightClients = true): Promise<void> {
    if (!force && this.isModelKeyBound) return;
    const hasSceneClient = this.hasModelAt(this.deviceMeshAddress.asNumber + elementOffset, SCENE_CLIENT);
    const models = [
      ...(hasSceneClient ? [SCENE_CLIENT] : []),
      GENERIC_ON_OFF_CLIENT,
      GENERIC_LEVEL_CLIENT,
      ...(withLightClients ? [LIGHT_LIGHTNESS_CLIENT, LIGHT_CTL_CLIENT, LIGHT_HSL_CLIENT] : []),
    ];
    for (const model of models) await this.bindAt(elementOffset, model, force);
  }

  private bindAt(elementOffset: number, model: ModelId, force: boolean): Promise<void> {
    const element = this.deviceMeshAddress.asNumber + elementOffset;
    return this.mesh.bindElementApplicationKey(model, element, force);
  }
}
