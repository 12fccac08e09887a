/*
 * Binds the shared target screens to the flow for sensors and remotes. Each page calls the flow
 * hook during its own render and passes the result down, so the shared screens needn't know how
 * these devices are told. The three choice pages differ by kind, while the pages for a new group
 * get their group from groupPage.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { NewGroupDevicesScreen } from './NewGroupDevicesScreen';
import { NewGroupNamingScreen } from './NewGroupNamingScreen';
import { TargetChoiceScreen } from './TargetChoiceScreen';
import { useSensorAndRemoteTargetFlow } from './useSensorAndRemoteTargetFlow';

export const SensorAndRemoteGroupSelectionScreen = observerFC('SensorAndRemoteGroupSelectionScreen', () => (
  <TargetChoiceScreen kind="group" flow={useSensorAndRemoteTargetFlow()} />
));

export const SensorAndRemoteRoomSelectionScreen = observerFC('SensorAndRemoteRoomSelectionScreen', () => (
  <TargetChoiceScreen kind="room" flow={useSensorAndRemoteTargetFlow()} />
));

export const SensorAndRemoteSceneSelectionScreen = observerFC('SensorAndRemoteSceneSelectionScreen', () => {
  const { t } = useTranslation();
  const flow = useSensorAndRemoteTargetFlow();
  // Adds an iOS label of its own and keeps the general one. The flow is copied below, so its
  // handlers stay as they are.
  const confirmText = { ...flow.confirmText, ios: { label: t(tk.common.next) } };
  return <TargetChoiceScreen kind="scene" flow={{ ...flow, confirmText }} />;
});

export const SensorAndRemoteDeviceSelectionScreen = groupPage(
  'SensorAndRemoteDeviceSelectionScreen',
  ({ group }) => <NewGroupDevicesScreen group={group} flow={useSensorAndRemoteTargetFlow()} />,
);

export const SensorAndRemoteGroupNamingScreen = groupPage('SensorAndRemoteGroupNamingScreen', ({ group }) => (
  <NewGroupNamingScreen group={group} flow={useSensorAndRemoteTargetFlow()} />
));
