/*
 * Edits the member selection in group.draft, which the picker below shares with the confirm
 * button. Saving is possible only when the selection isn't empty and differs from what it was.
 */
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useGroupFlowNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { testIds } from '@/ui/testIds';
import { GroupDeviceSelectionViewController } from '../selection/GroupDeviceSelectionViewController';

/** Changes which devices belong to a group. */
export const GroupDeviceSelectionEditScreen = groupPage('GroupDeviceSelectionEditScreen', ({ group }) => {
  const { t } = useTranslation();
  const { navigate } = useGroupFlowNavigation();
  // Runs after the first render and again when the page gets another group object, so that picker
  // and button start from a loaded selection.
  useEffect(() => group.draft.loadSelection(), [group]);
  return (
    <Screen
      title={t(tk.common.devices)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.group.actions.save.edit,
        disabled: group.draft.uiIsSelectionEmpty || !group.draft.uiIsSelectionChanged,
        // The save isn't awaited: it is started first, and the progress page opens at once to
        // follow it.
        onPress: () => {
          void group.draft.onPressSaveSelection();
          navigate('GroupLoadingEditScreen', { groupId: group.id });
        },
      }}
    >
      <GroupDeviceSelectionViewController group={group} />
    </Screen>
  );
});
