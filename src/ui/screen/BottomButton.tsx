import type { ComponentProps } from 'react';
import type { ViewStyle } from 'react-native';
import {
  AnimatedBottomContainer,
  Button,
  createViewStyle,
  Stack,
  selectAndroidOrIOS,
  useTheme,
} from '@/design-system';

export interface BottomButtonProps extends ComponentProps<typeof Button> {
  justifyContent?: ViewStyle['justifyContent'];
}

/** Long labels take a second line. */
const growing = createViewStyle({ height: 'auto', minHeight: 40 });

/** A footer with one button. */
export function BottomButton({ justifyContent, ...button }: BottomButtonProps) {
  const { spacing } = useTheme();
  return (
    <AnimatedBottomContainer>
      <Stack
        variant={selectAndroidOrIOS('row', 'column')}
        justifyContent={justifyContent}
        style={{ margin: spacing(3) }}
      >
        <Button variant="filled" numberOfLines={2} style={growing} {...button} />
      </Stack>
    </AnimatedBottomContainer>
  );
}
