/*
 * Decides what hangs over a room's page: the network toast without a connection, nothing when no
 * member is leaving, and otherwise a bar with a retry button. The retry has the members told
 * again, for ONE_ROUND, and gives the result to the button.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { ONE_ROUND } from '@/devices/tasks/regroup';
import type { Group } from '@/network/groups/Group';
import { AsyncButton } from '@/ui/buttons/AsyncButton';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

/** Offers to tell the devices that still obey the room they have left. */
export const RoomToastViewController = observerFC<{ room: Group }>('RoomToastVC', ({ room }) => {
  const { t } = useTranslation();
  // Asked first, so without a connection the retry is not offered even if members are still
  // leaving.
  if (!useIsNetworkConnected()) return <NetworkToastViewController />;
  if (!room.members.areLeaving) return null;
  return (
    <SnackBarWrapped
      label={t(tk.room.move.problems.deleting)}
      detailRight={
        <AsyncButton variant="text-inverse" onPress={() => room.members.tell(ONE_ROUND)}>
          {t(tk.common.retry)}
        </AsyncButton>
      }
    />
  );
});
