/*
 * Lists the peripherals that the store's scan has put forward, each with its icon, name and
 * signal. The rows only inform: they are disabled and have no action. When the list is empty, a
 * single row tells whether the search is still running or has found nothing.
 */
import { observer } from 'mobx-react-lite';
import { getIconForType } from '@/catalogue/deviceTypes';
import { asTranslatedText, dynamicText, tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListContainer, ListItem, ListItemLeadingIcon } from '@/design-system';
import type { DevelopmentStore } from './DevelopmentStore';
import { SignalStrength } from './SignalStrength';

/** Devices close to the phone that belong to no network. */
export const NewDevices = observer(function NewDevices({ store }: { store: DevelopmentStore }) {
  const { t } = useTranslation();
  const { environment, empty } = tk.network_add_device.scanning;
  // While Bluetooth or its permissions are missing, an empty list would wrongly read as a search
  // without results, so the section goes. The hook stands above this return because it must run in
  // every render.
  if (!store.isReady) return null;
  return (
    <ListContainer title={asTranslatedText('New devices')} testID="new-devices">
      {store.newDevices.map((peripheral) => (
        <ListItem
          key={peripheral.id}
          primary={peripheral.displayName}
          secondary={dynamicText(peripheral.name ?? peripheral.id)}
          leftDetail={<ListItemLeadingIcon kind={getIconForType(peripheral.type)} size={24} />}
          rightDetail={<SignalStrength peripheral={peripheral} />}
          enabled={false}
        />
      ))}
      {store.newDevices.length === 0 ? (
        <ListItem primary={t(store.isSearching ? environment : empty)} enabled={false} />
      ) : null}
    </ListContainer>
  );
});
