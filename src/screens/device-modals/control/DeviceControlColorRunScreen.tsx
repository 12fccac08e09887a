import { observerFC } from '@/design-system';
import { ColorRunPage } from '@/ui/controls/ColorRunPage';
import { useDeviceSelection } from '@/ui/stores/storeHooks';

export const DeviceControlColorRunScreen = observerFC('DeviceControlColorRunScreen', () => (
  <ColorRunPage light={useDeviceSelection()?.output} />
));
