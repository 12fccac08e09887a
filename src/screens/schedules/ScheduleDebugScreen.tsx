import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { LoadingButton } from '@/ui/buttons/AsyncButton';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { useScheduleRootRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { useGroupStore, useScheduleStore } from '@/ui/stores/storeHooks';
import { applyViaGroup } from './applyViaGroup';

export const ScheduleDebugScreen = observer(function ScheduleDebugScreen() {
  const { t } = useTranslation();
  const { scheduleId } = useScheduleRootRoute<'ScheduleDebugScreen'>().params;
  const schedule = useScheduleStore().findScheduleById(scheduleId);
  const groupStore = useGroupStore();
  if (!schedule || !groupStore) return null;
  const { title, apply_via_group_button } = tk.schedule.debug;
  const onPressApplyViaGroup = () => applyViaGroup(schedule, groupStore);
  return (
    <Screen title={t(title)} variant="center-aligned" backButton="close" modal={isIOS}>
      <SnackbarViewContainer>
        <LoadingButton
          title={t(apply_via_group_button)}
          onPressPromise={onPressApplyViaGroup}
          style={{ margin: 16 }}
        />
      </SnackbarViewContainer>
    </Screen>
  );
});
