/*
 * Draws a port as a touchable square with an optional label below, and supplies the label that
 * plugged-in tiles use too. One flag, isHighlighted, drives the border, the checked state for
 * screen readers and the label's colour. A taken port is still drawn, but screen readers skip it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  createTextStyle,
  TouchableWithoutFeedback,
  Typography,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';
import { Drawing } from '../pictures/Drawing';
import { useLogger } from '../screen/useLogger';

interface SlotProps {
  slotSize: number;
  /**
   * Shown below the port and spoken as its number. When it is undefined, no space is kept for it.
   */
  label?: string;
  isHighlighted?: boolean;
  /** The tile that lies over it speaks for it. */
  isTaken?: boolean;
  enabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A port of a box, with its number. */
export function Slot({
  slotSize,
  label,
  isHighlighted = false,
  isTaken = false,
  enabled = true,
  onPress,
  style,
}: SlotProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  useLogger('Slot').verbose('render', { isHighlighted, label, slotSize, enabled });
  // The border sits on a layer of its own over the drawing, so going from 0 to 2 points doesn't
  // resize the port. That layer ignores pointer events, which leaves presses to the touchable.
  const mark = {
    borderWidth: isHighlighted ? 2 : 0,
    borderColor: useDrawnColors()['md.sys.color.primary'],
    borderRadius: tokens['md.sys.shape.corner.small'],
  };
  // maxWidth keeps the column as narrow as the port: a long label wraps instead of pushing the
  // neighbours apart.
  return (
    <VStack style={[{ maxWidth: slotSize }, style]}>
      <TouchableWithoutFeedback
        enabled={enabled}
        onPress={onPress}
        role="radio"
        aria-checked={isHighlighted}
        aria-label={label && t(tk.common.spoken.free_port, { number: label })}
        accessible={!isTaken}
        style={{ width: slotSize, height: slotSize }}
      >
        <SlotPlaceholder slotSize={slotSize} />
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, mark]} />
      </TouchableWithoutFeedback>
      {label === undefined ? null : <SlotLabel label={label} isHighlighted={isHighlighted} />}
    </VStack>
  );
}

/** An empty port. */
export const SlotPlaceholder = ({ slotSize }: { slotSize: number }) => (
  <Drawing name="zentrio/slot" width={slotSize} height={slotSize} />
);

interface SlotLabelProps {
  label: string;
  isHighlighted?: boolean;
}

/** As high as the longest label, or the row would jump. */
const LINES = 2;
const below = createTextStyle({ marginTop: 8 });

export function SlotLabel({ label, isHighlighted = false }: SlotLabelProps) {
  const tokens = useDrawnColors();
  // Two lines of 16 reserve 32 points even for a label such as "1". Text that needs more than two
  // lines is cut off.
  return (
    <Typography
      variant="labelMedium"
      align="center"
      numberOfLines={LINES}
      style={[
        below,
        {
          minHeight: LINES * 16,
          color: tokens[isHighlighted ? 'md.sys.color.primary' : 'md.sys.color.on-surface'],
        },
      ]}
    >
      {label}
    </Typography>
  );
}
