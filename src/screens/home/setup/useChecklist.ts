import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { IconKind } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { hasNewestFirmware } from '@/mesh/nodes/firmwareNeeds';
import type { Network } from '@/network/networks/Network';
import { useOpenDevice } from '@/ui/navigation/useOpenDevice';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';

export interface ChecklistEntry {
  icon: IconKind;
  title: string;
  subtitle: string;
  done: boolean;
  /** Leads to what is left to do. */
  onPress: () => void;
}

/** What belongs to a finished installation. Its caller is an observer. */
export function useChecklist({ deviceStore }: Network): ChecklistEntry[] {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const updateFirmware = useWithAdminPermissionsCallback(() =>
    navigate('RootMigrationScreen', {
      screen: deviceStore.migrationRequiredNodes.length > 0 ? 'MigrationInfoScreen' : 'MigrationRoomScreen',
    }),
  );
  const openDevice = useOpenDevice();
  const open = ([device]: readonly Device[]) => {
    if (device) openDevice(device);
  };
  const { unfinished, sensors, batteries, rooms, firmware } = tk.dashboard.checklist;
  const { setupUIController: setup } = deviceStore;
  const { emptyRoomCount: count } = setup;
  const emptyRooms = count === 1 ? rooms.empty.single : rooms.empty.multiple;
  const [unfinishedDevice] = deviceStore.unfinishedDevices;
  const isEveryBatteryKnown = deviceStore.unaskedBatteryDevices.length === 0;
  const goodOrUnknown = isEveryBatteryKnown ? batteries.good_condition : batteries.no_warning;
  // Some may be old, and nobody can update them here.
  const isEveryFirmwareNew = deviceStore.nodes.every((node) =>
    hasNewestFirmware(node.type, node.firmwareVersion),
  );
  return [
    ...(unfinishedDevice
      ? [
          {
            icon: 'ui/error' as const,
            title: t(unfinished.title),
            subtitle: unfinishedDevice.nameLabel,
            done: false,
            onPress: () => openDevice(unfinishedDevice),
          },
        ]
      : []),
    {
      icon: 'ui/link',
      title: t(sensors.title),
      subtitle: t(setup.isSensorConfigurationCompleted ? sensors.connected : sensors.not_connected),
      done: setup.isSensorConfigurationCompleted,
      onPress: () => open(deviceStore.unconfiguredSensorDevices),
    },
    {
      icon: 'ui/batteryWeak',
      title: t(batteries.title),
      subtitle: t(setup.isNoneLowBatteryDevices ? goodOrUnknown : batteries.bad_condition),
      done: setup.isNoneLowBatteryDevices,
      onPress: () => open(deviceStore.lowBatteryDevices),
    },
    {
      icon: 'ui/rooms',
      title: t(rooms.title),
      subtitle: setup.isNoneEmptyRooms ? t(rooms.empty.none) : t(emptyRooms, { count }),
      done: setup.isNoneEmptyRooms,
      onPress: () => navigate('RootSettingsScreen', { screen: 'RoomManagerScreen' }),
    },
    ...(setup.isNoneOutdatedDevices && !isEveryFirmwareNew
      ? []
      : [
          {
            icon: 'ui/update' as const,
            title: t(firmware.title),
            subtitle: t(setup.isNoneOutdatedDevices ? firmware.updated : firmware.update_required),
            done: setup.isNoneOutdatedDevices,
            onPress: () => updateFirmware(),
          },
        ]),
  ];
}
