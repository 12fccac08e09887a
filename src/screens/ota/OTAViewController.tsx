import { observerFC } from '@/design-system';
import { BatteryAwaitAttentionScreenView } from '@/ui/attention/BatteryAwaitAttentionScreenView';
import { Screen } from '@/ui/screen/Screen';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { OTAUpdateMulti } from './OTAUpdateMulti';
import { OTAUpdateMultiComplete } from './OTAUpdateMultiComplete';
import { OTAUpdatePreview } from './OTAUpdatePreview';
import { OTAUpdateRemoteChangelog } from './OTAUpdateRemoteChangelog';
import { OTAUpdateSingle } from './OTAUpdateSingle';

interface OTAViewControllerProps {
  onStart: () => void;
  onDone: () => void;
}

/** The page for where the loaded updates are: before, at a device, or at their end. */
export const OTAViewController = observerFC<OTAViewControllerProps>(
  'OTAViewController',
  ({ onStart, onDone }) => {
    const { otaManager, showRemoteChangelog } = useOtaStore();
    const { activeTask: task, isUpdateActive, isUpdateMultiple, isMultiComplete } = otaManager;
    if (!task) return <Screen />;
    const { device, state } = task;
    if (!isUpdateActive && showRemoteChangelog) return <OTAUpdateRemoteChangelog />;
    if (!isUpdateActive) return <OTAUpdatePreview task={task} onStart={onStart} />;
    if (isMultiComplete) return <OTAUpdateMultiComplete onDone={onDone} />;
    if (!device.isBatteryDevice && isUpdateMultiple) return <OTAUpdateMulti />;
    const isAsleep = state === 'requestAttention' || (state === 'searchingBattery' && device.isBatteryDevice);
    if (isAsleep)
      return <BatteryAwaitAttentionScreenView deviceType={device.type} deviceName={device.nameLabel} />;
    return <OTAUpdateSingle task={task} onDone={onDone} />;
  },
);
