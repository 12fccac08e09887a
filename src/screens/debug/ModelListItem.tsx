import type { ComponentProps, ReactNode } from 'react';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import {
  CompatIcon,
  ListItem,
  MaterialListContainer,
  MaterialListHeader,
  observerFC,
  SwitchAndroid,
  useTheme,
  VStack,
} from '@/design-system';
import type { MeshDbModel } from '@/mesh/nodes/MeshDbModel';
import { useOperation } from '@/ui/buttons/useOperation';
import { useRootDebugNavigation } from '@/ui/navigation/useRootNavigation';
import { useDebugRootRoute } from '@/ui/navigation/useRootRoute';
import { OptionalInfobox } from './Infobox';
import { jsonText } from './jsonText';

interface ModelListItemProps extends ComponentProps<typeof MaterialListContainer> {
  model: MeshDbModel;
  showPublishAndSubscriptionInfo?: boolean;
  children?: ReactNode;
}

/** A model with a switch that binds it, and what else there is to tell of it. */
export const ModelListItem = observerFC<ModelListItemProps>(
  'ModelListItem',
  ({ model, showPublishAndSubscriptionInfo = true, children, ...containerProps }) => {
    const name = model.modelId.description();
    const { isRunning, hasFailed, run } = useOperation(() => runPromiseSafe(model.bindIfUnbound()));
    return (
      <MaterialListContainer {...containerProps}>
        <MaterialListHeader
          rightDetail={
            <SwitchAndroid
              androidIcon="ui/link"
              hitSlop={8}
              value={model.isBound}
              disabled={model.isBound || isRunning}
              aria-label={`Bind ${name}`}
              onValueChange={run}
            />
          }
        >
          {hasFailed ? `${name} ⚠` : name}
        </MaterialListHeader>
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
