import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';

/** What there is to choose from, besides groups and rooms. */
export interface TargetOffers {
  showSceneSelection?: boolean;
  /** To have the module act on nothing. */
  showReset?: boolean;
  /** The device's own light. */
  showSelf?: boolean;
}

/** Lets a person choose what a remote or sensor controls. */
export function useChooseTarget(module: DeviceModule | undefined) {
  const { navigate } = useRootNavigation();
  return ({ showSceneSelection = false, showReset = false, showSelf = false }: TargetOffers = {}) => {
    if (!module) return;
    navigate('RootSwitchAndRemoteScreen', {
      screen: 'SensorAndRemoteTargetSelectionScreen',
      params: { deviceId: module.device.id, moduleId: module.id, showSceneSelection, showReset, showSelf },
    });
  };
}
