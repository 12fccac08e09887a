/*
 * Has the switch's own object wait for a press while the page has focus, and resets the navigation
 * to the switch's device page once the press is reported. The picture marks the button to press,
 * and the line below it shows whether own is waiting at the moment.
 */
import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createTextStyle, isIOS, Typography, useTheme, VStack } from '@/design-system';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useLogger } from '@/ui/screen/useLogger';
import { SwitchButtons } from '@/ui/switch-views/SwitchButtons';
import { enoceanSwitchPage } from './enoceanSwitchPage';
import { Listening } from './Listening';
import type { EnoceanFlowRoutes } from './routes';

/** Below the first one, on the left. */
const LOWER_LEFT = 1;
const narrow = createTextStyle({ maxWidth: 280 });

/** Asks for a press at the bottom left: the box learns from it how the switch hangs. */
export const EnoceanOrientationScreen = enoceanSwitchPage('EnoceanOrientationScreen', ({ device }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const logger = useLogger('EnoceanOrientationScreen');
  const { dispatch } = useRootNavigation();
  const { own, id: deviceId } = device;
  // Left out of the params, anew is undefined and goes to waitForButtonOrientation like that; only
  // a caller that sets it asks for a new orientation.
  const { anew } = useRoute<RouteProp<EnoceanFlowRoutes, 'EnoceanOrientationScreen'>>().params;
  useDisableTimerForScreen();
  // Bound to focus and not to mounting: a page that is covered but still mounted stops waiting,
  // and starts again when it comes back to the front.
  useFocusEffect(
    useCallback(() => {
      own.waitForButtonOrientation(() => {
        logger.debug('Button orientation detected');
        // A reset and not a navigate, so that the finished teaching pages aren't left behind the
        // device page.
        dispatch(ResetAction('TabDevices', [{ name: 'DeviceScreen', params: { deviceId } }]));
      }, anew);
      // Runs on losing focus, on unmounting and before the effect starts over with changed
      // dependencies. It stops the same own that was started, even if the page has been given
      // another device since.
      return () => own.stopWaitingForButtonOrientation();
    }, [own, logger, dispatch, deviceId, anew]),
  );
  const { title, instructions } = tk.enocean.orientation;
  return (
    <Screen
      title={t(title)}
      variant="center-aligned"
      modal={isIOS}
      ScreenOverlayContent={<NetworkToastViewController />}
    >
      <ScreenScrollView>
        <VStack flex alignItems="center" justifyContent="center" spacing={spacing(3)} padding={spacing(2)}>
          <SwitchButtons
            isTinted
            switchDevice={{ type: device.type }}
            isActive={(index) => index === LOWER_LEFT}
          />
          <Typography align="center" style={narrow}>
            {t(instructions)}
          </Typography>
          <Listening isListening={own.isWaitingForOrientation} />
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
});
