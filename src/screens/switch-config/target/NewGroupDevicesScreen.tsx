/*
 * Lets people pick devices for a draft group and then takes one of two ways. If the store finds a
 * group that matches the draft, ExistingGroupScreenView replaces the list and asks whether to use
 * that group; otherwise the flow goes straight on to naming.
 */
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { Screen } from '@/ui/screen/Screen';
import { useDeviceStore, useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupDeviceSelectionViewController } from '../../selection/GroupDeviceSelectionViewController';
import { ExistingGroupScreenView } from './ExistingGroupScreenView';
import type { NewGroupProps } from './TargetFlow';

/** Chooses the devices that a module acts on. They become a group, unless they are one already. */
export const NewGroupDevicesScreen = observerFC<NewGroupProps>(
  'NewGroupDevicesScreen',
  ({ group, flow: { connectGroup, nameNewGroup } }) => {
    const { t } = useTranslation();
    const groupStore = useGroupStore();
    const deviceStore = useDeviceStore();
    // The group that matched at the last press of the confirm button; null shows the device list.
    const [existing, setExisting] = useState<Group | null>(null);

    // The match is looked up on the press and not while devices are being ticked, so the question
    // comes up only once the selection is final.
    const goOn = () => {
      if (!groupStore) return;
      const match = groupStore.checkMatches(group);
      if (match) setExisting(match);
      else nameNewGroup(group);
    };
    if (existing) {
      return (
        <ExistingGroupScreenView
          group={existing}
          onPressCreate={() => nameNewGroup(group)}
          onPressConnectExisting={() => {
            // The existing group's id is connected, not the draft's. Clearing the match afterwards
            // brings the device list back if this page is still mounted.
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
          disabled: group.draft.uiIsSelectionEmpty,
          onPress: goOn,
        }}
      >
        <GroupDeviceSelectionViewController
          group={group}
          sections={deviceStore?.groupByRoom(deviceStore.followingDevices)}
        />
      </Screen>
    );
  },
);
