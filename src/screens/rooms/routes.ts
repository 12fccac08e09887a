/*
 * Pairs the name of each room page with the params it takes and with the way to load it. The pages
 * are imported only when load is called, so this table can be read without pulling in the screens.
 */
import type { Pages } from '@/ui/navigation/Pages';

/**
 * As an alias this fits an index signature such as React Navigation's ParamListBase, which an
 * interface would not.
 */
export type RoomRoutes = {
  RoomManagerScreen: undefined;
  RoomNamingScreen: { groupId: string };
  RoomRenamingScreen: { groupId: string };
  RoomIconSelectionScreen: { groupId: string };
  RoomScreen: { groupId: string };
  RoomDeletionScreen: { groupId: string };
  /**
   * deviceId may be missing, as when a deletion comes back here to choose the devices that are
   * left.
   */
  RoomMoveDeviceSelectionScreen: { groupId: string; isDeleting: boolean; deviceId?: string };
  RoomMoveTargetSelectionScreen: { groupId: string; isDeleting: boolean; deviceId?: string };
  /**
   * isDeleting makes a finished move lead on to the next round or to the deletion.
   */
  RoomMovingDevicesProgressScreen: { groupId: string; isDeleting: boolean };
  DeviceMovingProgressScreen: { groupId: string; deviceId: string };
};

/** Pages of the settings. */
export const roomPages: Pages<RoomRoutes> = {
  RoomManagerScreen: { load: () => import('./RoomManagerScreen') },
  RoomNamingScreen: { load: () => import('./RoomNamingScreen') },
  RoomRenamingScreen: { load: () => import('./RoomRenamingScreen') },
  RoomIconSelectionScreen: { load: () => import('./RoomIconSelectionScreen') },
  RoomScreen: { load: () => import('./RoomScreen') },
  RoomDeletionScreen: { load: () => import('./RoomDeletionScreen'), options: { gestureEnabled: false } },
  RoomMoveDeviceSelectionScreen: { load: () => import('./RoomMoveDeviceSelectionScreen') },
  RoomMoveTargetSelectionScreen: { load: () => import('./RoomMoveTargetSelectionScreen') },
  RoomMovingDevicesProgressScreen: {
    // The swipe back is turned off, as on the other pages that show work in progress.
    load: () => import('./RoomMovingDevicesProgressScreen'),
    options: { gestureEnabled: false },
  },
  DeviceMovingProgressScreen: {
    load: () => import('./DeviceMovingProgressScreen'),
    options: { gestureEnabled: false },
  },
};
