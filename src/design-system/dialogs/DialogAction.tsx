/*
 * A dialog's button with its text in the accent colour, or in the error colour for a warning.
 */
import { Button, type ButtonProps } from '../buttons/Button';
import { useTheme } from '../theme/ThemeContext';
import { textColors } from '../typography/textColors';

export interface DialogActionProps extends ButtonProps {
  isWarning?: boolean;
}

export function DialogAction({ isWarning = false, ...buttonProps }: DialogActionProps) {
  // A textStyle from the caller replaces this colour.
  const color = textColors(useTheme())[isWarning ? 'error' : 'accent'];
  return <Button textStyle={{ color }} {...buttonProps} />;
}
DialogAction.displayName = 'DialogAction';
