import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListContainer } from '@/design-system';
import type { DevelopmentStore } from './DevelopmentStore';
import { HomeDeviceRow } from './HomeDeviceRow';

/** The devices of the active network. */
export const HomeDevices = observer(function HomeDevices({ store }: { store: DevelopmentStore }) {
  const { t } = useTranslation();
  if (store.devices.length === 0) return null;
  return (
    <ListContainer title={t(tk.common.devices)} testID="home-devices">
      {store.devices.map((device) => (
        <HomeDeviceRow key={device.id} store={store} device={device} />
      ))}
    </ListContainer>
  );
});
