/*
 * Has the box wait for a switch while the page can be seen, and moves on to the orientation page
 * once the switch is taught in. Two effects share this: one starts and stops the waiting, the
 * other reacts to the result that own reports. The animation and the instructions follow the kind
 * of switch, and the footer leads to the scan page instead.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDisableTimerForScreen } from '@/core/services/IdleService';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  CompatIcon,
  createTextStyle,
  HStack,
  isIOS,
  observerFC,
  Typography,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { useEnoceanNavigation } from '@/ui/navigation/useRootNavigation';
import { AnimationPlayer } from '@/ui/pictures/animations/AnimationPlayer';
import { yielding } from '@/ui/pictures/yielding';
import { BottomButton } from '@/ui/screen/BottomButton';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useIsAppActive } from '@/ui/screen/useIsAppActive';
import { HeaderButtonsDeviceViewController } from '../device/frame/HeaderButtonsDeviceViewController';
import { enoceanSwitchPage } from './enoceanSwitchPage';
import { Listening } from './Listening';

const texts = tk.enocean.teach_in;
const narrow = createTextStyle({ maxWidth: 280 });

/** For switches whose code can't be read: the box waits for one that is pressed in a way in which nobody else is. */
export const EnoceanTeachInScreen = enoceanSwitchPage('EnoceanTeachInScreen', ({ device }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { navigate, replace } = useEnoceanNavigation();
  const { own, id: deviceId } = device;
  // Read while rendering, as the second effect depends on the value. The first effect asks own
  // again, at the moment it starts.
  const { isTeachedIn } = own;
  const isFocused = useIsFocused();
  // The hook stands to the left of && on purpose of order: on the right it would be skipped
  // whenever the page has no focus, and React doesn't allow hooks that run only sometimes.
  const isSeen = useIsAppActive() && isFocused;
  useDisableTimerForScreen();
  // An example: the page is in front and autoCommission runs; the app goes to the background,
  // isSeen turns false and the cleanup stops it; the app returns and it starts again, unless a
  // switch was taught in. isTeachedIn isn't a dependency, so a success alone doesn't set off the
  // cleanup.
  useEffect(() => {
    // A box that waits for a switch has forgotten the one before.
    if (!isSeen || own.isTeachedIn) return;
    own.autoCommission();
    return () => own.stopAutocommission();
  }, [isSeen, own]);
  // Depends on focus alone and not on isSeen. If another page covers this one when the switch is
  // taught in, the step forward waits until this one is in front again, instead of replacing
  // something behind the user's back.
  useEffect(() => {
    // Whoever goes back from there doesn't come here again.
    if (isFocused && isTeachedIn) replace('EnoceanOrientationScreen', { deviceId });
  }, [isFocused, isTeachedIn, replace, deviceId]);

  // The page admits two kinds of switch, so whatever isn't the double one is the single one. The
  // animation and the instructions both hang on this and can't disagree.
  const isDouble = device.kind === 'enoceanDoubleSwitch';
  return (
    <Screen
      title={t(texts.title)}
      variant="center-aligned"
      modal={isIOS}
      headerRight={<HeaderButtonsDeviceViewController device={device} />}
      ScreenOverlayContent={<NetworkToastViewController />}
      ScreenFooterComponent={
        <BottomButton
          variant="text"
          justifyContent="center"
          onPress={() => navigate('EnoceanScanQRScreen', { deviceId })}
        >
          {t(texts.scan_instead)}
        </BottomButton>
      }
    >
      <ScreenScrollView>
        <VStack flex alignItems="center" justifyContent="center" spacing={spacing(2)} padding={spacing(2)}>
          <AnimationPlayer
            resource="wakeup"
            artboard={isDouble ? 'EnOcean Switch Teach-In Mode' : 'EnOcean Switch Single Teach-In Mode'}
            style={yielding}
          />
          <Typography align="center" style={narrow}>
            {t(isDouble ? texts.instructions_double : texts.instructions_single)}
          </Typography>
          <PressSequence />
          <Listening isListening={own.isAutocommissioning === true} />
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
});

/** How long the button is held, again and again. */
const PressSequence = observerFC('PressSequence', () => {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  return (
    <HStack alignItems="center" spacing={16}>
      <CompatIcon kind="ui/repeat" size={30} color={tokens['md.sys.color.on-surface-variant']} />
      <VStack>
        <Typography variant="titleMedium">{t(texts.seconds, { seconds: 10 })}</Typography>
        <Typography variant="titleMedium">{t(texts.second)}</Typography>
      </VStack>
    </HStack>
  );
});
