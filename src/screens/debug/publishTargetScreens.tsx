/*
 * Lets the user pick a group or a room from a radio list and sets a mesh model to publish to its
 * multicast address. Both exported screens share one inner screen and differ only in title and in
 * the list they take from the group store. The choice lives in that inner screen until the user
 * confirms; then the publication hook finds the model by the route, awaits the mesh call and
 * navigates back.
 */
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { RadioListScreen } from '@/ui/screen/RadioListScreen';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { usePublication } from './usePublication';

const { group_selection } = tk;

interface PublishTargetProps {
  title: string;
  groups: readonly Group[];
}

/** To which group or room a model tells its changes. */
const PublishTargetScreen = observerFC<PublishTargetProps>('PublishTargetScreen', ({ title, groups }) => {
  const { t } = useTranslation();
  const [choice, setChoice] = useState<Group>();
  const { isRunning, hasFailed, run } = usePublication(async (model) => {
    // The button is disabled without a choice. That matters, since an empty run would resolve and
    // still navigate back as if the model had been changed.
    if (choice) await model.meshPublishModelAsync(choice.multicastAddress.asNumber);
  });
  return (
    <RadioListScreen
      title={title}
      backButton="back"
      modal={isIOS}
      items={groups}
      isSelected={(group) => group === choice}
      onSelect={setChoice}
      row={(group) => ({
        primary: hasFailed && group === choice ? `${group.uiNameLabel} ⚠` : group.uiNameLabel,
        secondary: group.hexAddress,
      })}
      confirm={{ label: t(tk.common.save), onPress: run, loading: isRunning, disabled: !choice || isRunning }}
    />
  );
});

export const GroupSelectionScreen = observerFC('GroupSelectionScreen', () => {
  const { t } = useTranslation();
  // Without a group store the list is empty, so nothing can be chosen or confirmed.
  return <PublishTargetScreen title={t(group_selection.title)} groups={useGroupStore()?.listData ?? []} />;
});

export const RoomSelectionScreen = observerFC('RoomSelectionScreen', () => {
  const { t } = useTranslation();
  return (
    <PublishTargetScreen
      title={t(group_selection.room_selection.title)}
      groups={useGroupStore()?.roomGroups ?? []}
    />
  );
});
