/*
 * Sets a filled button with a margin into the animated container at the bottom of a page.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatedBottomContainer, Button, Stack, selectAndroidOrIOS, useTheme } from '@/design-system';

export interface BottomButtonProps extends ComponentProps<typeof Button> {
  /**
   * Works along the stack's direction: sideways on Android, where it is a row, but up and down on
   * iOS, where it is a column.
   */
  justifyContent?: ViewStyle['justifyContent'];
  /**
   * Applied after the margin, so it can replace it.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A footer with one button. */
export function BottomButton({ justifyContent, containerStyle, ...button }: BottomButtonProps) {
  const { spacing } = useTheme();
  return (
    <AnimatedBottomContainer>
      <Stack
        variant={selectAndroidOrIOS('row', 'column')}
        justifyContent={justifyContent}
        style={[{ margin: spacing(3) }, containerStyle]}
      >
        <Button variant="filled" {...button} />
      </Stack>
    </AnimatedBottomContainer>
  );
}
