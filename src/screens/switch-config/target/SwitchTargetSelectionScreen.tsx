/*
 * Offers the kinds of target for one button of a switch and opens the matching selection page with
 * the same route params. Clearing the target happens right here, without a question and without
 * starting a configuration. Entries that aren't available get undefined as their handler.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { useSwitchAndRemoteNavigation } from '@/ui/navigation/useRootNavigation';
import { useSwitchAndRemoteRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceModuleSelection, useGroupStore } from '@/ui/stores/storeHooks';
import { TargetSelectionViewController } from '../../selection/TargetSelectionViewController';

/** What a button of a switch acts on. The switch hears of it when its page is saved. */
export const SwitchTargetSelectionScreen = observerFC('SwitchTargetSelectionScreen', () => {
  const { t } = useTranslation();
  const { navigate, goBack } = useSwitchAndRemoteNavigation();
  const groupStore = useGroupStore();
  // The flags steer this menu only; the rest, in which useSwitchTargetFlow later looks for
  // isForAll, travels on to the selection pages.
  const { showReset, showSceneSelection, ...params } =
    useSwitchAndRemoteRoute<'SwitchTargetSelectionScreen'>().params;
  // This may be null. The page is still drawn then, but without a handler for scenes.
  const module = useDeviceModuleSelection();

  // Null stands for no target. Going back happens even without a module, so the press never leaves
  // people stuck on this page.
  const disconnect = () => {
    module?.choose(null);
    goBack();
  };
  return (
    <Screen title={t(tk.device.target.title)} variant="center-aligned" backButton="close" modal={isIOS}>
      <ScreenScrollView>
        <TargetSelectionViewController
          onPressNone={showReset ? disconnect : undefined}
          onPressGroup={() => navigate('SwitchGroupSelectionScreen', params)}
          onPressRoom={() => navigate('SwitchRoomSelectionScreen', params)}
          onPressDevices={() => {
            // It isn't stored before it has a name.
            const group = groupStore?.createGroup();
            // With no group store, createGroup isn't called and the page stays where it is.
            if (group) navigate('SwitchDeviceSelectionScreen', { ...params, groupId: group.id });
          }}
          onPressScene={
            showSceneSelection && module?.canRecallScenes
              ? () => navigate('SwitchSceneSelectionScreen', params)
              : undefined
          }
        />
      </ScreenScrollView>
    </Screen>
  );
});
