import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type ScheduleFlowRoutes = {
  ScheduleNamingScreen: undefined;
  ScheduleTargetSelectionScreen: undefined;
  ScheduleGroupSelectionScreen: undefined;
  ScheduleRoomSelectionScreen: undefined;
  ScheduleSceneSelectionScreen: undefined;
  ScheduleActionSelectionScreen: { groupId: string };
  ScheduleTimeSelectionScreen: undefined;
  ScheduleFadeSelectionScreen: undefined;
  ScheduleRepeatSelectionScreen: undefined;
  ScheduleSummaryScreen: undefined;
  ScheduleDebugScreen: { scheduleId: string };
  ScheduleProgressScreen: { scheduleId: string };
};

export type ScheduleRoutes = {
  ScheduleScreen: { scheduleId: string };
  RootScheduleScreen: FlowParams<ScheduleFlowRoutes>;
};

const scheduleFlowPages: Pages<ScheduleFlowRoutes> = {
  ScheduleNamingScreen: {},
  ScheduleTargetSelectionScreen: {},
  ScheduleGroupSelectionScreen: {},
  ScheduleRoomSelectionScreen: {},
  ScheduleSceneSelectionScreen: {},
  ScheduleActionSelectionScreen: {},
  ScheduleTimeSelectionScreen: {},
  ScheduleFadeSelectionScreen: {},
  ScheduleRepeatSelectionScreen: {},
  ScheduleSummaryScreen: {},
  ScheduleDebugScreen: {},
  ScheduleProgressScreen: { options: { gestureEnabled: false } },
};

export const schedulePages: Pages<ScheduleRoutes> = {
  ScheduleScreen: {},
  RootScheduleScreen: {
    component: pageStack(scheduleFlowPages, 'ScheduleNamingScreen'),
    options: screenOptions.modal,
  },
};
