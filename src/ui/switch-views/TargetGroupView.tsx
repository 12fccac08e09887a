/*
 * Shows a group as a card row that can be pressed to pick another target. The group and the press
 * handler come from the parent, while the connection state is read here through a hook and decides
 * whether the row is disabled.
 */
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { Group } from '@/network/groups/Group';
import { CardSection } from '../lists/CardSection';
import { useIsNetworkConnected } from '../stores/storeHooks';
import { testIds } from '../testIds';
import { GroupListItemViewController } from './GroupListItemViewController';
import { SwapIcon } from './SwapIcon';

interface TargetGroupViewProps {
  group: Group;
  onPress: () => void;
}

/** What a button, remote or sensor controls, and the way to another choice. */
export const TargetGroupView = observerFC<TargetGroupViewProps>('TargetGroupView', ({ group, onPress }) => {
  const { t } = useTranslation();
  // Until the hook gives a value, the network counts as not connected, so the row starts out
  // disabled rather than leading to a choice too early.
  const isConnected = useIsNetworkConnected() ?? false;
  return (
    <CardSection title={t(tk.common.controls)}>
      <GroupListItemViewController
        group={group}
        secondary={group.extentLabel}
        inactive
        disabled={!isConnected}
        onPress={onPress}
        rightDetail={<SwapIcon />}
        testID={testIds.device.target.select}
      />
    </CardSection>
  );
});
