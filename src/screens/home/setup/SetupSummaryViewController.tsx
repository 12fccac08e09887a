import { Divider, observerFC, useTheme, VStack } from '@/design-system';
import type { Network } from '@/network/networks/Network';
import { ScreenFlatList } from '@/ui/screen/ScreenFlatList';
import { DeviceBar } from '@/ui/setup-summary/DeviceBar';
import { SetupSummaryLabel } from '@/ui/setup-summary/SetupSummaryLabel';
import { SetupSummaryFilterView } from './SetupSummaryFilterView';
import { SetupSummaryListItemView } from './SetupSummaryListItemView';

export const SetupSummaryViewController = observerFC<{ network: Network }>(
  'SetupSummaryVC',
  ({ network }) => {
    const { tokens, spacing } = useTheme();
    const { setupUIController: setup } = network.deviceStore;
    const rooms = network.groupStore.roomGroups;
    const { selectedRoom } = setup;
    return (
      <ScreenFlatList
        data={setup.sectionDataList}
        keyExtractor={({ title }) => title}
        renderItem={({ item, index }) => <SetupSummaryListItemView item={item} index={index} />}
        ListHeaderComponent={
          <VStack>
            <SetupSummaryFilterView
              rooms={rooms}
              selectedRoom={selectedRoom}
              onSelect={setup.setSelectedRoom}
            />
            <VStack paddingHorizontal={spacing(2)} paddingBottom={spacing(2)}>
              <SetupSummaryLabel
                deviceCount={setup.roomDevices.length}
                roomCount={rooms.length}
                withRooms={selectedRoom === null}
              />
              <DeviceBar counts={setup.categoryCounts} style={{ height: spacing(3) }} />
            </VStack>
            <Divider style={{ backgroundColor: tokens['md.sys.color.surface-variant'] }} />
          </VStack>
        }
      />
    );
  },
);
