/*
 * Builds the flow in which each choice is sent to the device right away. The connect functions and
 * disconnect differ only in what they choose; all pass through tell, which starts the
 * configuration and opens the page that follows it.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { useSwitchAndRemoteNavigation } from '@/ui/navigation/useRootNavigation';
import { useSave } from '@/ui/screen/useSave';
import { useDeviceModuleSelection } from '@/ui/stores/storeHooks';
import { useFollowConfiguration } from '../useFollowConfiguration';
import type { TargetFlow } from './TargetFlow';

/** Sensors and remotes are told at once. */
export function useSensorAndRemoteTargetFlow(): TargetFlow & { disconnect: () => void } {
  const { t } = useTranslation();
  const { navigate } = useSwitchAndRemoteNavigation();
  const follow = useFollowConfiguration();
  const module = useDeviceModuleSelection();
  const { save } = useSave();

  // The order matters: the target is set first, so that the configuration starts with the new one.
  // Without a module nothing happens, not even a change of page.
  const tell = (choose: (chosen: DeviceModule) => void) => {
    if (!module) return;
    choose(module);
    module.onPressStartConfiguration();
    follow(module);
  };
  return {
    module,
    wish: module?.target ?? null,
    // Nobody may have woken it yet.
    canRepeat: module?.hasChanges ?? false,
    confirmText: { label: t(tk.common.save) },
    disconnect: () => tell((chosen) => chosen.choose(null)),
    connectGroup: (groupId, isRoom) => tell((chosen) => chosen.chooseGroup(groupId, isRoom)),
    connectScene: (sceneId) => tell((chosen) => chosen.choose({ type: 'scene', sceneId })),
    // tell is handed to save as a callback and not called here, so the module doesn't get the
    // group's id before save runs it.
    connectNewGroup: (group) =>
      save(group.draft.create, () => tell((chosen) => chosen.chooseGroup(group.id))),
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
