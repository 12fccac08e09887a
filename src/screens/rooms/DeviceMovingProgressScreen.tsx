/*
 * Runs the shared progress view on the move held in the group's draft, with the texts for a single
 * device, and renders nothing while the draft has no move. On completion the navigation is reset
 * to the device's page under TabDevices.
 */
import { tk } from '@/core/translation';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useSettingsRoute } from '@/ui/navigation/useRootRoute';
import { MovingProgressView } from './MovingProgressView';

/** One device moves, and its page shows again. */
export const DeviceMovingProgressScreen = groupPage(
  'DeviceMovingProgressScreen',
  ({
    group: {
      draft: { move: task },
    },
  }) => {
    const { dispatch } = useRootNavigation();
    const { deviceId } = useSettingsRoute<'DeviceMovingProgressScreen'>().params;
    return task ? (
      <MovingProgressView
        task={task}
        texts={tk.device.move}
        onComplete={() =>
          dispatch(ResetAction('TabDevices', [{ name: 'DeviceScreen', params: { deviceId } }]))
        }
      />
    ) : null;
  },
);
