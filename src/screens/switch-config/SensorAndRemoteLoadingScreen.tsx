/*
 * Shows the configuration view for the selected sensor or remote module, and renders nothing as
 * long as no module is selected.
 */
import { observerFC } from '@/design-system';
import { useDeviceAndModuleSelection } from '@/ui/stores/storeHooks';
import { SensorAndRemoteViewController } from '@/ui/switch-views/SensorAndRemoteViewController';

export const SensorAndRemoteLoadingScreen = observerFC('SensorAndRemoteLoadingScreen', () => {
  const [, deviceModule] = useDeviceAndModuleSelection();
  return deviceModule ? <SensorAndRemoteViewController deviceModule={deviceModule} /> : null;
});
