import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeContext';
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';
import { createViewStyle } from '../utilities/createStyle';

export interface SheetScrimProps {
  /** Where the sheet is on its way from closed, -1, to its first height, 0. */
  animatedIndex: SharedValue<number>;
  isOpen: boolean;
  onPress: () => void;
}

const filling = createViewStyle({ flex: 1 });

/** Dims what lies behind a sheet. A press on it closes the sheet. */
export function SheetScrim({ animatedIndex, isOpen, onPress }: SheetScrimProps) {
  const { tokens } = useTheme();
  const opacity = tokens['md.custom.scrim.opacity'];
  const shade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, opacity], 'clamp'),
  }));
  return (
    <Animated.View
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { backgroundColor: tokens['md.ref.palette.neutral0'] }, shade]}
    >
      <TouchableWithoutFeedback accessible={false} onPress={onPress} style={filling} />
    </Animated.View>
  );
}
