import { observerFC } from '@/design-system/utilities/observerFC';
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

export const SwitchDeviceSelectionScreen = observerFC('SwitchDeviceSelectionScreen', () => (
  <NewGroupDevicesScreen flow={useSwitchTargetFlow()} />
));

export const SwitchGroupNamingScreen = observerFC('SwitchGroupNamingScreen', () => (
  <NewGroupNamingScreen flow={useSwitchTargetFlow()} />
));
