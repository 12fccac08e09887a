/*
 * Lays an icon and a one-line label side by side in a low, pressable raised card. The colour
 * defaults to the theme's background, and the height is capped at 36.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableElevation } from '../elevation/TouchableElevation';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { HStack } from '../utilities/Stack';
import { shrinking } from '../utilities/shrinking';

export interface CardCompactProps {
  title?: string;
  /** Fills the start of the card. */
  detailIcon?: ReactNode;
  backgroundColor?: string;
  onPress?: () => void;
}

/** An icon and a label. */
export function CardCompact({ title, detailIcon, backgroundColor, onPress }: CardCompactProps) {
  const { tokens, spacing } = useTheme();
  // Used twice, and both uses must agree: the card is rounded with it, and the wrapper of the icon
  // repeats it on the two left corners and clips there. Without the clipping, an icon that fills
  // the start would stick out over the card's rounding.
  const radius = tokens['md.sys.shape.corner.medium'];
  return (
    <View>
      <TouchableElevation
        elevation={1}
        touchElevation={4}
        onPress={onPress}
        style={{
          borderRadius: radius,
          backgroundColor: backgroundColor ?? tokens['md.sys.color.background'],
          maxHeight: 36,
        }}
      >
        <HStack alignItems="center">
          <View style={{ borderTopLeftRadius: radius, borderBottomLeftRadius: radius, overflow: 'hidden' }}>
            {detailIcon}
          </View>
          <Typography
            variant="labelLarge"
            numberOfLines={1}
            ignoreLineHeight
            style={[shrinking, { paddingHorizontal: spacing(2) }]}
          >
            {title}
          </Typography>
        </HStack>
      </TouchableElevation>
    </View>
  );
}
CardCompact.displayName = 'CardCompact';
