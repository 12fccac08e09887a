/*
 * Looks up the element by address in the selected device's node, then the model by its numeric id;
 * a miss at either step gives null.
 */
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { useDebugRootRoute } from '@/ui/navigation/useRootRoute';
import { useDeviceSelection } from '@/ui/stores/storeHooks';

/** The model that the page's route names. */
export function useModelSelection(): MeshDbModel | null {
  const { elementAddress, modelId } = useDebugRootRoute<'ModelDebugScreen'>().params;
  const element = useDeviceSelection()?.node.getElement(elementAddress);
  return element?.models.find((model) => model.modelId.asNumber === modelId) ?? null;
}
