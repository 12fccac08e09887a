/*
 * Tells the user that the device can't be controlled, and puts the part for editing it below that
 * note. In development a debug view takes the place of both, inside the same frame with the app
 * bar. DeviceDetailBox falls back to this page for a box without parts and without ports to plan.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, InfoBox, observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useEnv } from '@/ui/stores/storeHooks';
import { NodeDebugViewController } from '../debug/NodeDebugViewController';
import { DeviceDetailEdit } from './frame/DeviceDetailEdit';
import { DeviceDetailScreenWithAppBar } from './frame/DeviceDetailScreenWithAppBar';

const box = createViewStyle({ margin: 16 });

/** A device that the app does nothing with. In development the page shows all that its node holds. */
export const DeviceDetailPlain = observerFC<{ device: Device }>('DeviceDetailPlain', ({ device }) => {
  const { t } = useTranslation();
  // The useEnv hook stands in the condition itself, which is evaluated on each render, so the
  // order of hooks stays the same whichever branch is drawn.
  return (
    <DeviceDetailScreenWithAppBar device={device}>
      {useEnv().isDev ? (
        <NodeDebugViewController device={device} />
      ) : (
        <ScreenScrollView>
          <InfoBox description={t(tk.device_settings.not_controllable)} style={box} />
          <DeviceDetailEdit />
        </ScreenScrollView>
      )}
    </DeviceDetailScreenWithAppBar>
  );
});
