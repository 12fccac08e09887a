/*
 * Lays out a slider under a row with icon, name and current value, in a fuller and a plainer form.
 * In both, the value comes in as a prop and changes go out through callbacks. Both rely on
 * ValueSlider, which turns the events of BasicSlider into a start, the changes and a finish. One
 * caption transformer supplies the visible text as well as the spoken one, so the two agree.
 */
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { BasicSlider, Divider, HStack, Typography, useDrawnColors, VStack } from '@/design-system';
import { padding } from './spacing';

type BasicSliderProps = ComponentProps<typeof BasicSlider>;

interface SlidingProps {
  onValueChange?: (value: number) => void;
  /**
   * Called once per gesture, before its first change.
   */
  onValuesChangeStart?: () => void;
  /**
   * Called with the final value when the thumb is let go, even if it did not move.
   */
  onValuesChangeFinish?: (value: number) => void;
  disabled?: boolean;
  /** Of the track. */
  color?: string;
}

interface LabeledSliderProps extends SlidingProps {
  icon: ReactNode;
  label: string;
  /** The value, as a rule from 0 to 1. */
  valueContainer: number;
  captionTransformer: (value: number) => string;
  description?: string;
  step?: number;
  captionDetail?: ReactNode;
  captionStyle?: StyleProp<TextStyle>;
  /**
   * Spread last and so wins over the other props of the slider, the value and the step included.
   */
  sliderProps?: BasicSliderProps;
}

/** A slider below its name and its value. */
export function LabeledSlider({
  icon,
  label,
  valueContainer,
  captionTransformer,
  description,
  step,
  captionDetail,
  captionStyle,
  sliderProps,
  ...slidingProps
}: LabeledSliderProps) {
  const tokens = useDrawnColors();
  return (
    <VStack>
      <HStack
        alignItems="center"
        spacing={8}
        paddingVertical={8}
        style={[padding.double.right, { backgroundColor: tokens['md.sys.color.surface'] }]}
      >
        {icon}
        <Typography variant="titleMedium" style={styles.growing}>
          {label}
        </Typography>
        {captionDetail}
        <Typography align="right" textColor="secondary" style={captionStyle}>
          {captionTransformer(valueContainer)}
        </Typography>
      </HStack>
      <Divider />
      {description ? <Typography>{description}</Typography> : null}
      <ValueSlider
        aria-label={label}
        value={valueContainer}
        spokenValue={{ text: captionTransformer(valueContainer) }}
        step={step}
        {...slidingProps}
        {...sliderProps}
      />
    </VStack>
  );
}

interface LabeledSliderPlainProps extends SlidingProps {
  icon: ReactNode;
  label: string;
  /**
   * Without a value the slider stands at 0, while the caption transformer gets undefined and can
   * put that into words.
   */
  value?: number;
  captionTransformer: (value?: number) => string;
  testID?: string;
}

export const LabeledSliderPlain = ({
  icon,
  label,
  value,
  captionTransformer,
  disabled = false,
  ...slidingProps
}: LabeledSliderPlainProps) => (
  <VStack>
    <HStack
      alignItems="center"
      spacing={8}
      paddingVertical={8}
      style={[padding.double.right, disabled && styles.faded]}
    >
      {icon}
      <Typography>{label}</Typography>
      <Typography variant="labelMedium" align="right" textColor="secondary" style={styles.growing}>
        {captionTransformer(value)}
      </Typography>
    </HStack>
    <Divider />
    <ValueSlider
      aria-label={label}
      value={value ?? 0}
      spokenValue={{ text: captionTransformer(value) }}
      disabled={disabled}
      {...slidingProps}
    />
  </VStack>
);

/**
 * The remaining props are spread last: an onSlidingComplete among them would replace the one
 * below, and the finish callback with it.
 */
function ValueSlider({
  color,
  disabled = false,
  onValueChange,
  onValuesChangeStart,
  onValuesChangeFinish,
  ...sliderProps
}: SlidingProps & Omit<BasicSliderProps, keyof SlidingProps>) {
  const tokens = useDrawnColors();
  // A ref, since the next event must see the new value at once and nothing drawn depends on it.
  const isSliding = useRef(false);
  // Dragging over 0.2 and 0.3 calls the start callback once, before 0.2 is reported; letting go
  // then finds the flag set and reports just the finish. For a thumb held still, the start comes
  // at release, right before the finish.
  const start = () => {
    if (!isSliding.current) onValuesChangeStart?.();
    isSliding.current = true;
  };
  return (
    <BasicSlider
      thumbTintColor={tokens['md.sys.color.secondary']}
      minimumTrackTintColor={tokens['md.sys.color.outline']}
      maximumTrackTintColor={color}
      disabled={disabled}
      style={disabled && styles.faded}
      onValueChange={(value) => {
        start();
        onValueChange?.(value);
      }}
      onSlidingComplete={(value) => {
        // A thumb may be held without being moved.
        start();
        // Lowered so that the next gesture reports a start again.
        isSliding.current = false;
        onValuesChangeFinish?.(value);
      }}
      {...sliderProps}
    />
  );
}

const styles = StyleSheet.create({ growing: { flex: 1 }, faded: { opacity: 0.4 } });
