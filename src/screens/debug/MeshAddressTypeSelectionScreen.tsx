/*
 * Lets a developer choose where a model publishes its messages. The first two rows carry out the
 * choice at once, while the rows for groups and rooms lead on to another page with the same route
 * params. The row for a specific address is always disabled.
 */
import { isIOS, ListItem, observerFC } from '@/design-system';
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { useRootDebugNavigation } from '@/ui/navigation/useRootNavigation';
import { useDebugRootRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { usePublication } from './usePublication';

/**
 * The address that Bluetooth Mesh reserves for all nodes, so this row needs no group in the store.
 */
const ALL_NODES = 0xffff;

/** To whom a model tells its changes. */
export const MeshAddressTypeSelectionScreen = observerFC('MeshAddressTypeSelectionScreen', () => {
  const { navigate } = useRootDebugNavigation();
  const { params } = useDebugRootRoute<'MeshAddressTypeSelectionScreen'>();
  // May be missing. The rows below are then disabled just as for an empty list, since both
  // undefined and a length of 0 negate to true.
  const groupStore = useGroupStore();
  return (
    <Screen title="Publish Messages" variant="center-aligned" backButton="close" modal={isIOS}>
      <ScreenScrollView>
        <PublishRow
          title="Nothing"
          text="Do not publish messages"
          publish={(model) => model.meshUnpublishModelAsync()}
        />
        <PublishRow
          title="All"
          text="Publish to the all nodes"
          publish={(model) => model.meshPublishModelAsync(ALL_NODES)}
        />
        <ListItem
          primary="Group"
          secondary="Publish to a group address"
          disabled={!groupStore?.listData.length}
          onPress={() => navigate('GroupSelectionScreen', params)}
        />
        <ListItem
          primary="Room"
          secondary="Publish to a rooms group address"
          disabled={!groupStore?.roomGroups.length}
          onPress={() => navigate('RoomSelectionScreen', params)}
        />
        <ListItem primary="Address" secondary="Select a specific address" disabled />
      </ScreenScrollView>
    </Screen>
  );
});

interface PublishRowProps {
  title: string;
  text: string;
  /**
   * Gets the model from usePublication, not from the row. What the promise resolves to is of no
   * interest here.
   */
  publish: (model: MeshDbModel) => Promise<unknown>;
}

/**
 * Each row calls the hook for itself with its own operation, and takes its spinner and its warning
 * sign from that call.
 */
function PublishRow({ title, text, publish }: PublishRowProps) {
  const { isRunning, hasFailed, run } = usePublication(publish);
  return (
    <ListItem primary={hasFailed ? `${title} ⚠` : title} secondary={text} loading={isRunning} onPress={run} />
  );
}
