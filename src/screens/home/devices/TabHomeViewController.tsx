import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ScreenRowList } from '@/ui/screen/ScreenRowList';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { UnreadableDevicesBox } from '../UnreadableDevicesBox';
import { HomeListEmptyView } from './HomeListEmptyView';
import { HomeListFilterView } from './HomeListFilterView';
import { HomeListItemViewController } from './HomeListItemViewController';

const row = (device: Device) => <HomeListItemViewController device={device} />;

/** All devices of the network, room by room. */
export const TabHomeViewController = observerFC('TabHomeVC', () => {
  const network = useActiveNetwork();
  if (!network) return null;
  const { devices, byRoom, filterCategories, filterCategoryList, onSelectFilter } = network.deviceStore;
  return (
    <ScreenRowList
      testID={testIds.home.devices}
      sections={byRoom}
      renderItem={row}
      header={
        <>
          <UnreadableDevicesBox />
          {devices.length > 0 ? (
            <HomeListFilterView
              categories={filterCategories}
              selected={filterCategoryList}
              onSelect={onSelectFilter}
            />
          ) : null}
        </>
      }
      empty={<HomeListEmptyView />}
    />
  );
});
