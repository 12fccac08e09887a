import { View } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, ListHeader, observerFC, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { useOpenDevice } from '@/ui/navigation/useOpenDevice';
import { useTileWidths } from './useTileWidths';

const tiles = createViewStyle({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 });
/** Cards beside one another are as high as the highest. */
const filling = createViewStyle({ flexGrow: 1 });

export const DashboardDevicesViewController = observerFC<{ favoriteDevices: readonly Device[] }>(
  'DashboardDevicesVC',
  ({ favoriteDevices, ...columnProps }) => {
    const { t } = useTranslation();
    const open = useOpenDevice();
    const { minWidth: width } = useTileWidths();
    if (favoriteDevices.length === 0) return null;
    return (
      <VStack {...columnProps}>
        <ListHeader>{t(tk.favorites.filter.devices)}</ListHeader>
        <View style={tiles}>
          {favoriteDevices.map((device) => (
            <View key={device.id} style={{ width, flexGrow: 1 }}>
              <DeviceListItemViewController
                device={device}
                withoutPadding
                style={filling}
                onPressDevice={open}
              />
            </View>
          ))}
        </View>
      </VStack>
    );
  },
);
