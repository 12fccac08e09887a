/*
 * Shows at most one message over a group's page. A missing connection comes first, because a retry
 * needs the network; after that, open members bring up a retry offer, and otherwise nothing is
 * shown.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

/** Offers to tell the devices that have missed a change of the group. */
export const GroupProblemToastViewController = observerFC<{ group: Group }>(
  'GroupProblemToastVC',
  ({ group }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    // This hook sits inside a condition but still runs on every render, as nothing returns before
    // it. Keep it above the other returns.
    if (!useIsNetworkConnected()) return <NetworkToastViewController />;
    if (!group.members.areOpen) return null;
    // Opens the progress page first, then starts the retry without waiting for it.
    const retry = () => {
      navigate('RootGroupScreen', { screen: 'GroupLoadingEditScreen', params: { groupId: group.id } });
      void group.onPressRetry();
    };
    return (
      <SnackBarWrapped
        label={t(tk.group.problems.processing)}
        action={{ label: t(tk.common.retry), onPress: retry }}
      />
    );
  },
);
