/*
 * Asks what kind of target a schedule should have. Group, room and scene each lead to a further
 * screen that picks one, while the whole network needs no further choice and is confirmed here at
 * once.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { TargetSelectionViewController } from '../selection/TargetSelectionViewController';
import { ScheduleTargetAllViewController } from './ScheduleTargetAllViewController';
import { useConfirmTarget } from './useConfirmTarget';

export const ScheduleTargetSelectionScreen = observer(function ScheduleTargetSelectionScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootScheduleNavigation();
  const { confirmGroup } = useConfirmTarget();
  // Undefined while there is no group store or no such group; pressing the row for the whole
  // network then does nothing. Otherwise it is confirmed by its id, like an ordinary group, so the
  // schedule gets a group target and not a kind of its own.
  const allGroup = useGroupStore()?.allGroup;
  return (
    <Screen title={t(tk.device.target.title)} variant="center-aligned" modal={isIOS}>
      <ScreenScrollView>
        <TargetSelectionViewController
          onPressGroup={() => navigate('ScheduleGroupSelectionScreen')}
          onPressRoom={() => navigate('ScheduleRoomSelectionScreen')}
          onPressScene={() => navigate('ScheduleSceneSelectionScreen')}
        >
          <ScheduleTargetAllViewController onPress={() => allGroup && confirmGroup(allGroup.id)} />
        </TargetSelectionViewController>
      </ScreenScrollView>
    </Screen>
  );
});
