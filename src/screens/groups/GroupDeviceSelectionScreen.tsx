/*
 * Collects the devices for a new group in group.draft, through the shared selection view. The
 * confirm button only asks that the selection isn't empty; there is no check for a change, unlike
 * when an existing group is edited.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useGroupFlowNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { testIds } from '@/ui/testIds';
import { GroupDeviceSelectionViewController } from '../selection/GroupDeviceSelectionViewController';

/** The first step to a new group: its devices. */
export const GroupDeviceSelectionScreen = groupPage('GroupDeviceSelectionScreen', ({ group }) => {
  const { t } = useTranslation();
  const { navigate } = useGroupFlowNavigation();
  return (
    <Screen
      title={t(tk.common.devices)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      confirm={{
        label: t(tk.common.next),
        testID: testIds.group.creation.next,
        ios: { testID: testIds.header.next },
        disabled: group.draft.uiIsSelectionEmpty,
        // Nothing is saved here. Just the group's id travels on, and the naming page finds the
        // selection in the draft of that group.
        onPress: () => navigate('GroupNamingScreen', { groupId: group.id }),
      }}
    >
      <GroupDeviceSelectionViewController group={group} />
    </Screen>
  );
});
