import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useSettingsRoute } from '@/ui/navigation/useRootRoute';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { MovingProgressView } from './MovingProgressView';

/** One device moves, and its page shows again. */
export const DeviceMovingProgressScreen = observer(function DeviceMovingProgressScreen() {
  const { dispatch } = useRootNavigation();
  const { deviceId } = useSettingsRoute<'DeviceMovingProgressScreen'>().params;
  const task = useGroupStore()?.movingTask;
  return task ? (
    <MovingProgressView
      task={task}
      texts={tk.device.move}
      onComplete={() => dispatch(ResetAction('TabDevices', [{ name: 'DeviceScreen', params: { deviceId } }]))}
    />
  ) : null;
});
