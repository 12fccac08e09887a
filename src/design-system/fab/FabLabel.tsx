import { useMemo } from 'react';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { measureWidth } from '@/platform/measureWidth';
import { animationDurations } from '../motion/animationDurations';
import { animationMotionTokens } from '../motion/animationMotionTokens';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { shrinking } from '../utilities/shrinking';

interface FabLabelProps {
  label: string;
  color: string;
  /** Whether an icon or an indicator stands before the label. */
  hasLeading: boolean;
  /** What hides the label; without it, it always shows. */
  collapsed?: SharedValue<boolean> | 'always';
}

const LEAST_WIDTH = 8;
/** The gap to the icon, and what rounding may add to the text. */
const ROOM = 16;

/** The text of a floating button. It can shrink away, so that the button is as small as its icon. */
export function FabLabel({ label, color, hasLeading, collapsed }: FabLabelProps) {
  const theme = useTheme();
  const width = useMemo(() => {
    const { fontSize, fontFamily, fontWeight } = typographyStyleForVariant(theme, 'labelLarge');
    return Math.max(LEAST_WIDTH, measureWidth(label, { fontSize, fontFamily, fontWeight }));
  }, [label, theme]);

  const shrink = useAnimatedStyle(() => {
    if (collapsed === undefined) return {};
    const hidden = collapsed === 'always' || collapsed.get();
    return {
      width: withTiming(hidden ? 0 : width + ROOM, {
        duration: hidden ? animationDurations.medium1 : animationDurations.long2,
        easing: animationMotionTokens.easingEmphasized,
      }),
      opacity: withTiming(hidden ? 0 : 1, {
        duration: hidden ? animationDurations.short3 : animationDurations.long2,
        easing: animationMotionTokens.easingLinear,
      }),
    };
  });

  return (
    <Animated.View style={[shrinking, shrink]}>
      <Typography
        variant="labelLarge"
        numberOfLines={1}
        ellipsizeMode={collapsed === undefined ? 'tail' : 'clip'}
        style={{ color, marginLeft: hasLeading ? 14 : 0 }}
      >
        {label}
      </Typography>
    </Animated.View>
  );
}
