/*
 * Draws the small secondary-coloured caption of an input, followed by an asterisk in the primary
 * colour if the input is required. The asterisk is nested in the caption's text, so it flows on
 * the same line.
 */
import { useDrawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { Typography, type TypographyProps } from '../typography/Typography';
import { isAndroid } from '../utilities/platform';

export interface InputLabelProps extends Omit<TypographyProps, 'children'> {
  /** Without one, nothing is drawn. */
  label?: string | null;
  /** Marks the input with an asterisk. */
  required?: boolean;
}

/** The caption above an input. */
export function InputLabel({ label, required = false, style, ...textProps }: InputLabelProps) {
  const { spacing } = useTheme();
  const tokens = useDrawnColors();
  // Stands after the hooks, which must run on every render. An empty string passes this test and
  // is still drawn.
  if (label === undefined || label === null) return null;
  return (
    <Typography
      variant="bodySmall"
      textColor="secondary"
      style={[isAndroid && { paddingBottom: spacing(0.5) }, style]}
      {...textProps}
    >
      {label}
      {required ? <Typography style={{ color: tokens['md.sys.color.primary'] }}> *</Typography> : null}
    </Typography>
  );
}
InputLabel.displayName = 'InputLabel';
