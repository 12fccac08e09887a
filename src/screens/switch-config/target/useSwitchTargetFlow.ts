import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { hasButtons } from '@/devices/parts/controls/ButtonControls';
import { useSwitchAndRemoteNavigation } from '@/ui/navigation/useRootNavigation';
import { useSwitchAndRemoteRoute } from '@/ui/navigation/useRootRoute';
import { useAlert } from '@/ui/screen/useAlert';
import { useDeviceAndModuleSelection } from '@/ui/stores/storeHooks';
import type { TargetFlow } from './TargetFlow';

/** The buttons of a switch are chosen one by one and told together, from its page; or all of them here, in one go. */
export function useSwitchTargetFlow(): TargetFlow {
  const { t } = useTranslation();
  const { navigate } = useSwitchAndRemoteNavigation();
  const alert = useAlert();
  const { isForAll } = useSwitchAndRemoteRoute<'SwitchGroupSelectionScreen'>().params;
  const [device, module] = useDeviceAndModuleSelection();

  const connectGroup = (groupId: string, isRoom = false) => {
    if (!module) return;
    const { id: deviceId } = device;
    if (isForAll && hasButtons(device)) {
      device.controls.quickSetup(groupId);
      device.controls.onPressStartAllModuleConfiguration();
      navigate('SwitchLoadingScreen', { deviceId });
      return;
    }
    module.chooseGroup(groupId, isRoom);
    navigate('DeviceScreen', { deviceId });
  };
  return {
    module,
    held: module?.target ?? null,
    // Somebody may have gone back before the switch was woken.
    canRepeat: isForAll,
    confirmText: { label: t(tk.common.done) },
    connectGroup,
    connectScene: (sceneId) => {
      if (!module) return;
      module.choose({ type: 'scene', sceneId });
      navigate('DeviceScreen', { deviceId: device.id });
    },
    connectNewGroup: async (group) => {
      if (await group.draft.create()) connectGroup(group.id);
      else alert({ title: t(tk.device.remote.error_title), message: t(tk.device.remote.error_description) });
    },
    nameNewGroup: ({ id: groupId }) => {
      if (!module) return;
      navigate('SwitchGroupNamingScreen', {
        deviceId: device.id,
        moduleId: module.id,
        isForAll,
        groupId,
      });
    },
  };
}
