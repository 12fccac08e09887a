import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatedBottomContainer, Button, Stack, selectAndroidOrIOS, useTheme } from '@/design-system';

export interface BottomButtonProps extends ComponentProps<typeof Button> {
  justifyContent?: ViewStyle['justifyContent'];
  containerStyle?: StyleProp<ViewStyle>;
  /** Beside the button, on iPhones above it. */
  leftDetail?: ReactNode;
}

/** A footer with one button. */
export function BottomButton({ justifyContent, containerStyle, leftDetail, ...button }: BottomButtonProps) {
  const { spacing } = useTheme();
  return (
    <AnimatedBottomContainer>
      <Stack
        variant={selectAndroidOrIOS('row', 'column')}
        justifyContent={justifyContent}
        style={[{ margin: spacing(3) }, containerStyle]}
      >
        {leftDetail}
        <Button variant="filled" {...button} />
      </Stack>
    </AnimatedBottomContainer>
  );
}
