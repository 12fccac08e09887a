/*
 * Draws a thin bar in which a category with devices gets a segment about as wide as its share of
 * them all.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { HStack, useTheme } from '@/design-system';
import { categoryColors } from '@/devices/store/SetupUIController';
import { useCustomTokens } from '../color/useCustomTokens';

interface DeviceBarProps {
  counts: readonly number[];
  style?: StyleProp<ViewStyle>;
}

/** How the devices divide into their categories. */
export function DeviceBar({ counts, style }: DeviceBarProps) {
  const { tokens, spacing } = useTheme();
  const colors = useCustomTokens();
  // With a sum of 0 no segment is drawn, so nothing is divided by zero, and the bar shows a
  // background of its own.
  const sum = counts.reduce((total, count) => total + count, 0);
  return (
    <HStack
      spacing={2}
      style={[
        {
          height: spacing(1),
          overflow: 'hidden',
          borderRadius: tokens['md.sys.shape.corner.full'],
          backgroundColor: sum > 0 ? 'transparent' : tokens['md.custom.color.surface.elevation4'],
        },
        style,
      ]}
    >
      {counts.map((count, category) => {
        // The index picks the colour, so counts must follow the order of categoryColors. Counts of
        // 1 and 7 round to 13% and 88%; flexShrink absorbs the excess and the gaps.
        const color = categoryColors[category];
        return count > 0 ? (
          <View
            key={String(category)}
            style={{
              width: `${Math.round((count / sum) * 100)}%`,
              flexShrink: 1,
              backgroundColor: color && colors[color],
            }}
          />
        ) : null;
      })}
    </HStack>
  );
}
