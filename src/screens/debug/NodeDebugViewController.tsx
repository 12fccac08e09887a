/*
 * Flattens the elements of a node and their models into one list, and opens the debug page of a
 * model when its row is pressed.
 */
import { Divider, MaterialListHeader, observerFC, Touchable } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenFlashList } from '@/ui/screen/ScreenFlashList';
import { ModelListItem } from './ModelListItem';

/**
 * A string is the heading of an element, and anything else a model below it. The list tells them
 * apart by typeof alone.
 */
type Row = string | MeshDbModel;

/** The elements of a device's node, each with its models. */
export const NodeDebugViewController = observerFC<{ device: Device }>('NodeDebugVC', ({ device }) => {
  const { navigate } = useRootNavigation();
  const rows = device.node.elements.flatMap(({ name, elementMeshAddress, models }, index): Row[] => [
    `${name} [${index}]: 0x${elementMeshAddress.asString}`,
    ...models,
  ]);
  // Passes numbers instead of the model itself, which keeps the route params plain. The element's
  // address is needed because several elements can have a model with the same id.
  const open = ({ element, modelId }: MeshDbModel) =>
    navigate('RootDebugScreen', {
      screen: 'ModelDebugScreen',
      params: {
        deviceId: device.id,
        elementAddress: element.elementMeshAddress.asNumber,
        modelId: modelId.asNumber,
      },
    });
  // The index in a model's key keeps equal model ids of different elements apart. The item type is
  // "string" or "object", so that the list reuses a heading's view only for headings.
  return (
    <ScreenFlashList
      data={rows}
      keyExtractor={(row, index) => (typeof row === 'string' ? row : `${index} ${row.modelId}`)}
      getItemType={(row) => typeof row}
      ItemSeparatorComponent={Divider}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <MaterialListHeader>{item}</MaterialListHeader>
        ) : (
          <Touchable accessible={false} onPress={() => open(item)} testID={`model.${item.modelId}`}>
            <ModelListItem model={item} showPublishAndSubscriptionInfo={false} onPress={() => open(item)} />
          </Touchable>
        )
      }
    />
  );
});
