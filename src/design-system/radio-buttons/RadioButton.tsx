/*
 * Puts a radio button's circle beside an optional label that can be pressed as well. Both parts
 * share `onPress` and `enabled`, and the remaining props go to the circle.
 */
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';
import { Typography } from '../typography/Typography';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import {
  RadioButtonCircleTouchable,
  type RadioButtonCircleTouchableProps,
} from './RadioButtonCircleTouchable';

export interface RadioButtonProps extends RadioButtonCircleTouchableProps {
  label?: string;
}

const centered = createViewStyle({ justifyContent: 'center', flexShrink: 1 });

/** Marks one choice among several. The owner keeps the choice. */
export function RadioButton({ label, onPress, enabled = true, ...circleProps }: RadioButtonProps) {
  // The circle carries the label for screen readers, so the visible text is hidden from them and
  // its touchable isn't accessible. Otherwise they would come upon the same choice twice. An empty
  // label counts as none.
  return (
    <HStack>
      <RadioButtonCircleTouchable
        onPress={onPress}
        enabled={enabled}
        aria-label={label || undefined}
        {...circleProps}
      />
      {label ? (
        <TouchableWithoutFeedback accessible={false} onPress={onPress} enabled={enabled} style={centered}>
          <Typography aria-hidden textColor={enabled ? 'primary' : 'disabled'}>
            {label}
          </Typography>
        </TouchableWithoutFeedback>
      ) : null}
    </HStack>
  );
}
RadioButton.displayName = 'RadioButton';
