import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { useOperation } from '@/ui/buttons/useOperation';
import { useRootDebugNavigation } from '@/ui/navigation/useRootNavigation';
import { useDebugRootRoute } from '@/ui/navigation/useRootRoute';
import { useModelSelection } from './useModelSelection';

/** Tells the model of the route where to publish, and returns to its page once the device has taken it. */
export function usePublication(publish: (model: MeshDbModel) => Promise<unknown>) {
  const { navigate } = useRootDebugNavigation();
  const { params } = useDebugRootRoute<'ModelDebugScreen'>();
  const model = useModelSelection();
  return useOperation(async () => {
    if (!model) return;
    await publish(model);
    navigate('ModelDebugScreen', params);
  });
}
