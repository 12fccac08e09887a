/*
 * Picks the controller for a model from a table keyed by model id. If the line names a shared
 * model and the element has that one too, the model gets the other's controller object, so that
 * both show and change one state. A model without a line gets a plain ModelUIController, which can
 * send and bind but logs the messages it is handed as unhandled.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { GenericLevelServerUIController, GenericOnOffServerUIController } from './genericServers';
import { KvoPropertiesServerUIController } from './KvoPropertiesServerUIController';
import { LightLCServerUIController } from './LightLCServerUIController';
import { LightLCSetupServerUIController } from './LightLCSetupServerUIController';
import { LightLightnessServerUIController } from './LightLightnessServerUIController';
import { ModelUIController } from './ModelUIController';
import { SceneServerUIController } from './SceneServerUIController';
import { SchedulerServerUIController } from './SchedulerServerUIController';
import { SensorServerUIController, SensorSetupServerUIController } from './SensorServerUIController';
import { TimeServerUIController, TimeSetupServerUIController } from './TimeServerUIController';

export interface ControllerLine {
  model: ModelId;
  /**
   * Needs a constructor that takes just the model, as createModelUIController calls them all
   * alike.
   */
  controller: new (context: { model: MeshDbModel }) => ModelUIController;
  /** Where the element also has this model, the two are one state, and its controller serves both. */
  sharedWith?: ModelId;
}

const { mesh } = ModelId;
/**
 * Both lightness models use this class. The setup line adds sharedWith, so it makes a controller
 * of its own only on an element without the lightness server.
 */
const lightness = { controller: LightLightnessServerUIController };

/** The models that have a controller of their own. */
export const controllerLines: ControllerLine[] = [
  {
    model: mesh.GENERIC_ON_OFF_SERVER,
    controller: GenericOnOffServerUIController,
    sharedWith: mesh.LIGHT_LIGHTNESS_SERVER,
  },
  {
    model: mesh.GENERIC_LEVEL_SERVER,
    controller: GenericLevelServerUIController,
    sharedWith: mesh.LIGHT_LIGHTNESS_SERVER,
  },
  { model: mesh.LIGHT_LIGHTNESS_SERVER, ...lightness },
  { model: mesh.LIGHT_LIGHTNESS_SETUP_SERVER, ...lightness, sharedWith: mesh.LIGHT_LIGHTNESS_SERVER },
  {
    model: mesh.LIGHT_LC_SERVER,
    controller: LightLCServerUIController,
    sharedWith: mesh.LIGHT_LC_SETUP_SERVER,
  },
  { model: mesh.LIGHT_LC_SETUP_SERVER, controller: LightLCSetupServerUIController },
  { model: mesh.TIME_SERVER, controller: TimeServerUIController, sharedWith: mesh.TIME_SETUP_SERVER },
  { model: mesh.TIME_SETUP_SERVER, controller: TimeSetupServerUIController },
  { model: mesh.SCHEDULER_SERVER, controller: SchedulerServerUIController },
  { model: mesh.SCENE_SERVER, controller: SceneServerUIController },
  { model: mesh.SENSOR_SERVER, controller: SensorServerUIController, sharedWith: mesh.SENSOR_SETUP_SERVER },
  { model: mesh.SENSOR_SETUP_SERVER, controller: SensorSetupServerUIController },
  { model: Vendors.orvanta.KVO_PROPERTIES_SERVER, controller: KvoPropertiesServerUIController },
];

export function createModelUIController(model: MeshDbModel): ModelUIController {
  // Ids are compared by number, so they need not be the same object.
  const line = controllerLines.find((each) => each.model.asNumber === model.modelId.asNumber);
  // An on/off server beside a lightness server gets the lightness controller; alone on its element
  // it gets a GenericOnOffServerUIController.
  const shared = line?.sharedWith && model.element.getModel(line.sharedWith);
  // The controller returned here was made for the other model, so its model and bound describe
  // that one, not the model passed in. No model named in sharedWith has a sharedWith in its own
  // line, so one step is enough. Two lines naming each other would each defer to the other, and no
  // controller would be made.
  if (shared) return shared.uiController;
  return new (line?.controller ?? ModelUIController)({ model });
}
