/*
 * Builds the flow for switches, in which a choice normally just changes the module and returns to
 * the device page. Only when the route says isForAll, and the device has buttons, does choosing a
 * group set up all modules and start their configuration at once. Scenes always take the path of
 * the single button.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { hasButtons } from '@/devices/parts/controls/ButtonControls';
import { useSwitchAndRemoteNavigation } from '@/ui/navigation/useRootNavigation';
import { useSwitchAndRemoteRoute } from '@/ui/navigation/useRootRoute';
import { useSave } from '@/ui/screen/useSave';
import { useDeviceAndModuleSelection } from '@/ui/stores/storeHooks';
import type { TargetFlow } from './TargetFlow';

/** The buttons of a switch are chosen one by one and told together, from its page; or all of them here, in one go. */
export function useSwitchTargetFlow(): TargetFlow {
  const { t } = useTranslation();
  const { navigate } = useSwitchAndRemoteNavigation();
  const { save } = useSave();
  // The type names one page, but the hook reads the params of whichever target page is using it.
  const { isForAll } = useSwitchAndRemoteRoute<'SwitchGroupSelectionScreen'>().params;
  const [device, module] = useDeviceAndModuleSelection();

  const connectGroup = (groupId: string, isRoom = false) => {
    if (!module) return;
    const { id: deviceId } = device;
    // hasButtons also narrows the type, which makes quickSetup available. If either condition
    // fails, the group goes to the selected module alone.
    if (isForAll && hasButtons(device)) {
      // The group is set before the configuration starts, and the loading page opens last.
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
    wish: module?.target ?? null,
    // Somebody may have gone back before the switch was woken.
    canRepeat: isForAll,
    confirmText: { label: t(tk.common.done) },
    connectGroup,
    connectScene: (sceneId) => {
      if (!module) return;
      module.choose({ type: 'scene', sceneId });
      navigate('DeviceScreen', { deviceId: device.id });
    },
    // Runs the same connectGroup once save calls back, so a new group also honours isForAll.
    connectNewGroup: (group) => save(group.draft.create, () => connectGroup(group.id)),
    nameNewGroup: ({ id: groupId }) => {
      if (!module) return;
      // isForAll has to travel along, because the naming page calls this hook again and reads it
      // from its own route.
      navigate('SwitchGroupNamingScreen', {
        deviceId: device.id,
        moduleId: module.id,
        isForAll,
        groupId,
      });
    },
  };
}
