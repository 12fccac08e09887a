/*
 * Turns the distance over which an enlarged bar collapses into scroll-view props that start the
 * content lower by as much. Other variants get an empty object, which changes nothing when spread.
 */
import type { ScrollViewProps } from 'react-native';
import { type AppBarVariant, collapseDistance, isEnlarged } from './AppBarConstants';
import { usesContentInset } from './contentInset';

/** What makes a scroll view leave room for an enlarged app bar. */
export function scrollViewAppBarLayout(
  variant: AppBarVariant,
): Pick<ScrollViewProps, 'contentInset' | 'contentContainerStyle' | 'contentOffset'> {
  if (!isEnlarged(variant)) return {};
  const distance = collapseDistance(variant);
  // React Native heeds contentInset on iOS only, so elsewhere the padding makes the room, 152 - 64
  // = 88 for "large" on Android.
  return {
    contentInset: { top: distance },
    contentContainerStyle: {
      paddingTop: usesContentInset ? 0 : distance,
      marginBottom: usesContentInset ? distance : 0,
    },
    contentOffset: { x: 0, y: -distance },
  };
}

export const useScrollViewAppBarLayoutProps = scrollViewAppBarLayout;
