import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { hasButtons } from '@/devices/parts/controls/ButtonControls';
import { useSwitchAndRemoteNavigation } from '@/ui/navigation/useRootNavigation';
import { useAlert } from '@/ui/screen/useAlert';
import { useDeviceAndModuleSelection } from '@/ui/stores/storeHooks';
import type { TargetFlow } from './TargetFlow';

/** The buttons of a switch are chosen one by one and told together, from its page; or all of them here, in one go. */
export function useSwitchTargetFlow(): TargetFlow {
  const { t } = useTranslation();
  const { navigate } = useSwitchAndRemoteNavigation();
  const alert = useAlert();
  const [device, module] = useDeviceAndModuleSelection();

  const connectGroup = (groupId: string, isRoom = false) => {
    if (!module) return;
    const { id: deviceId } = device;
    if (hasButtons(device) && device.controls.useQuickSetup) {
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
    canRepeat: false,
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
      if (module) navigate('SwitchGroupNamingScreen', { deviceId: device.id, moduleId: module.id, groupId });
    },
  };
}
