import { AccessibilityInfo, type HostInstance } from 'react-native';

/**
 * Lets the phone's screen reader say something. Nobody else notices. It waits for what is being said, and a page that
 * opens or closes meanwhile doesn't cut it off.
 */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true, priority: 'high' });

/** Leads screen readers to what is new on a page: they go on from there. */
export const leadTo = (view: HostInstance): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
