import type { ComponentProps } from 'react';
import { AnimatedBottomContainer, selectAndroidOrIOS, useTheme, VStack } from '@/design-system';
import { testIds } from '../testIds';
import { BottomButton, type BottomButtonProps } from './BottomButton';

/** A footer with several buttons, one above the other. Its page has the `LARGE_FOOTER_HEIGHT`. */
export function BottomButtonsContainer(columnProps: ComponentProps<typeof VStack>) {
  const { spacing } = useTheme();
  return (
    <AnimatedBottomContainer>
      <VStack
        alignItems={selectAndroidOrIOS('center', 'stretch')}
        spacing={spacing(2)}
        paddingTop={spacing(2)}
        paddingHorizontal={spacing(2)}
        paddingBottom={spacing(3)}
        {...columnProps}
      />
    </AnimatedBottomContainer>
  );
}

/** The footer of a page on which something went wrong. */
export function WarningButton({ disabled = false, ...buttonProps }: BottomButtonProps) {
  const { tokens } = useTheme();
  const colors = {
    backgroundColor: tokens['md.sys.color.error-container'],
    textStyle: { color: tokens['md.sys.color.on-error-container'] },
  };
  return (
    <BottomButton
      justifyContent="center"
      testID={testIds.button.retry}
      disabled={disabled}
      {...(!disabled && colors)}
      {...buttonProps}
    />
  );
}

/** The footer of a page on which all went well. */
export function SuccessButton(buttonProps: BottomButtonProps) {
  const { tokens } = useTheme();
  return (
    <BottomButton
      justifyContent="center"
      testID={testIds.button.finish}
      backgroundColor={tokens['md.sys.color.secondary']}
      textStyle={{ color: tokens['md.sys.color.on-secondary'] }}
      {...buttonProps}
    />
  );
}
