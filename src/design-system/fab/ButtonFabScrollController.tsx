/*
 * Derives a collapsed flag from the translation and its velocity and hands it to the button as a
 * shared value, so scrolling causes no render here.
 */
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import type { ButtonFabProps } from './ButtonFab';
import { ButtonFabExtended } from './ButtonFabExtended';
import { isCollapsedBy } from './collapse';

export interface ButtonFabScrollControllerProps extends Omit<ButtonFabProps, 'collapsed'> {
  translationY: SharedValue<number>;
  translationYVelocity: SharedValue<number>;
}

/** A labelled floating button that shrinks to its icon while the content scrolls down. */
export function ButtonFabScrollController({
  translationY,
  translationYVelocity,
  ...fabProps
}: ButtonFabScrollControllerProps) {
  const collapsed = useSharedValue(false);
  useAnimatedReaction(
    () => isCollapsedBy(translationY.get(), translationYVelocity.get()),
    (isCollapsed) => {
      // Undefined means no decision, so the label keeps its last state.
      if (isCollapsed !== undefined) collapsed.set(isCollapsed);
    },
  );
  // Has an effect only if the caller sets animated too.
  return <ButtonFabExtended {...fabProps} collapsed={collapsed} />;
}
ButtonFabScrollController.displayName = 'ButtonFabScrollController';
