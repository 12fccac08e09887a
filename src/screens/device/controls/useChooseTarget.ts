import type { DeviceModule } from '@/devices/model/modules/DeviceModule';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupStore } from '@/ui/stores/storeHooks';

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
  const groupStore = useGroupStore();
  return ({ showSceneSelection = false, showReset = false, showSelf = false }: TargetOffers = {}) => {
    if (!module) return;
    // It may be left from a group that was made for something else.
    groupStore?.setPreselectedGroup(null);
    navigate('RootSwitchAndRemoteScreen', {
      screen: 'SensorAndRemoteTargetSelectionScreen',
      params: { deviceId: module.device.id, moduleId: module.id, showSceneSelection, showReset, showSelf },
    });
  };
}
