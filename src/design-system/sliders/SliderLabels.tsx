/*
 * Writes the thumb's rounded position twice, once on either side of it, and fades in the copy that
 * has room. The two sides ask `isLabelOnFilledPart` for opposite answers, so one at most is meant
 * to show at a time. `grip` decides whether a label shows at all when it is wanted only while
 * held, and how far it stands off the thumb.
 */
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeContext';
import { ReText } from '../typography/ReText';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { createViewStyle } from '../utilities/createStyle';
import { isLabelOnFilledPart, THUMB_WIDTH } from './dragPosition';

/** What a finger does with the thumb. */
export enum Grip {
  none,
  /**
   * Enough to show a label that appears only while held, but the gap opens only with `drag`.
   */
  touch,
  drag,
}

export interface SliderLabelsProps {
  position: SharedValue<number>;
  trackWidth: SharedValue<number>;
  grip: SharedValue<Grip>;
  onlyWhileHeld: boolean;
}

const LABEL_WIDTH = 80;
/** Between the thumb and its label during a drag. */
const GAP = 25;

const box = createViewStyle({
  position: 'absolute',
  width: LABEL_WIDTH,
  height: '100%',
  paddingHorizontal: 8,
  justifyContent: 'center',
});
/**
 * Ends where a thumb at 0 begins, so moving the box by the thumb's position keeps the two side by
 * side.
 */
const beforeThumb = createViewStyle({ left: -LABEL_WIDTH });
const afterThumb = createViewStyle({ left: THUMB_WIDTH });

/** The thumb's place, written on whichever side of it has the room. */
export function SliderLabels({ position, trackWidth, grip, onlyWhileHeld }: SliderLabelsProps) {
  const theme = useTheme();
  const text = useDerivedValue(() => String(Math.round(position.get())));
  const gap = useDerivedValue(() => withSpring(grip.get() === Grip.drag ? GAP : 0));

  // On a track of 300 this side takes over beyond 210. At 211 in a drag, with the gap fully open,
  // the box reaches from 106 to 186, 25 short of the thumb.
  const filledSide = useAnimatedStyle(() => {
    const isShown = !onlyWhileHeld || grip.get() !== Grip.none;
    const isHere = isLabelOnFilledPart(position.get(), trackWidth.get());
    return {
      opacity: withTiming(isShown && isHere ? 1 : 0),
      transform: [{ translateX: position.get() - gap.get() }],
    };
  });
  // Mirrors the other side, with the gap added: for a thumb at 100 in a drag, the box begins at
  // 100 + 20 + 25 = 145.
  const emptySide = useAnimatedStyle(() => {
    const isShown = !onlyWhileHeld || grip.get() !== Grip.none;
    const isHere = !isLabelOnFilledPart(position.get(), trackWidth.get());
    return {
      opacity: withTiming(isShown && isHere ? 1 : 0),
      transform: [{ translateX: position.get() + gap.get() }],
    };
  });

  const textStyle = typographyStyleForVariant(theme, 'titleSmall');
  return (
    <>
      <Animated.View aria-hidden pointerEvents="none" style={[box, beforeThumb, filledSide]}>
        <ReText
          text={text}
          style={[textStyle, { textAlign: 'right', color: theme.tokens['md.sys.color.on-primary'] }]}
        />
      </Animated.View>
      <Animated.View aria-hidden pointerEvents="none" style={[box, afterThumb, emptySide]}>
        <ReText text={text} style={textStyle} />
      </Animated.View>
    </>
  );
}
