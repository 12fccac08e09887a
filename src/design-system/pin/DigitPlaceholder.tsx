/*
 * Draws one small round dot whose colour, and whether it is hollow or solid, follow from the
 * variant alone.
 */
import { View } from 'react-native';
import { useDrawnColors } from '../theme/drawnColors';
import { createViewStyle } from '../utilities/createStyle';

export interface DigitPlaceholderProps {
  variant: 'empty' | 'filled' | 'error';
}

/**
 * The radius is more than half the side of 8, so the square comes out as a circle.
 */
const dot = createViewStyle({ width: 8, height: 8, borderWidth: 2, borderRadius: 8 });
const colors = {
  empty: 'md.sys.color.on-background',
  filled: 'md.sys.color.primary',
  error: 'md.sys.color.error',
} as const;

/** The dot that stands for a digit. */
export function DigitPlaceholder({ variant }: DigitPlaceholderProps) {
  const color = useDrawnColors()[colors[variant]];
  return (
    <View
      style={[dot, { borderColor: color, backgroundColor: variant === 'empty' ? 'transparent' : color }]}
    />
  );
}
DigitPlaceholder.displayName = 'DigitPlaceholder';
