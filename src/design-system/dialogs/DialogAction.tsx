import { Button, type ButtonProps } from '../buttons/Button';
import { useTheme } from '../theme/ThemeContext';
import { textColors } from '../typography/textColors';
import { createViewStyle } from '../utilities/createStyle';

export interface DialogActionProps extends ButtonProps {
  isWarning?: boolean;
}

const growing = createViewStyle({ height: 'auto', minHeight: 40 });

/** Its label is never cut off: who can't read it can't answer. */
export function DialogAction({ isWarning = false, ...buttonProps }: DialogActionProps) {
  const color = textColors(useTheme())[isWarning ? 'error' : 'accent'];
  return <Button textStyle={{ color }} style={growing} numberOfLines={0} {...buttonProps} />;
}
DialogAction.displayName = 'DialogAction';
