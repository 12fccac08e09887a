import { observer } from 'mobx-react-lite';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useOtaStore } from '@/ui/stores/storeHooks';
import { OTAViewController } from './OTAViewController';

/** Tells what the update of a device is about, and starts it when it is told to. */
export const OTAScreen = observer(function OTAScreen() {
  const { replace, goBack } = useRootNavigation();
  const { otaManager } = useOtaStore();
  const start = () => {
    const deviceId = otaManager.activeTask?.device.id;
    if (!deviceId) return;
    otaManager.start();
    replace('DeviceUpdateLoadingScreen', { deviceId });
  };
  return <OTAViewController onStart={start} onDone={goBack} />;
});
