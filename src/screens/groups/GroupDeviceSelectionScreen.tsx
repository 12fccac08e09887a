import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { useGroupFlowNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupDeviceSelectionViewController } from '../selection/GroupDeviceSelectionViewController';

/** The first step to a new group: its devices. */
export const GroupDeviceSelectionScreen = observer(function GroupDeviceSelectionScreen() {
  const { t } = useTranslation();
  const { navigate } = useGroupFlowNavigation();
  const group = useGroupSelection();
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
        disabled: !group || group.uiIsSelectionEmpty,
        onPress: () => group && navigate('GroupNamingScreen', { groupId: group.id }),
      }}
    >
      <GroupDeviceSelectionViewController />
    </Screen>
  );
});
