import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { type DeviceModule, GroupNotStoredException } from '@/devices/parts/controls/DeviceModule';
import { useSwitchAndRemoteNavigation } from '@/ui/navigation/useRootNavigation';
import { useDeviceModuleSelection } from '@/ui/stores/storeHooks';
import { useFollowConfiguration } from '../useFollowConfiguration';
import type { TargetFlow } from './TargetFlow';

/** Sensors and remotes are told at once. */
export function useSensorAndRemoteTargetFlow(): TargetFlow & { disconnect: () => void } {
  const { t } = useTranslation();
  const { navigate } = useSwitchAndRemoteNavigation();
  const follow = useFollowConfiguration();
  const module = useDeviceModuleSelection();

  const tell = (choose: (chosen: DeviceModule) => void) => {
    if (!module) return;
    choose(module);
    module.onPressStartConfiguration();
    follow(module);
  };
  return {
    module,
    held: module?.current ?? null,
    // It may have been told something else since, without success.
    canRepeat: module?.hasChanges ?? false,
    confirmText: { label: t(tk.common.save) },
    disconnect: () => tell((chosen) => chosen.choose(null)),
    connectGroup: (groupId, isRoom) => tell((chosen) => chosen.chooseGroup(groupId, isRoom)),
    connectScene: (sceneId) => tell((chosen) => chosen.choose({ type: 'scene', sceneId })),
    connectNewGroup: async (group) => {
      if (!module) return;
      // The page would show how an earlier run has ended.
      module.onPressCancel();
      follow(module);
      const isStored = await group.draft.create();
      module.chooseGroup(group.id);
      if (isStored) module.onPressStartConfiguration();
      // Trying again stores the group with its members.
      else module.setConfigurationState({ type: 'error', cause: new GroupNotStoredException() });
    },
    nameNewGroup: ({ id: groupId }) => {
      if (!module) return;
      navigate('SensorAndRemoteGroupNamingScreen', {
        deviceId: module.device.id,
        moduleId: module.id,
        groupId,
      });
    },
  };
}
