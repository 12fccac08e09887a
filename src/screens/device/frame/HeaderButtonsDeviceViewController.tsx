/*
 * Draws the favourite star and the menu in the header of a device page, and carries out what is
 * chosen there. `deviceMenuItems` decides which entries appear, `deviceMenuLooks` gives them title
 * and image, and the `actions` table here holds what they do. The native menu reports a pressed
 * entry by its id, which leads back into that table. Deleting and forgetting go through a question
 * first, and both end on the deletion page.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, MenuView, observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { FavoriteHeaderButton } from '@/ui/screen/FavoriteHeaderButton';
import { MenuIconButton } from '@/ui/screen/MenuIconButton';
import { useAskToDelete } from '@/ui/screen/useAskToDelete';
import { useAskToForget } from '@/ui/screen/useAskToForget';
import { useLostSwitches } from '@/ui/screen/useLostSwitches';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import {
  useDeviceStore,
  useEnv,
  useGroupStore,
  useIsNetworkConnected,
  useNetworkStore,
} from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { type DeviceMenuItem, deviceMenuItems, deviceMenuLooks, isJungSwitch } from './deviceMenu';
import { useIsDeviceUpdateAvailable } from './useIsDeviceUpdateAvailable';

/**
 * Given to both guard hooks as their callback, so that the action is passed at the moment of the
 * press and one guard serves several entries.
 */
const run = (action: () => void) => action();

/** The star of a device, and the menu with all that can be done with it. */
export const HeaderButtonsDeviceViewController = observerFC<{ device: Device }>(
  'HeaderButtonsDeviceVC',
  ({ device }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const asAdmin = useWithAdminPermissionsCallback(run);
    const unlessMigrating = useMigrationCheck(run);
    const deviceStore = useDeviceStore();
    const isUpdateAvailable = useIsDeviceUpdateAvailable();
    const { featureFlags } = useEnv();
    const { isDebugMode } = useNetworkStore().debug;
    // The hooks inside this object run on each render, as hooks must. An unknown connection counts
    // as none and a missing group store as no rooms, which takes away "move" and "delete" until
    // they are known.
    const items = deviceMenuItems(device, {
      isConnected: useIsNetworkConnected() ?? false,
      roomCount: useGroupStore()?.roomGroups.length ?? 0,
      isDebugMode,
      featureFlags,
    });

    const deviceId = device.id;
    // Despite its name, this is the device's label, for the texts and the deletion page, not the
    // catalogue type.
    const type = device.nameLabel;
    const showDeletion = () => navigate('DeviceDeletionScreen', { deviceType: type });
    const { popup } = tk.device_settings.delete;
    const askToDelete = useAskToDelete(
      {
        title: t(popup.title, { type }),
        message: useLostSwitches(t(popup.text), device),
        testID: testIds.device.actions.delete.confirm,
      },
      () => {
        // The page follows how it goes.
        void deviceStore?.removal.resetAndDeleteDeviceAsync(device);
        // The removal has been started but not awaited, so the page opens at once.
        showDeletion();
      },
    );
    // Unlike the deletion above, this waits for the removal. If it fails, the deletion page isn't
    // opened.
    const askToForget = useAskToForget(device.nameLabel, device, async () => {
      await deviceStore?.removal.forgetUnreachableDevice(device);
      showDeletion();
    });

    // The `Record` type makes the compiler ask for a handler when a new menu item is added.
    const actions: Record<DeviceMenuItem, () => void> = {
      rename: () => asAdmin(() => navigate('DeviceNamingScreen', { deviceId })),
      move: () =>
        asAdmin(() => {
          // The room is read at the press, not at the render. Without one there is no `groupId`
          // for the target page, so nothing happens.
          const { deviceRoom } = device.place;
          if (!deviceRoom) return;
          device.place.onPressMoveDevice();
          navigate('RootSettingsScreen', {
            screen: 'RoomMoveTargetSelectionScreen',
            params: { groupId: deviceRoom.id, isDeleting: false, deviceId },
          });
        }),
      battery: () => navigate('BatteryLevelCheckScreen', { deviceId }),
      configure: () =>
        asAdmin(() =>
          unlessMigrating(() => {
            // A Jung switch has its own layout page. The return below keeps it from going on to
            // the port configuration.
            if (isJungSwitch(device)) {
              navigate('RootSwitchAndRemoteScreen', {
                screen: 'JungLayoutConfigurationScreen',
                params: { deviceId },
              });
              return;
            }
            // The stored configuration is loaded before the page for it opens. A device without a
            // port plan skips the loading and still gets there.
            device.box.portPlan?.loadDeviceConfiguration();
            navigate('RootDeviceConfigScreen', { screen: 'DeviceConfigScreen', params: { deviceId } });
          }),
        ),
      orientation: () =>
        asAdmin(() =>
          navigate('RootEnoceanConfigScreen', {
            screen: 'EnoceanOrientationScreen',
            params: { deviceId, anew: true },
          }),
        ),
      debug: () => navigate('DeviceDebugScreen', { deviceId }),
      node: () => navigate('RootDebugScreen', { screen: 'NodeDebugScreen', params: { deviceId } }),
      settings: () => asAdmin(() => navigate('DeviceSettingsScreen', { deviceId })),
      mqtt: () => asAdmin(() => navigate('GatewayMqttSettingsScreen', { deviceId })),
      delete: askToDelete,
      forget: askToForget,
    };
    return (
      <AppBarButtonContainer>
        {device.canBeFavorited ? (
          <FavoriteHeaderButton item={device} testID={testIds.device.actions.favorite} />
        ) : null}
        <MenuView
          actions={items.map((id) => {
            // `title` is a translation key and has to be translated; the image and test id are
            // passed on as they are.
            const { title, ...look } = deviceMenuLooks[id];
            return {
              id,
              title: t(title),
              attributes: { destructive: id === 'delete' || id === 'forget' },
              withTrailingIndicator: id === 'settings' && isUpdateAvailable,
              ...look,
            };
          })}
          onPressAction={({ nativeEvent }) => actions[nativeEvent.event as DeviceMenuItem]()}
          control={(open) => (
            <MenuIconButton
              withIndicator={isUpdateAvailable}
              onPress={open}
              testID={testIds.device.actions.menu.toggle}
            />
          )}
        />
      </AppBarButtonContainer>
    );
  },
);
