import { isIOS, ListItem, observerFC } from '@/design-system';
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { useOperation } from '@/ui/buttons/useOperation';
import { useRootDebugNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useModelSelection } from './useModelSelection';

const ALL_NODES = 0xffff;

interface Choice {
  title: string;
  text: string;
  publish?: (model: MeshDbModel) => Promise<unknown>;
}

const choices: readonly Choice[] = [
  {
    title: 'Nothing',
    text: 'Do not publish messages',
    publish: (model) => model.meshUnpublishModelAsync(),
  },
  {
    title: 'All',
    text: 'Publish to the all nodes',
    publish: (model) => model.meshPublishModelAsync(ALL_NODES),
  },
  { title: 'Group', text: 'Publish to a group address' },
  { title: 'Room', text: 'Publish to a rooms group address' },
  { title: 'Address', text: 'Select a specific address' },
];

/** To whom a model tells its changes. The page closes once the device has taken it. */
export const MeshAddressTypeSelectionScreen = observerFC('MeshAddressTypeSelectionScreen', () => (
  <Screen title="Publish Messages" variant="center-aligned" backButton="close" modal={isIOS}>
    <ScreenScrollView>
      {choices.map((choice) => (
        <ChoiceRow key={choice.title} choice={choice} />
      ))}
    </ScreenScrollView>
  </Screen>
));

function ChoiceRow({ choice: { title, text, publish } }: { choice: Choice }) {
  const { goBack } = useRootDebugNavigation();
  const model = useModelSelection();
  const { isRunning, hasFailed, run } = useOperation(async () => {
    if (!model) return;
    await publish?.(model);
    goBack();
  });
  return (
    <ListItem
      primary={hasFailed ? `${title} ⚠` : title}
      secondary={text}
      disabled={!publish}
      loading={isRunning}
      onPress={run}
    />
  );
}
