/*
 * Shows the colour run of a light on a page of its own and passes start and stop on to the light.
 * The view is drawn from light.colorRun, not from the outcome of a request, so a request that
 * fails is logged and changes nothing here. Without a light the page has no content.
 */
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { ColorEffectSpeed } from '@/mesh/lights/ColorEffectSpeed';
import { ClosableScreen } from '../screen/ClosableScreen';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { useLogger } from '../screen/useLogger';
import { useIsNetworkConnected } from '../stores/storeHooks';
import { ColorRunView } from './ColorRunView';

/** A light, or several that run together. */
interface ColorRunner {
  colorRun: ColorEffectSpeed | null;
  askColorRun(): Promise<void>;
  startColorEffect(speed: ColorEffectSpeed): Promise<void>;
  stopColorEffect(): Promise<void>;
}

/** Starts and stops a run through the colours. It goes on when the page is closed. */
export const ColorRunPage = observerFC<{ light: ColorRunner | undefined }>('ColorRunPage', ({ light }) => {
  const { t } = useTranslation();
  const logger = useLogger('ColorRunPage');
  const isConnected = useIsNetworkConnected() ?? false;
  // Takes a promise already under way and catches its failure, which would otherwise be an
  // unhandled rejection.
  const attempt = (message: Promise<void>) => {
    message.catch((error) => logger.warn('the light did not hear of its colour run', error));
  };
  useEffect(() => {
    // Asks when the page opens, and again when the connection comes back or another light is
    // given.
    if (isConnected) light?.askColorRun().catch((error) => logger.debug('the light does not answer', error));
  }, [light, isConnected, logger]);
  return (
    <ClosableScreen title={t(tk.device_settings.color_run)}>
      <ScreenScrollView>
        {light ? (
          <ColorRunView
            run={light.colorRun}
            onStart={(speed) => attempt(light.startColorEffect(speed))}
            onStop={() => attempt(light.stopColorEffect())}
            enabled={isConnected}
          />
        ) : null}
      </ScreenScrollView>
    </ClosableScreen>
  );
});
