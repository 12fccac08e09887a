import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { GroupNotStoredException } from '@/devices/parts/controls/DeviceModule';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { useSwitchAndRemoteNavigation } from '@/ui/navigation/useRootNavigation';
import { useDeviceModuleSelection } from '@/ui/stores/storeHooks';
import { useFollowConfiguration } from '../useFollowConfiguration';
import { inGroup } from './inGroup';
import type { TargetFlow } from './TargetFlow';

/** Sensors and remotes are told at once. */
export function useSensorAndRemoteTargetFlow(): TargetFlow & {
  connect: (target: ModuleTarget | null) => void;
} {
  const { t } = useTranslation();
  const { navigate } = useSwitchAndRemoteNavigation();
  const follow = useFollowConfiguration();
  const module = useDeviceModuleSelection();
  const former = module?.current ?? null;

  const tell = (target: ModuleTarget | null) => {
    module?.setUiTarget(target);
    module?.confirmUiTarget();
    module?.onPressStartConfiguration();
  };
  const connect = (target: ModuleTarget | null) => {
    if (!module) return;
    tell(target);
    follow(module);
  };
  return {
    module,
    // A device that was told something else without success can be told the former target again.
    held: module?.hasChanges ? null : former,
    confirmText: { label: t(tk.common.save) },
    connect,
    connectGroup: (groupId, isRoom) => connect(inGroup(former, groupId, isRoom)),
    connectScene: (sceneId) => connect({ type: 'scene', sceneId }),
    connectNewGroup: async (group) => {
      if (!module) return;
      follow(module);
      const isStored = await group.draft.create();
      const target = inGroup(former, group.id);
      if (isStored) {
        tell(target);
        return;
      }
      // Trying again stores the group with its members.
      module.setUiTarget(target);
      module.setTarget(target);
      module.setConfigurationState({ type: 'error', cause: new GroupNotStoredException() });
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
