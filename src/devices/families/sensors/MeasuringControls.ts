/*
 * Binds the two sensor servers of a node and publishes both to the main address of a group. Each
 * operation looks up the elements again through one getter, so nothing is cached here, and a node
 * that lacks either server makes all three operations reject.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Group } from '@/network/groups/Group';
import { DeviceControls } from '../../parts/controls/DeviceControls';

const { SENSOR_SERVER } = ModelId.mesh;

/** Tells a group about motion and daylight; lights with a controller of their own know what to do. */
export class MeasuringControls extends DeviceControls {
  override async bind(force: boolean): Promise<void> {
    // There is no early return for a bound device; force is handed on to each binding instead.
    for (const element of this.sensorElements) {
      await this.device.models.bindElementApplicationKey(SENSOR_SERVER, element, force);
    }
    this.device.note({ isModelKeyBound: true });
  }

  override async moduleAddToGroup({ multicastAddress }: Group): Promise<void> {
    for (const element of this.sensorElements) {
      await this.device.models.publishModelAsync(SENSOR_SERVER, multicastAddress.asNumber, element);
    }
  }

  override async moduleRemoveFromGroup(): Promise<void> {
    for (const element of this.sensorElements)
      await this.device.models.unpublishModelAsync(SENSOR_SERVER, element);
  }

  /** The first is for motion, the second one for daylight. */
  private get sensorElements(): number[] {
    const { node } = this.device;
    const motion = node.findElementForModel(SENSOR_SERVER);
    // The search starts one address further on, so the motion element isn't found twice.
    const light =
      motion && node.findNextElementForModel(SENSOR_SERVER, motion.elementMeshAddress.asNumber + 1);
    if (!motion || !light)
      throw new Error('Steinel sensor needs both motion and ambient light sensor models');
    return [motion, light].map(({ elementMeshAddress }) => elementMeshAddress.asNumber);
  }
}
