import { getLocalizedDeviceDefaultName, tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, MenuView } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { FavoriteHeaderButton } from '@/ui/screen/FavoriteHeaderButton';
import { MenuIconButton } from '@/ui/screen/MenuIconButton';
import { useAlert } from '@/ui/screen/useAlert';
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

const run = (action: () => void) => action();

/** The star of a device, and the menu with all that can be done with it. */
export const HeaderButtonsDeviceViewController = observerFC<{ device: Device }>(
  'HeaderButtonsDeviceVC',
  ({ device }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const alert = useAlert();
    const asAdmin = useWithAdminPermissionsCallback(run);
    const unlessMigrating = useMigrationCheck(run);
    const deviceStore = useDeviceStore();
    const isUpdateAvailable = useIsDeviceUpdateAvailable();
    const { featureFlags } = useEnv();
    const { isDebugMode } = useNetworkStore();
    const items = deviceMenuItems(device, {
      isConnected: useIsNetworkConnected() ?? false,
      roomCount: useGroupStore()?.roomGroups.length ?? 0,
      isDebugMode,
      featureFlags,
    });

    const deviceId = device.id;
    const type = getLocalizedDeviceDefaultName(device.type || 'com.generic.ble.device', t);
    const askToRemove = (
      { title, text }: Record<'title' | 'text', Parameters<typeof t>[0]>,
      confirm: string,
      testID: string,
      remove: () => unknown,
    ) =>
      alert({
        title: t(title, { type }),
        message: t(text, { type }),
        buttons: [
          { text: t(tk.common.cancel), style: 'cancel' },
          {
            text: confirm,
            style: 'destructive',
            testID,
            onPress: async () => {
              await remove();
              navigate('DeviceDeletionScreen', { deviceType: type });
            },
          },
        ],
      });

    const actions: Record<DeviceMenuItem, () => void> = {
      rename: () =>
        asAdmin(() => {
          device.uiReset();
          navigate('DeviceNamingScreen', { deviceId });
        }),
      move: () =>
        asAdmin(() => {
          if (!device.deviceRoom) return;
          device.onPressMoveDevice();
          navigate('RootSettingsScreen', {
            screen: 'RoomMoveTargetSelectionScreen',
            params: { isDeleting: false, deviceId },
          });
        }),
      battery: () => navigate('BatteryLevelCheckScreen', { deviceId }),
      configure: () =>
        asAdmin(() =>
          unlessMigrating(() => {
            if (isJungSwitch(device)) {
              navigate('RootSwitchAndRemoteScreen', {
                screen: 'JungLayoutConfigurationScreen',
                params: { deviceId },
              });
              return;
            }
            device.configurationUIController?.loadDeviceConfiguration();
            navigate('RootDeviceConfigScreen', { screen: 'DeviceEditConfigScreen', params: { deviceId } });
          }),
        ),
      debug: () => navigate('DeviceDebugScreen', { deviceId }),
      node: () => navigate('RootDebugScreen', { screen: 'NodeDebugScreen', params: { deviceId } }),
      settings: () => asAdmin(() => navigate('DeviceSettingsScreen', { deviceId })),
      mqtt: () => asAdmin(() => navigate('GatewayMqttSettingsScreen', { deviceId })),
      delete: () =>
        asAdmin(() =>
          askToRemove(
            tk.device_settings.delete.popup,
            t(tk.common.delete),
            testIds.device.actions.delete.confirm,
            // The page follows how it goes.
            () => void deviceStore?.resetAndDeleteDeviceAsync(device),
          ),
        ),
      forget: () =>
        asAdmin(() =>
          askToRemove(
            tk.device_settings.forget_popup,
            t(tk.device_settings.forget_popup.confirm),
            testIds.device.actions.forget.confirm,
            () => deviceStore?.forgetUnreachableDevice(device),
          ),
        ),
    };
    const isFavorite = device.isFavorite === true;
    return (
      <AppBarButtonContainer>
        {device.canBeFavorited ? (
          <FavoriteHeaderButton
            isFavorite={isFavorite}
            testID={testIds.device.actions.favorite}
            onPress={() => asAdmin(() => void device.setFavorite(!isFavorite))}
          />
        ) : null}
        <MenuView
          actions={items.map((id) => {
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
