/*
 * Finds the two sensor server models of a node when the device is built, and keeps them for its
 * lifetime. Binding, joining a group and leaving it then walk the same two element addresses,
 * motion first and daylight second.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isSteinelSensorType } from '@/catalogue/typePredicates';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import { ControlDevice } from '../../model/ControlDevice';
import type { DeviceModule } from '../../model/modules/DeviceModule';
import type { DeviceContext } from '../../model/record/DeviceContext';

const { SENSOR_SERVER } = ModelId.mesh;

/** Tells a group about motion and daylight; lights with a controller of their own know what to do. */
export class SteinelSensor extends ControlDevice {
  readonly motionSensorServerModel: MeshDbModel;
  readonly ambientLightSensorServerModel: MeshDbModel;

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    const motion = ctx.node.findElementForModel(SENSOR_SERVER);
    // Starting one address after the motion element keeps the search from finding that element
    // again. Without a motion element there is no second search.
    const light =
      motion && ctx.node.findNextElementForModel(SENSOR_SERVER, motion.elementMeshAddress.asNumber + 1);
    const [motionModel, lightModel] = [motion, light].map((element) => element?.getModel(SENSOR_SERVER));
    // Failing here lets the other methods rely on both models without checking them again.
    if (!motionModel || !lightModel) {
      throw new Error('Steinel sensor needs both motion and ambient light sensor models');
    }
    this.motionSensorServerModel = motionModel;
    this.ambientLightSensorServerModel = lightModel;
  }

  override get elementCount(): number {
    return 2;
  }

  get module() {
    return this.modules[0];
  }

  override async bindModels(force = false): Promise<this> {
    // Runs even when the device is bound already, and leaves it to the mesh what force means for
    // each element.
    for (const element of this.sensorElements) {
      await this.mesh.bindElementApplicationKey(SENSOR_SERVER, element, force);
    }
    this.note({ isModelKeyBound: true });
    return this;
  }

  override async moduleAddToGroup({ multicastAddress }: Group): Promise<void> {
    for (const element of this.sensorElements) {
      await this.mesh.publishModelAsync(SENSOR_SERVER, multicastAddress.asNumber, element);
    }
  }

  override async moduleRemoveFromGroup(_module: DeviceModule, _group: Group): Promise<void> {
    // Publications belong to elements, not to a group, so neither argument is needed to stop them.
    for (const element of this.sensorElements) await this.mesh.unpublishModelAsync(SENSOR_SERVER, element);
  }

  /**
   * Addresses are read from the models at each call, not stored beside them.
   */
  private get sensorElements(): number[] {
    return [this.motionSensorServerModel, this.ambientLightSensorServerModel].map(
      ({ element }) => element.elementMeshAddress.asNumber,
    );
  }
}

export const isSteinelSensor = (device: { type: string }): device is SteinelSensor =>
  isSteinelSensorType(device.type);
