/*
 * Gives a press handler that opens the target selection for the button selected on a switch, and
 * does nothing when none is selected. The handler goes through useMigrationCheck, and the screen
 * gets ids instead of the objects.
 */
import { useRootNavigation } from '../navigation/useRootNavigation';
import { useMigrationCheck } from '../screen/useMigrationCheck';
import { type SwitchDevice, selectedModuleOf } from './SwitchDevice';

/** Lets a person choose what the selected button controls. */
export function useOnPressWallswitchTarget(device: SwitchDevice): () => void {
  const { navigate } = useRootNavigation();
  return useMigrationCheck(() => {
    const module = selectedModuleOf(device);
    if (!module) return;
    // Quick setup makes one choice count for all, so it hides the scenes; an unset flag counts as
    // off.
    const isForAll = device.controls.useQuickSetup ?? false;
    navigate('RootSwitchAndRemoteScreen', {
      screen: 'SwitchTargetSelectionScreen',
      params: {
        deviceId: module.device.id,
        moduleId: module.id,
        isForAll,
        showSceneSelection: !isForAll,
        showReset: Boolean(module.target),
      },
    });
  });
}
