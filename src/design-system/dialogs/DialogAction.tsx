import { Button, type ButtonProps } from '../buttons/Button';
import { useTheme } from '../theme/ThemeContext';
import { withinParent } from '../utilities/shrinking';

export interface DialogActionProps extends ButtonProps {
  isWarning?: boolean;
}

export function DialogAction({ isWarning = false, ...buttonProps }: DialogActionProps) {
  const { tokens } = useTheme();
  const color = tokens[isWarning ? 'md.sys.color.error' : 'md.sys.color.primary'];
  return <Button textStyle={{ color }} style={withinParent} {...buttonProps} />;
}
DialogAction.displayName = 'DialogAction';
