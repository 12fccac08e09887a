/*
 * Declares the pages for groups and the parameters each one takes. There are two levels:
 * groupPages holds the pages reached directly, and its RootGroupScreen entry wraps groupFlowPages
 * as a stack of its own, shown as a modal. Pages are given as import functions, so a page's module
 * is requested when load is called and not when this module is read.
 */
import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

/**
 * Steps inside the modal stack. From outside they are reached through RootGroupScreen with a
 * screen name and params.
 */
export type GroupFlowRoutes = {
  GroupDeviceSelectionScreen: { groupId: string };
  GroupNamingScreen: { groupId: string };
  GroupCreationLoadingScreen: { groupId: string };
  GroupDeviceSelectionEditScreen: { groupId: string };
  GroupLoadingEditScreen: { groupId: string };
  GroupRenamingScreen: { groupId: string };
  GroupDeletionScreen: { groupId: string };
};

/**
 * Each page gets the id and not the group itself, which keeps the parameters plain strings.
 */
export type GroupRoutes = {
  GroupControlColorScreen: { groupId: string };
  GroupControlColorRunScreen: { groupId: string };
  GroupControlTunableScreen: { groupId: string };
  GroupScreen: { groupId: string };
  /**
   * Lies outside the nested flow because both the naming and the renaming page open it, through
   * the root navigation.
   */
  GroupIconScreen: { groupId: string };
  /**
   * Carries the name of a step in the flow along with that step's own parameters.
   */
  RootGroupScreen: FlowParams<GroupFlowRoutes>;
};

const groupFlowPages: Pages<GroupFlowRoutes> = {
  GroupDeviceSelectionScreen: { load: () => import('./GroupDeviceSelectionScreen') },
  GroupNamingScreen: { load: () => import('./GroupNamingScreen') },
  GroupCreationLoadingScreen: {
    // The swipe back is switched off here, as it is for deletion, so a stray gesture can't leave
    // the page while devices are being told.
    load: () => import('./GroupCreationLoadingScreen'),
    options: { gestureEnabled: false },
  },
  GroupDeviceSelectionEditScreen: { load: () => import('./GroupDeviceSelectionEditScreen') },
  GroupLoadingEditScreen: { load: () => import('./GroupLoadingEditScreen') },
  GroupRenamingScreen: { load: () => import('./GroupRenamingScreen') },
  GroupDeletionScreen: { load: () => import('./GroupDeletionScreen'), options: { gestureEnabled: false } },
};

/**
 * A new page needs its route type above as well as an entry here, and the key must match the name
 * used in navigate calls.
 */
export const groupPages: Pages<GroupRoutes> = {
  GroupControlColorScreen: { load: () => import('./GroupControlColorScreen'), options: screenOptions.modal },
  GroupControlColorRunScreen: {
    load: () => import('./GroupControlColorRunScreen'),
    options: screenOptions.modal,
  },
  GroupControlTunableScreen: {
    load: () => import('./GroupControlTunableScreen'),
    options: screenOptions.modal,
  },
  GroupScreen: { load: () => import('./GroupScreen') },
  GroupIconScreen: { load: () => import('./GroupIconScreen'), options: screenOptions.modal },
  RootGroupScreen: {
    component: pageStack(groupFlowPages, 'GroupDeviceSelectionScreen'),
    options: screenOptions.modal,
  },
};
