import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';
import { os } from './os';

export type HapticPattern = 'clockTick' | 'keyboardPress' | 'impactLight' | 'notificationSuccess';

export interface Haptics {
  /** Plays a pattern, unless the phone's owner has turned haptic feedback off. */
  play(pattern: HapticPattern): void;
}

const ON_ANDROID: Record<HapticPattern, AndroidHaptics> = {
  clockTick: AndroidHaptics.Clock_Tick,
  keyboardPress: AndroidHaptics.Keyboard_Press,
  impactLight: AndroidHaptics.Context_Click,
  notificationSuccess: AndroidHaptics.Confirm,
};

const ON_IOS: Record<HapticPattern, () => Promise<void>> = {
  clockTick: selectionAsync,
  keyboardPress: selectionAsync,
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
};

export const haptics: Haptics = {
  play(pattern) {
    const played = os.name === 'ios' ? ON_IOS[pattern]() : performAndroidHapticsAsync(ON_ANDROID[pattern]);
    // A phone without a haptic motor rejects, and nothing depends on the feedback.
    played.catch(() => {});
  },
};
