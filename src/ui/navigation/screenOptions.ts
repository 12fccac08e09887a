/*
 * Chooses how some pages of a native stack open: on iOS they slide up as sheets, on Android the
 * empty `modal` leaves the navigator's defaults.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { deviceInformationService } from '@/core/environment/deviceInformationService';
import { selectAndroidOrIOS } from '@/design-system';

const modal: NativeStackNavigationOptions = selectAndroidOrIOS(
  {},
  {
    animation: 'slide_from_bottom',
    presentation: deviceInformationService.isTabletLike() ? 'fullScreenModal' : 'modal',
    headerShown: false,
  },
);
/**
 * Copies `modal`, so a change there reaches this one and `modalNone` too.
 */
const modalNoGesture: NativeStackNavigationOptions = { ...modal, gestureEnabled: false };

/** How pages come and go that aren't simply pushed: on iPhones as sheets. */
export const screenOptions = {
  modal,
  modalNoGesture,
  modalNone: { ...modalNoGesture, animation: 'none' },
} satisfies Record<string, NativeStackNavigationOptions>;
