import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { ColorRunView } from '@/ui/controls/ColorRunView';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useLogger } from '@/ui/screen/useLogger';
import { useDeviceSelection, useIsNetworkConnected } from '@/ui/stores/storeHooks';

/** Starts and stops a light's run through the colours. It goes on when the page is closed. */
export const DeviceControlColorRunScreen = observerFC('DeviceControlColorRunScreen', () => {
  const { t } = useTranslation();
  const logger = useLogger('DeviceControlColorRunScreen');
  const isConnected = useIsNetworkConnected() ?? false;
  const device = useDeviceSelection();
  const tell = (message: Promise<void>) => {
    message.catch((error) => logger.warn('the light did not hear of its colour run', error));
  };
  return (
    <ClosableScreen title={t(tk.device_settings.color_run)}>
      <ScreenScrollView>
        {device ? (
          <ColorRunView
            onStart={(speed) => tell(device.output.startColorEffect(speed))}
            onStop={() => tell(device.output.stopColorEffect())}
            enabled={isConnected}
          />
        ) : null}
      </ScreenScrollView>
    </ClosableScreen>
  );
});
