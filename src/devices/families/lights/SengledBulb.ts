/*
 * Lets one class serve white and colour bulbs. The presence of the HSL server decides, through
 * isHsl, both which elements are bound and which group addresses the bulb listens to. Offsets in
 * the plan and in the subscriptions have to name the same elements.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isSengledBulbType } from '@/catalogue/typePredicates';
import type { GroupMembership } from '@/network/groups/GroupMembership';
import { bindByPlan, lightElement, temperatureElement } from '../../model/bindByPlan';
import { LightDevice } from '../../model/LightDevice';
import type { GroupSubscription } from '../../parts/place/groupSubscriptions';
import { hueElement, saturationElement } from './colorElements';

const {
  LIGHT_CTL_TEMPERATURE_SERVER,
  LIGHT_HSL_HUE_SERVER,
  LIGHT_HSL_SATURATION_SERVER,
  LIGHT_HSL_SERVER,
  LIGHT_LIGHTNESS_SERVER,
  SCENE_SERVER,
} = ModelId.mesh;

/** A bulb that is white or coloured, which only its models tell. It is the one device of its node. */
export class SengledBulb extends LightDevice {
  override get elementCount(): number {
    // Counting the whole node is right only while the bulb shares it with no other device.
    return this.node.elements.length;
  }

  override get isHsl(): boolean {
    return this.hasModel(LIGHT_HSL_SERVER);
  }

  override bindModels(force = false): Promise<this> {
    return bindByPlan(this, force, [
      lightElement(),
      ...(this.isHsl
        ? [[0, LIGHT_HSL_SERVER] as const, temperatureElement(1), hueElement, saturationElement]
        : []),
    ]);
  }

  /** Colour bulbs have their hue beside the temperature, unlike other colour lights. */
  override groupSubscriptions(group: GroupMembership): GroupSubscription[] {
    // Without a third argument the model listens to the first address of the group.
    const listen = (modelId: ModelId, elementOffset: number, address = group.multicastAddress) => ({
      modelId,
      elementOffset,
      groupAddress: address.asNumber,
    });
    // A white bulb needs no more than its first element: lightness and scenes, both on the first
    // address.
    if (!this.isHsl) return [listen(LIGHT_LIGHTNESS_SERVER, 0), listen(SCENE_SERVER, 0)];
    // Temperature at offset 1 and hue at offset 2 share the second address, while saturation at
    // offset 3 takes the third.
    return [
      listen(LIGHT_HSL_SERVER, 0),
      listen(SCENE_SERVER, 0),
      listen(LIGHT_CTL_TEMPERATURE_SERVER, 1, group.multicastAddress2),
      listen(LIGHT_HSL_HUE_SERVER, 2, group.multicastAddress2),
      listen(LIGHT_HSL_SATURATION_SERVER, 3, group.multicastAddress3),
    ];
  }
}

export const isSengledBulb = ({ type }: { type: string }): boolean => isSengledBulbType(type);
