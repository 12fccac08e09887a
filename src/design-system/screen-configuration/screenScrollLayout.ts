/*
 * Computes the padding, margin, insets and starting offset of a screen's scroll view from its
 * configuration and the bottom safe-area inset. The platform decides whether the room for an
 * enlarged bar is a content inset or padding, and whether the footer's height counts.
 */
import type { ScrollViewProps, ViewStyle } from 'react-native';
import { collapseDistance, isEnlarged } from '../app-bar/AppBarConstants';
import { usesContentInset } from '../app-bar/contentInset';
import { spacing } from '../theme/spacing';
import { isIOS } from '../utilities/platform';
import type { ScreenConfiguration } from './ScreenConfigurationContext';

interface ScreenScrollLayout extends Pick<ScrollViewProps, 'contentInset' | 'contentOffset'> {
  contentContainerStyle: ViewStyle;
  style?: ViewStyle;
}

/** The room that a screen's bar, its footer and what floats above it take of its scroll view. */
export function screenScrollLayout(
  { appBarVariant, bottomContainerHeight, isAboveInset = false, overlayHeight = 0 }: ScreenConfiguration,
  bottomInset: number,
  { debug = false, flexGrow = true } = {},
): ScreenScrollLayout {
  const distance = collapseDistance(appBarVariant);
  const hasEnlargedBar = isEnlarged(appBarVariant);
  // Zero where the footer stands below the scroll view, since it then covers none of the content.
  const footerHeight = isIOS ? bottomContainerHeight : 0;
  // Footers stand below what scrolls on Android, and over it on iOS.
  const reachesEdge = isAboveInset || isIOS || bottomContainerHeight === 0;
  // On iOS with a distance of 68 and a footer of 88, the bottom margin is 156. With
  // `isAboveInset`, the negative margin stretches the view down by the inset, and the bottom
  // padding keeps the content's end above it.
  return {
    contentContainerStyle: {
      paddingBottom: spacing(2) + (reachesEdge ? bottomInset : 0) + overlayHeight,
      paddingTop: hasEnlargedBar && !usesContentInset ? distance : 0,
      marginBottom: footerHeight + (usesContentInset ? distance : 0),
      ...(flexGrow && { flexGrow: 1 }),
      ...(debug && { backgroundColor: 'green' }),
    },
    contentInset: { ...(hasEnlargedBar && { top: distance }), bottom: footerHeight },
    ...(isAboveInset && { style: { marginBottom: -bottomInset } }),
    ...(hasEnlargedBar && { contentOffset: { x: 0, y: -distance } }),
  };
}
