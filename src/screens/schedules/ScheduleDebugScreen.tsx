/*
 * Offers one debug action for a schedule: applying it by way of its group. The page gets the
 * schedule from schedulePage and the groups from the store, and hands both to applyViaGroup when
 * the button is pressed.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { LoadingButton } from '@/ui/buttons/AsyncButton';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { schedulePage } from '@/ui/navigation/pagesAbout';
import { Screen } from '@/ui/screen/Screen';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { applyViaGroup } from './applyViaGroup';

export const ScheduleDebugScreen = schedulePage('ScheduleDebugScreen', ({ schedule }) => {
  const { t } = useTranslation();
  const groupStore = useGroupStore();
  // Without a group store there is nothing to apply through, so the page stays empty.
  if (!groupStore) return null;
  const { title, apply_via_group_button } = tk.schedule.debug;
  // Returns the result of applyViaGroup, so that the button can follow the work.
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
