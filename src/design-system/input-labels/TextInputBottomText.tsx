/*
 * Draws the small text under a field and, for an error, also hands it to the announcement hook.
 */
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import type { TextColorRole } from '../typography/textColors';

export interface TextInputBottomTextProps {
  /** An empty text keeps the line's room; without one, nothing is drawn. */
  supportingText?: string | null;
  /**
   * While set, it overrides textColor with the error colour.
   */
  error?: boolean;
  textColor?: TextColorRole;
}

/** The line below a text field. */
export function TextInputBottomText({ supportingText, error = false, textColor }: TextInputBottomTextProps) {
  const { spacing } = useTheme();
  // Must come before the early return, since a hook has to run on every render even when there is
  // no text.
  useAnnouncement(error && supportingText);
  if (supportingText === undefined || supportingText === null) return null;
  return (
    <Typography
      variant="bodySmall"
      textColor={error ? 'error' : textColor}
      style={{ paddingHorizontal: spacing(2), minHeight: spacing(2) }}
    >
      {supportingText}
    </Typography>
  );
}
TextInputBottomText.displayName = 'TextInputBottomText';
