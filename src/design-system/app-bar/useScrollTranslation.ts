import { type DerivedValue, type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { type AppBarVariant, collapseDistance, isEnlarged } from './AppBarConstants';
import { usesContentInset } from './contentInset';

/** The offset that a scroll view below an app bar reports before anybody has scrolled. */
export const restingOffset = (variant: AppBarVariant): number =>
  usesContentInset && isEnlarged(variant) ? -collapseDistance(variant) : 0;

/** How far the content is scrolled from its rest: the `translationY` of the app bars. */
export function useScrollTranslation(
  variant: AppBarVariant,
  contentOffsetY: SharedValue<number>,
): DerivedValue<number> {
  const rest = restingOffset(variant);
  return useDerivedValue(() => contentOffsetY.get() - rest);
}
