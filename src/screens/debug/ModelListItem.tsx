/*
 * Shows a mesh model with a switch that binds it, and on request where it publishes and what it
 * subscribes to. The list item observes the model and hands plain values to the two info parts,
 * which don't observe anything themselves. Pressing the publish row leads to the choice of another
 * address, with the params of the current route.
 */
import type { ComponentProps, ReactNode } from 'react';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import {
  CompatIcon,
  HStack,
  ListItem,
  MaterialListContainer,
  MaterialListHeader,
  observerFC,
  SwitchAndroid,
  shrinking,
  TouchableFace,
  useTheme,
  VStack,
} from '@/design-system';
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { useOperation } from '@/ui/buttons/useOperation';
import { useRootDebugNavigation } from '@/ui/navigation/useRootNavigation';
import { useDebugRootRoute } from '@/ui/navigation/useRootRoute';
import { OptionalInfobox } from './Infobox';
import { jsonText } from './jsonText';

/**
 * Props that aren't named here go on to the container, so a caller can style or label the whole
 * item.
 */
interface ModelListItemProps extends ComponentProps<typeof MaterialListContainer> {
  model: MeshDbModel;
  /**
   * Shown unless set to false. PublishInfo takes its params from the route of ModelDebugScreen, so
   * a list on another page has to switch this off.
   */
  showPublishAndSubscriptionInfo?: boolean;
  /** What a press on the row does that holds the item: the switch can't lie in another button. */
  onPress?: () => void;
  children?: ReactNode;
}

/** A model with a switch that binds it, and what else there is to tell of it. */
export const ModelListItem = observerFC<ModelListItemProps>(
  'ModelListItem',
  ({ model, showPublishAndSubscriptionInfo = true, onPress, children, ...containerProps }) => {
    // Names the model in the header and in the label of the switch, which would otherwise sound
    // the same in every row of a list.
    const name = model.modelId.description();
    // Binding goes one way: the switch shows model.isBound and not the press, so it moves only
    // once the model counts as bound, and is then disabled for good as long as that holds. While
    // binding runs it is disabled too, which prevents a second attempt. After a failure the name
    // gets a warning sign and the switch can be pressed again.
    const { isRunning, hasFailed, run } = useOperation(() => runPromiseSafe(model.bindIfUnbound()));
    return (
      <MaterialListContainer {...containerProps}>
        <HStack alignItems="center" justifyContent="space-between" paddingRight={16}>
          <TouchableFace enabled onPress={onPress} style={shrinking}>
            <MaterialListHeader>{hasFailed ? `${name} ⚠` : name}</MaterialListHeader>
          </TouchableFace>
          <SwitchAndroid
            androidIcon="ui/link"
            hitSlop={8}
            value={model.isBound}
            disabled={model.isBound || isRunning}
            aria-label={`Bind ${name}`}
            onValueChange={run}
          />
        </HStack>
        <VStack>
          {showPublishAndSubscriptionInfo ? (
            <>
              <PublishInfo value={model.publish} />
              <SubscriptionInfo value={[...model.subscribe]} />
            </>
          ) : null}
          {children}
        </VStack>
      </MaterialListContainer>
    );
  },
);

/** Where a model publishes; a press chooses another address. */
export function PublishInfo({ value }: { value: MeshDbModel['publish'] }) {
  const { navigate } = useRootDebugNavigation();
  // Passed on unchanged, so that the next page works on the same model.
  const { params } = useDebugRootRoute<'ModelDebugScreen'>();
  return (
    <ListItem
      primary="Publish"
      leftDetail={<CompatIcon kind="modules/signalSend" />}
      bottomDetail={
        <VStack paddingHorizontal={16} paddingBottom={8} alignItems="flex-start">
          <OptionalInfobox value={value && jsonText(value)} fallback={() => 'Unbound'} />
        </VStack>
      }
      onPress={() => navigate('MeshAddressTypeSelectionScreen', params)}
    />
  );
}

/**
 * Takes a plain array, which ModelListItem copies while it renders as an observer. The addresses
 * serve as keys and so must differ from each other. An empty list leaves just the heading.
 */
export function SubscriptionInfo({ value }: { value: readonly string[] }) {
  const { spacing } = useTheme();
  return (
    <VStack>
      <ListItem primary="Subscriptions" leftDetail={<CompatIcon kind="modules/signalRecieve" />} />
      {value.map((address) => (
        <ListItem key={address} primary={address} style={{ paddingLeft: spacing(2) }} />
      ))}
    </VStack>
  );
}
