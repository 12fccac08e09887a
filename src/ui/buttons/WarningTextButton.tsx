/*
 * Draws a centred text button in the theme's error colour. The caller's styles come last in their
 * lists and win, and its other props can replace the variant and the test ID.
 */
import type { ComponentProps } from 'react';
import { Button, useDrawnColors } from '@/design-system';
import { testIds } from '../testIds';

/** Takes something away: a target, a connection. */
export function WarningTextButton({ style, textStyle, ...buttonProps }: ComponentProps<typeof Button>) {
  const tokens = useDrawnColors();
  return (
    <Button
      variant="text"
      testID={testIds.button.reset}
      textStyle={[{ color: tokens['md.sys.color.error'] }, textStyle]}
      style={[{ alignSelf: 'center' }, style]}
      {...buttonProps}
    />
  );
}
