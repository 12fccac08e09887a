import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { ModelUIController } from './ModelUIController';

export interface ControllerLine {
  model: ModelId;
  controller: new (context: { model: MeshDbModel }) => ModelUIController;
  /** Where the element also has this model, the two are one state, and its controller serves both. */
  sharedWith?: ModelId;
}

/** The models that have a controller of their own. */
export const controllerLines: ControllerLine[] = [];

export function createModelUIController(model: MeshDbModel): ModelUIController {
  const line = controllerLines.find((each) => each.model.asNumber === model.modelId.asNumber);
  const shared = line?.sharedWith && model.element.getModel(line.sharedWith);
  if (shared) return shared.uiController;
  return new (line?.controller ?? ModelUIController)({ model });
}
