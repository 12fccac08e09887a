/*
 * Shows one network as a card row and, on a press, puts it into the store's overview selection,
 * from which the manager's dialog is drawn. The press goes through the admin permission hook
 * first.
 */
import { observer } from 'mobx-react-lite';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import { CardListItem, type CardListItemProps } from '@/ui/lists/CardListItem';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { NetworkListItemIcon } from './NetworkListItemIcon';

/**
 * `primary` and `data` are omitted because the row fills them from the network. Other props are
 * spread last, so a given onPress or leftDetail replaces the one set here.
 */
interface NetworkListItemProps extends Omit<CardListItemProps<NetworkOverviewModel>, 'primary' | 'data'> {
  network: NetworkOverviewModel;
}

/** The row of a network. A press on it shows what can be done with that. */
export const NetworkListItemViewController = observer(function NetworkListItemViewController({
  network,
  ...itemProps
}: NetworkListItemProps) {
  const networkStore = useNetworkStore();
  const select = useWithAdminPermissionsCallback(() => networkStore.uiSetOverviewSelection(network));
  return (
    <CardListItem
      primary={network.name}
      leftDetail={<NetworkListItemIcon />}
      data={network}
      onPress={() => select()}
      {...itemProps}
    />
  );
});
