/*
 * Declares the pages for setting up switches, remotes and sensors, with the parameters that each
 * takes and the module that it is loaded from. There are two tables: the flow for choosing a
 * target, and the pages around it. The flow is wrapped into a stack and becomes one page of the
 * second table. The route types and the tables share their keys, so a new page needs an entry in
 * both.
 */
import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';
import type { Gesture, GroupAction } from '@/ui/switch-views/gestures';

/**
 * Shared by the pages of a switch on which a target is chosen. The moduleId is needed even when
 * isForAll is set.
 */
interface ButtonChoice {
  deviceId: string;
  moduleId: number;
  /** What is chosen holds for every button of the switch, and is told at once. */
  isForAll: boolean;
}

/**
 * A groupId is asked for where a group is already at hand, to name it or to select its devices.
 * Pages that concern the whole device, such as SwitchLoadingScreen, do without a moduleId.
 */
export type SwitchAndRemoteFlowRoutes = {
  SensorAndRemoteTargetSelectionScreen: {
    deviceId: string;
    moduleId: number;
    showSceneSelection: boolean;
    showReset: boolean;
    showSelf: boolean;
  };
  SensorAndRemoteGroupSelectionScreen: { deviceId: string; moduleId: number };
  SensorAndRemoteRoomSelectionScreen: { deviceId: string; moduleId: number };
  SensorAndRemoteDeviceSelectionScreen: { deviceId: string; moduleId: number; groupId: string };
  SensorAndRemoteSceneSelectionScreen: { deviceId: string; moduleId: number };
  SensorAndRemoteLoadingScreen: { deviceId: string; moduleId: number };
  SwitchLoadingScreen: { deviceId: string };
  SensorAndRemoteGroupNamingScreen: { deviceId: string; moduleId: number; groupId: string };
  JungLayoutConfigurationScreen: { deviceId: string };
  SwitchTargetSelectionScreen: ButtonChoice & { showSceneSelection: boolean; showReset: boolean };
  SwitchGroupSelectionScreen: ButtonChoice;
  SwitchRoomSelectionScreen: ButtonChoice;
  SwitchSceneSelectionScreen: ButtonChoice;
  SwitchGroupNamingScreen: ButtonChoice & { groupId: string };
  SwitchDeviceSelectionScreen: ButtonChoice & { groupId: string };
};

export type SwitchConfigRoutes = {
  FurnitureSensorActionSelectionScreen: { deviceId: string; moduleId: number };
  FurnitureSensorSettingsScreen: { deviceId: string; moduleId: number };
  RemoteBehaviourSettingsScreen: { deviceId: string };
  /**
   * The button is the letter that the page looks up among the remote's scene buttons. An unknown
   * letter leaves the page empty.
   */
  RemoteSceneButtonConfigScreen: { button: string; deviceId: string; moduleId: number };
  RemoteWheelConfigScreen: { deviceId: string; moduleId: number };
  /**
   * The target is the gesture, not a group or device, and it is used as a key into the module's
   * group behaviour. The order of allowedActions is the order of the rows.
   */
  SwitchActionSelectionScreen: {
    deviceId: string;
    moduleId: number;
    target: Gesture;
    allowedActions: readonly GroupAction[];
  };
  RootSwitchAndRemoteScreen: FlowParams<SwitchAndRemoteFlowRoutes>;
};

/**
 * A page's code is imported when its load function is called. Several pages can point to one
 * module, as the group, room, device, scene and naming pages of sensors and remotes do.
 */
const switchAndRemoteFlowPages: Pages<SwitchAndRemoteFlowRoutes> = {
  SensorAndRemoteTargetSelectionScreen: {
    load: () => import('./target/SensorAndRemoteTargetSelectionScreen'),
  },
  SensorAndRemoteGroupSelectionScreen: { load: () => import('./target/sensorAndRemoteTargetScreens') },
  SensorAndRemoteRoomSelectionScreen: { load: () => import('./target/sensorAndRemoteTargetScreens') },
  SensorAndRemoteDeviceSelectionScreen: { load: () => import('./target/sensorAndRemoteTargetScreens') },
  SensorAndRemoteSceneSelectionScreen: { load: () => import('./target/sensorAndRemoteTargetScreens') },
  SensorAndRemoteLoadingScreen: {
    // The back swipe is off on the two loading pages, so that a stray gesture doesn't leave a
    // running configuration.
    load: () => import('./SensorAndRemoteLoadingScreen'),
    options: { gestureEnabled: false },
  },
  SwitchLoadingScreen: { load: () => import('./SwitchLoadingScreen'), options: { gestureEnabled: false } },
  SensorAndRemoteGroupNamingScreen: { load: () => import('./target/sensorAndRemoteTargetScreens') },
  JungLayoutConfigurationScreen: { load: () => import('./JungLayoutConfigurationScreen') },
  SwitchTargetSelectionScreen: { load: () => import('./target/SwitchTargetSelectionScreen') },
  SwitchGroupSelectionScreen: { load: () => import('./target/switchTargetScreens') },
  SwitchRoomSelectionScreen: { load: () => import('./target/switchTargetScreens') },
  SwitchSceneSelectionScreen: { load: () => import('./target/switchTargetScreens') },
  SwitchGroupNamingScreen: { load: () => import('./target/switchTargetScreens') },
  SwitchDeviceSelectionScreen: { load: () => import('./target/switchTargetScreens') },
};

/**
 * The flow is given as a component, since pageStack builds it as soon as this module is evaluated.
 * That is why switchAndRemoteFlowPages must be declared above. The pages inside the flow keep
 * their own load functions. RemoteBehaviourSettingsScreen is the one page here without the modal
 * options.
 */
export const switchConfigPages: Pages<SwitchConfigRoutes> = {
  FurnitureSensorActionSelectionScreen: {
    load: () => import('./FurnitureSensorActionSelectionScreen'),
    options: screenOptions.modal,
  },
  FurnitureSensorSettingsScreen: {
    load: () => import('./FurnitureSensorSettingsScreen'),
    options: screenOptions.modal,
  },
  RemoteBehaviourSettingsScreen: { load: () => import('./RemoteBehaviourSettingsScreen') },
  RemoteSceneButtonConfigScreen: {
    load: () => import('./RemoteSceneButtonConfigScreen'),
    options: screenOptions.modal,
  },
  RemoteWheelConfigScreen: { load: () => import('./RemoteWheelConfigScreen'), options: screenOptions.modal },
  SwitchActionSelectionScreen: {
    load: () => import('./SwitchActionSelectionScreen'),
    options: screenOptions.modal,
  },
  RootSwitchAndRemoteScreen: {
    component: pageStack(switchAndRemoteFlowPages, 'SensorAndRemoteTargetSelectionScreen'),
    options: screenOptions.modal,
  },
};
