import type { Pages } from '@/ui/navigation/Pages';

export type RoomRoutes = {
  RoomManagerScreen: undefined;
  RoomNamingScreen: undefined;
  RoomRenamingScreen: undefined;
  RoomIconSelectionScreen: undefined;
  RoomScreen: undefined;
  RoomDeletionScreen: undefined;
  RoomMoveDeviceSelectionScreen: { groupId: string; isDeleting: boolean; deviceId?: string };
  RoomMoveTargetSelectionScreen: { isDeleting: boolean; deviceId?: string };
  RoomMovingDevicesProgressScreen: { isDeleting: boolean; deviceId?: undefined };
  DeviceMovingProgressScreen: { isDeleting: false; deviceId: string };
};

/** Pages of the settings. */
export const roomPages: Pages<RoomRoutes> = {
  RoomManagerScreen: {},
  RoomNamingScreen: {},
  RoomRenamingScreen: {},
  RoomIconSelectionScreen: {},
  RoomScreen: {},
  RoomDeletionScreen: { options: { gestureEnabled: false } },
  RoomMoveDeviceSelectionScreen: {},
  RoomMoveTargetSelectionScreen: {},
  RoomMovingDevicesProgressScreen: { options: { gestureEnabled: false } },
  DeviceMovingProgressScreen: { options: { gestureEnabled: false } },
};
