/*
 * Draws the chosen value and an arrow in the container of an input field, and reports a press. It
 * holds no state and doesn't know the choices: the caller passes the value and does the opening in
 * `onPress`, for which the `open` function of a MenuView fits.
 */
import { InputContainer } from '../inputs/InputContainer';
import { TrailingIcon } from '../inputs/TrailingIcon';
import { useTheme } from '../theme/ThemeContext';
import { Touchable } from '../touchables/Touchable';
import { Typography } from '../typography/Typography';
import { shrinking } from '../utilities/shrinking';

export interface DropdownButtonProps {
  value: string;
  onPress: () => void;
}

/** Looks like a field, and opens a menu of choices. */
export function DropdownButton({ value, onPress }: DropdownButtonProps) {
  const { tokens, spacing } = useTheme();
  // `space-between` keeps the value and the arrow at opposite ends, and a long value is held to
  // one line.
  return (
    <Touchable onPress={onPress} underlayColor={tokens['md.sys.color.on-surface']}>
      <InputContainer style={{ paddingLeft: spacing(2), justifyContent: 'space-between' }}>
        <Typography variant="bodyLarge" numberOfLines={1} style={shrinking}>
          {value}
        </Typography>
        <TrailingIcon icon="ui/arrowExpand" color={tokens['md.sys.color.on-surface']} />
      </InputContainer>
    </Touchable>
  );
}
DropdownButton.displayName = 'DropdownButton';
