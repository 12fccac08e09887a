/*
 * Draws a badge in the theme's error colours, either as a dot or as a pill with a text that
 * useBadgeLabel has shortened. The caller's style comes last and can replace the size and the
 * colour.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { useBadgeLabel } from './useBadgeLabel';

export interface BadgeProps {
  /** A small one is a dot without a label. */
  variant?: 'large' | 'small';
  label?: string | number;
  style?: StyleProp<ViewStyle>;
}

const content = createViewStyle({ flexDirection: 'row', alignItems: 'center' });
/**
 * The least width equals the height, so with full corners a dot or a short label makes a circle.
 * In a large badge the paddings of 4 leave 16 - 8 = 8 for the text, and a wider one stretches it
 * to a pill.
 */
const sizes = {
  small: createViewStyle({ height: 6, minWidth: 6 }),
  large: createViewStyle({ height: 16, minWidth: 16 }),
};
const inset = createTextStyle({ paddingHorizontal: 4, textAlign: 'center', flexGrow: 1 });

export function Badge({ variant = 'large', label, style }: BadgeProps) {
  const { tokens } = useTheme();
  const text = useBadgeLabel(label);
  const look = {
    backgroundColor: tokens['md.sys.color.error'],
    borderRadius: tokens['md.sys.shape.corner.full'],
  };
  return (
    <View style={[content, sizes[variant], look, style]}>
      {variant === 'large' ? (
        <Typography
          variant="labelSmall"
          ignoreLineHeight
          style={[inset, { color: tokens['md.sys.color.on-error'] }]}
        >
          {text}
        </Typography>
      ) : null}
    </View>
  );
}
Badge.displayName = 'Badge';
