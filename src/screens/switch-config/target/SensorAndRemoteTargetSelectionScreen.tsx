/*
 * Offers the kinds of target for one channel and opens the matching selection page, or disconnects
 * the channel. An entry whose handler is undefined has nothing to do, which is how the route's
 * flags and the module's abilities shape the menu. Only the module and disconnect are taken from
 * the flow here; the pages that follow call the flow hook themselves.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { useSwitchAndRemoteNavigation } from '@/ui/navigation/useRootNavigation';
import { useSwitchAndRemoteRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { TargetSelectionViewController } from '../../selection/TargetSelectionViewController';
import { useAskToDisconnect } from '../useAskToDisconnect';
import { useSensorAndRemoteTargetFlow } from './useSensorAndRemoteTargetFlow';

/** What a channel of a remote or a sensor acts on. */
export const SensorAndRemoteTargetSelectionScreen = observerFC('SensorAndRemoteTargetSelectionScreen', () => {
  const { t } = useTranslation();
  const { navigate } = useSwitchAndRemoteNavigation();
  const askToDisconnect = useAskToDisconnect();
  const groupStore = useGroupStore();
  // The three flags matter to this page alone. What remains in params is handed on unchanged, so
  // the next page acts on the same channel.
  const { showSelf, showReset, showSceneSelection, ...params } =
    useSwitchAndRemoteRoute<'SensorAndRemoteTargetSelectionScreen'>().params;
  // disconnect is used in two ways below: the self entry calls it at once, while the none entry
  // asks first.
  const { module, disconnect } = useSensorAndRemoteTargetFlow();
  if (!module) return null;

  return (
    <Screen title={t(tk.device.target.title)} variant="center-aligned" backButton="close" modal={isIOS}>
      <ScreenScrollView>
        <TargetSelectionViewController
          onPressSelf={showSelf ? disconnect : undefined}
          onPressNone={showReset ? () => askToDisconnect(module, disconnect) : undefined}
          onPressGroup={() => navigate('SensorAndRemoteGroupSelectionScreen', params)}
          onPressRoom={() => navigate('SensorAndRemoteRoomSelectionScreen', params)}
          onPressDevices={() => {
            // It isn't stored before it has a name.
            const group = groupStore?.createGroup();
            // Without a group store there is no group and the press does nothing. The next page
            // gets the group's id and not the object.
            if (group) navigate('SensorAndRemoteDeviceSelectionScreen', { ...params, groupId: group.id });
          }}
          onPressScene={
            showSceneSelection && module.canRecallScenes
              ? () => navigate('SensorAndRemoteSceneSelectionScreen', params)
              : undefined
          }
        />
      </ScreenScrollView>
    </Screen>
  );
});
