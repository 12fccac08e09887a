/*
 * Draws a slider and keeps its level as an offset in points. The drag writes the offset, and the
 * fill, the thumb and the labels follow it in animated styles without a render. There are two
 * labels with the same text, one on each side of the thumb, and turnLabel fades from one to the
 * other as isLabelOnRight decides.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { fixedElevationStyle } from '../elevation/elevationStyle';
import { pageScrolls } from '../gestures/pageScrolls';
import { useTheme } from '../theme/ThemeContext';
import { ReText } from '../typography/ReText';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { useOnLayoutSize } from '../utilities/useLayoutSize';
import { isLabelOnRight, THUMB_WIDTH, thumbOffset } from './sliderThumb';

const TRACK_HEIGHT = 16;
const LABEL_WIDTH = 80;
/**
 * Moves the labels away from the thumb during a touch, where a finger would cover them.
 */
const TOUCHED_LABEL_GAP = 25;

/** A level to drag; its thumb shows how far it stands from the start. It tells nobody. */
export function ControlCardSlider() {
  const theme = useTheme();
  const { dark, tokens } = theme;
  const offset = useSharedValue(0);
  const labelGap = useSharedValue(0);
  const rightOpacity = useSharedValue(1);
  const { width, onLayout } = useOnLayoutSize();
  // The offset itself, not a percentage: 41.6 points read as 42.
  const text = useDerivedValue(() => String(Math.round(offset.get())));

  const moveTo = (x: number) => {
    'worklet';
    offset.set(thumbOffset(x, width.get()));
  };
  // Reads the offset, so it has to come after moveTo.
  const turnLabel = () => {
    'worklet';
    rightOpacity.set(withTiming(isLabelOnRight(offset.get(), width.get()) ? 1 : 0));
  };
  // With no least distance the thumb jumps to the finger at once. The drag goes on when the finger
  // leaves the track, which is just 16 points high.
  const drag = usePanGesture(
    pageScrolls({
      minDistance: 0,
      shouldCancelWhenOutside: false,
      hitSlop: 10,
      onBegin: ({ x }) => {
        'worklet';
        moveTo(x);
        labelGap.set(withSpring(TOUCHED_LABEL_GAP));
      },
      onUpdate: ({ x }) => {
        'worklet';
        moveTo(x);
        turnLabel();
      },
      // Also runs after a cancelled gesture, so the labels return to the thumb. After a tap
      // without movement, this is where the label changes sides.
      onFinalize: () => {
        'worklet';
        labelGap.set(withSpring(0));
        turnLabel();
      },
    }),
  );

  // The fill is as wide as the track and is pushed to the left, where the groove cuts it off. Its
  // right edge ends at the offset plus half a thumb, which is under the thumb's middle: at offset
  // 0 half a thumb is filled, at offset 100 it is 100 points more.
  const fill = useAnimatedStyle(() => ({
    transform: [{ translateX: offset.get() - width.get() + THUMB_WIDTH / 2 }],
  }));
  const thumb = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // Takes what the right label leaves of the opacity, so one fades in as the other fades out. The
  // gap is subtracted here and added on the right, so both move away from the thumb.
  const leftLabel = useAnimatedStyle(() => ({
    opacity: 1 - rightOpacity.get(),
    transform: [{ translateX: offset.get() - labelGap.get() }],
  }));
  const rightLabel = useAnimatedStyle(() => ({
    opacity: rightOpacity.get(),
    transform: [{ translateX: offset.get() + labelGap.get() }],
  }));
  const labelStyle = typographyStyleForVariant(theme, 'titleSmall');
  // Later children are drawn over earlier ones, which puts the thumb on top of the groove and the
  // labels.
  return (
    <GestureDetector gesture={drag}>
      <Animated.View aria-hidden onLayout={onLayout} style={styles.track}>
        <View
          style={[
            styles.groove,
            { backgroundColor: tokens[dark ? 'md.sys.color.surface-variant' : 'md.ref.palette.neutral100'] },
          ]}
        >
          <Animated.View
            style={[styles.fill, { backgroundColor: tokens['md.sys.color.secondary-container'] }, fill]}
          />
        </View>
        <Animated.View style={[styles.label, styles.leftLabel, leftLabel]}>
          <ReText text={text} style={labelStyle} />
        </Animated.View>
        <Animated.View style={[styles.label, styles.rightLabel, rightLabel]}>
          <ReText text={text} style={labelStyle} />
        </Animated.View>
        <Animated.View style={[styles.thumb, fixedElevationStyle(4), thumb]} />
      </Animated.View>
    </GestureDetector>
  );
}
ControlCardSlider.displayName = 'ControlCardSlider';

/**
 * Can stand below the component because it is read when the component renders, after the module
 * has run. The left label starts one label width before the track and the right one a thumb width
 * into it, so both touch the thumb at offset 0 and keep beside it when shifted by the same offset.
 */
const styles = StyleSheet.create({
  track: { height: TRACK_HEIGHT, marginHorizontal: 16, marginVertical: 12 },
  groove: {
    ...StyleSheet.absoluteFill,
    borderRadius: 10,
    boxShadow: 'inset 0px 1px 3px rgba(0, 0, 0, 0.3)',
    overflow: 'hidden',
  },
  fill: { height: TRACK_HEIGHT, width: '100%' },
  label: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: LABEL_WIDTH,
    justifyContent: 'center',
    paddingHorizontal: 8,
  },
  leftLabel: { left: -LABEL_WIDTH, alignItems: 'flex-end' },
  rightLabel: { left: THUMB_WIDTH },
  thumb: {
    position: 'absolute',
    top: -2,
    left: 0,
    width: THUMB_WIDTH,
    height: THUMB_WIDTH,
    borderRadius: 10,
    backgroundColor: 'white',
  },
});
