/*
 * Declares the schedule screens, their parameters and how they are loaded. The steps of the
 * editing flow form a stack of their own, which is wrapped once in withScheduleEdit and mounted as
 * a single modal page beside the plain schedule screen. Steps therefore pass hardly any
 * parameters, since what has been chosen so far lives in the shared edit.
 */
import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';
import { withScheduleEdit } from './ScheduleEditContext';

/**
 * Stays a type alias like the one below; its keys must match the page table, which is typed by it.
 */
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
  /** Changes that schedule when the flow begins here. */
  ScheduleSummaryScreen: { scheduleId: string } | undefined;
  ScheduleDebugScreen: { scheduleId: string };
  ScheduleProgressScreen: { scheduleId: string };
};

/**
 * Routes outside the flow. A step inside it is reached through RootScheduleScreen, with the step's
 * name and parameters nested in its own.
 */
export type ScheduleRoutes = {
  ScheduleScreen: { scheduleId: string };
  RootScheduleScreen: FlowParams<ScheduleFlowRoutes>;
};

/**
 * Each import sits in a function, so a screen's module is loaded only when load is called and not
 * along with this table.
 */
const scheduleFlowPages: Pages<ScheduleFlowRoutes> = {
  ScheduleNamingScreen: { load: () => import('./ScheduleNamingScreen') },
  ScheduleTargetSelectionScreen: { load: () => import('./ScheduleTargetSelectionScreen') },
  ScheduleGroupSelectionScreen: { load: () => import('./ScheduleGroupSelectionScreen') },
  ScheduleRoomSelectionScreen: { load: () => import('./ScheduleRoomSelectionScreen') },
  ScheduleSceneSelectionScreen: { load: () => import('./ScheduleSceneSelectionScreen') },
  ScheduleActionSelectionScreen: { load: () => import('./ScheduleActionSelectionScreen') },
  ScheduleTimeSelectionScreen: { load: () => import('./ScheduleTimeSelectionScreen') },
  ScheduleFadeSelectionScreen: { load: () => import('./ScheduleFadeSelectionScreen') },
  ScheduleRepeatSelectionScreen: { load: () => import('./ScheduleRepeatSelectionScreen') },
  ScheduleSummaryScreen: { load: () => import('./ScheduleSummaryScreen') },
  ScheduleDebugScreen: { load: () => import('./ScheduleDebugScreen') },
  ScheduleProgressScreen: {
    // The swipe back is turned off for this page alone; the other steps keep the default.
    load: () => import('./ScheduleProgressScreen'),
    options: { gestureEnabled: false },
  },
};

/**
 * The flow begins at ScheduleNamingScreen unless the navigation names another step. The wrapper
 * has to go around the whole stack and not around single pages, or the steps wouldn't share one
 * edit.
 */
export const schedulePages: Pages<ScheduleRoutes> = {
  ScheduleScreen: { load: () => import('./ScheduleScreen') },
  RootScheduleScreen: {
    component: withScheduleEdit(pageStack(scheduleFlowPages, 'ScheduleNamingScreen')),
    options: screenOptions.modal,
  },
};
