import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { Group } from '@/network/groups/Group';
import { Screen } from '@/ui/screen/Screen';
import { useGroupSelection, useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupDeviceSelectionViewController } from '../../selection/GroupDeviceSelectionViewController';
import { ExistingGroupScreenView } from './ExistingGroupScreenView';
import type { TargetFlow } from './TargetFlow';

/** Chooses the devices that a module acts on. They become a group, unless they are one already. */
export const NewGroupDevicesScreen = observerFC<{ flow: TargetFlow }>(
  'NewGroupDevicesScreen',
  ({ flow: { connectGroup, nameNewGroup } }) => {
    const { t } = useTranslation();
    const groupStore = useGroupStore();
    const group = useGroupSelection();
    const [existing, setExisting] = useState<Group | null>(null);

    const goOn = () => {
      if (!groupStore || !group) return;
      const match = groupStore.checkMatches(group);
      if (match) setExisting(match);
      else nameNewGroup(group);
    };
    if (existing) {
      return (
        <ExistingGroupScreenView
          group={existing}
          onPressCreate={() => group && nameNewGroup(group)}
          onPressConnectExisting={() => {
            connectGroup(existing.id);
            setExisting(null);
          }}
        />
      );
    }
    return (
      <Screen
        title={t(tk.group_selection.device_selection.title)}
        variant="center-aligned"
        modal={isIOS}
        confirm={{
          label: t(tk.common.next),
          testID: testIds.header.next,
          disabled: !group || group.uiIsSelectionEmpty,
          onPress: goOn,
        }}
      >
        <GroupDeviceSelectionViewController />
      </Screen>
    );
  },
);
