import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { VStack } from '@/design-system';
import { ROOM_ICONS } from '@/network/networks/roomIcons';
import { IconConstructor } from '@/ui/color/IconConstructor';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useNetworkStore } from '@/ui/stores/storeHooks';

export const NetworkRoomIconSelectionScreen = observer(function NetworkRoomIconSelectionScreen() {
  const { t } = useTranslation();
  const room = useNetworkStore().newNetwork?.newUIRoom;
  if (!room) return null;
  return (
    <ClosableScreen title={t(tk.common.symbol)}>
      <ScreenScrollView>
        <VStack padding={16}>
          <IconConstructor
            icon={room.icon}
            icons={ROOM_ICONS}
            onIconChange={(icon) => room.onChangeIcon(icon)}
          />
        </VStack>
      </ScreenScrollView>
    </ClosableScreen>
  );
});
