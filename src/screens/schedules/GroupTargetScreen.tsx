import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { withSelection } from '../selection/withSelection';
import { nextButton } from './nextButton';
import { useScheduleEdit } from './ScheduleEditContext';
import { ScheduleGroupSelectionViewController } from './ScheduleGroupSelectionViewController';
import { useConfirmTarget } from './useConfirmTarget';

/** Chooses the group or the room that a schedule acts on. */
export const GroupTargetScreen = observer(function GroupTargetScreen({
  title,
  groups,
  whenEmpty,
}: {
  title: string;
  groups: readonly Group[];
  whenEmpty: Record<'title' | 'description', string>;
}) {
  const { t } = useTranslation();
  const { goBack } = useRootScheduleNavigation();
  const { confirmGroup } = useConfirmTarget();
  const { groupId } = useScheduleEdit();
  // The schedule may act on a group of another kind.
  const [selectedId, setSelectedId] = useState(() => groups.find(({ id }) => id === groupId)?.id);
  return (
    <Screen
      title={title}
      variant="center-aligned"
      modal={isIOS}
      confirm={withSelection(selectedId, { ...nextButton(t), onPress: confirmGroup })}
    >
      <ScheduleGroupSelectionViewController
        groups={groups}
        selectedGroupId={selectedId}
        onSelectGroupId={setSelectedId}
        whenEmpty={whenEmpty}
        onPressBack={() => goBack()}
      />
    </Screen>
  );
});
