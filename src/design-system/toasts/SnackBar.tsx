/*
 * Draws a message strip with optional views on both sides and a spinner while work goes on. The
 * background is named by a colour role, from which the colour of label and spinner follows. The
 * strip holds no timer and no visibility state: whoever renders it decides how long it stays. The
 * label is announced through a hook, and the live region is turned off so that it isn't read
 * twice.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { ProgressIndicator } from '../progress/ProgressIndicator';
import { Surface } from '../surfaces/Surface';
import { useTheme } from '../theme/ThemeContext';
import type { ColorRoleKey } from '../tokens/TokenTable';
import { linesFor } from '../typography/linesFor';
import { Typography } from '../typography/Typography';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { getContentColor } from '../utilities/getContentColor';
import { HStack, type StackProps } from '../utilities/Stack';

/**
 * What remains of the stack's props goes to the inner row, after its defaults, so a caller can
 * change spacing or alignment there.
 */
export interface SnackBarProps extends Omit<StackProps, 'children' | 'style' | 'variant'> {
  label: string;
  /** The most that the label takes. */
  lines?: number;
  /** Before the label, as a rule an icon. */
  detailLeft?: ReactNode;
  /** At the end, as a rule a button. */
  detailRight?: ReactNode;
  /** Shows that work is going on. */
  loading?: boolean;
  /**
   * The key of a role, not a colour value, because the content colour is looked up by the same
   * key.
   */
  backgroundColor?: ColorRoleKey;
  /**
   * Goes to the surface around the row and comes last there, so it can replace padding, corners
   * and height.
   */
  style?: StyleProp<ViewStyle>;
}

const centered = createViewStyle({ justifyContent: 'center' });
/**
 * The label takes the width that the details and the spinner leave.
 */
const growing = createTextStyle({ flex: 1 });

/** A message on a raised strip, there as long as it is drawn. */
export function SnackBar({
  label,
  lines = 3,
  detailLeft,
  detailRight,
  loading = false,
  backgroundColor = 'md.sys.color.inverse-surface',
  style,
  ...rowProps
}: SnackBarProps) {
  const { tokens, spacing } = useTheme();
  const elevation = useSharedValue(3);
  useAnnouncement(label);
  // Backgrounds for which `getContentColor` names no role get the on-surface colour.
  const color = tokens[getContentColor(backgroundColor) ?? 'md.sys.color.on-surface'];
  // With steps of 8 the least height is 20 + 2 * 16 = 52, though the vertical padding is only 8 on
  // each side. A single line is therefore centred in spare height, and more lines can use it
  // before the strip grows.
  const size = {
    borderRadius: tokens['md.sys.shape.corner.medium'],
    paddingVertical: spacing(1),
    paddingHorizontal: spacing(2),
    minHeight: 20 + 2 * spacing(2),
  };
  return (
    <Surface
      elevation={elevation}
      disableTint
      backgroundColor={tokens[backgroundColor]}
      role="status"
      // It is announced already.
      aria-live="off"
      style={[size, centered, style]}
    >
      <HStack spacing={spacing(2)} alignItems="center" justifyContent="space-between" {...rowProps}>
        {detailLeft}
        <Typography variant="bodyMedium" numberOfLines={linesFor(lines)} style={[growing, { color }]}>
          {label}
        </Typography>
        {loading ? <ProgressIndicator color={color} /> : null}
        {detailRight}
      </HStack>
    </Surface>
  );
}
SnackBar.displayName = 'SnackBar';
