import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { createViewStyle, SnackBarFloating } from '@/design-system';

const box = createViewStyle({ minHeight: 68 });

/** A message that stays as long as what it tells. */
export const SnackBarWrapped = (snackBarProps: ComponentProps<typeof SnackBarFloating>) => (
  <View pointerEvents="box-none" style={box}>
    <SnackBarFloating {...snackBarProps} />
  </View>
);
