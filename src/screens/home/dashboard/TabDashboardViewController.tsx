import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, createViewStyle, HStack, observerFC, VStack } from '@/design-system';
import { ListSections, listContainerStyle } from '@/ui/lists/listSpacing';
import { ImagePlaceholderTitle } from '@/ui/pictures/ImagePlaceholder';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { UnreadableDevicesBox } from '../UnreadableDevicesBox';
import { DashboardDevicesViewController } from './DashboardDevicesViewController';
import { DashboardGroupViewController } from './DashboardGroupViewController';
import { DashboardInfoboxViewController } from './DashboardInfoboxViewController';
import { DashboardRoomViewController } from './DashboardRoomViewController';
import { DashboardScenesViewController } from './DashboardScenesViewController';
import { useEditFavorites } from './useEditFavorites';

const filling = createViewStyle({ flexGrow: 1 });

export const TabDashboardViewController = observerFC('TabDashboardVC', () => {
  const network = useActiveNetwork();
  const groups = network?.groupStore.favoriteGroups ?? [];
  const scenes = network?.sceneStore.listSceneData.filter(({ isFavorite }) => isFavorite) ?? [];
  const devices = network?.deviceStore.favoriteDevices ?? [];
  const hasFavorites = groups.length + scenes.length + devices.length > 0;
  return (
    <ScreenScrollView>
      <ListSections style={[listContainerStyle, filling]}>
        <UnreadableDevicesBox />
        <DashboardInfoboxViewController />
        <DashboardRoomViewController />
        {hasFavorites ? (
          <>
            <DashboardGroupViewController favoriteGroups={groups} />
            <DashboardScenesViewController favoriteScenes={scenes} />
            <DashboardDevicesViewController favoriteDevices={devices} />
          </>
        ) : (
          <NoFavorites />
        )}
      </ListSections>
    </ScreenScrollView>
  );
});

function NoFavorites() {
  const { t } = useTranslation();
  const editFavorites = useEditFavorites();
  return (
    <VStack flex alignItems="center" justifyContent="center" spacing={24}>
      <ImagePlaceholderTitle>{t(tk.dashboard.empty.hint)}</ImagePlaceholderTitle>
      <HStack justifyContent="center">
        <Button variant="filled" onPress={() => editFavorites()}>
          {t(tk.dashboard.empty.button)}
        </Button>
      </HStack>
    </VStack>
  );
}
