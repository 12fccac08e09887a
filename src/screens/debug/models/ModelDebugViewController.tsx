import { observerFC } from '@/design-system';
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { ModelListItem } from '../ModelListItem';
import { ModelRowView } from './ModelRowView';
import { modelRows } from './modelRows';

/** A model with all that can be read and set of it. */
export const ModelDebugViewController = observerFC<{ model: MeshDbModel }>('ModelDebugVC', ({ model }) => (
  <ModelListItem model={model}>
    {modelRows(model.modelId, model.uiController).map((row, index) => (
      <ModelRowView key={`${index} ${row.kind}`} row={row} model={model} />
    ))}
  </ModelListItem>
));
