/*
 * Binds the same shared screens to the flow for switches, one page for each step. A choice leads
 * to the flow's connect functions directly; a new group passes through the device page and then
 * the naming page.
 */
import { observerFC } from '@/design-system';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { NewGroupDevicesScreen } from './NewGroupDevicesScreen';
import { NewGroupNamingScreen } from './NewGroupNamingScreen';
import { TargetChoiceScreen } from './TargetChoiceScreen';
import { useSwitchTargetFlow } from './useSwitchTargetFlow';

export const SwitchGroupSelectionScreen = observerFC('SwitchGroupSelectionScreen', () => (
  <TargetChoiceScreen kind="group" flow={useSwitchTargetFlow()} />
));

export const SwitchRoomSelectionScreen = observerFC('SwitchRoomSelectionScreen', () => (
  <TargetChoiceScreen kind="room" flow={useSwitchTargetFlow()} />
));

export const SwitchSceneSelectionScreen = observerFC('SwitchSceneSelectionScreen', () => (
  <TargetChoiceScreen kind="scene" flow={useSwitchTargetFlow()} />
));

export const SwitchDeviceSelectionScreen = groupPage('SwitchDeviceSelectionScreen', ({ group }) => (
  <NewGroupDevicesScreen group={group} flow={useSwitchTargetFlow()} />
));

/**
 * The flow's nameNewGroup opens this page with the group's id, and confirming the name calls
 * connectNewGroup.
 */
export const SwitchGroupNamingScreen = groupPage('SwitchGroupNamingScreen', ({ group }) => (
  <NewGroupNamingScreen group={group} flow={useSwitchTargetFlow()} />
));
