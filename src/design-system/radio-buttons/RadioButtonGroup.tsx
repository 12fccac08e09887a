/*
 * Turns a list of options into radio buttons inside one element with the radiogroup role. The
 * choice stays with the owner: a press only calls `onValueChange`, and the mark moves once a new
 * `value` comes in.
 */
import { type StackProps, VStack } from '../utilities/Stack';
import { RadioButton } from './RadioButton';

interface RadioButtonOption<Value> {
  label: string;
  value: Value;
}

export interface RadioButtonGroupProps<Value> extends Omit<StackProps, 'children'> {
  /** A plain text is its own label and value. */
  options: readonly (RadioButtonOption<Value> | (Value & string))[];
  /**
   * Compared with `===`, so an object must be the very one in the options.
   */
  value?: Value;
  onValueChange: (value: Value) => void;
}

/** A radio button for each option, one below the other. */
export function RadioButtonGroup<Value>({
  options,
  value: chosen,
  onValueChange,
  ...stackProps
}: RadioButtonGroupProps<Value>) {
  return (
    <VStack role="radiogroup" {...stackProps}>
      {options.map((option) => {
        // The text 'Daily' becomes label 'Daily' with value 'Daily'. The label is also the React
        // key, so two options must not share one.
        const { label, value } = typeof option === 'string' ? { label: option, value: option } : option;
        return (
          <RadioButton
            key={label}
            label={label}
            selected={value === chosen}
            onPress={() => onValueChange(value)}
          />
        );
      })}
    </VStack>
  );
}
RadioButtonGroup.displayName = 'RadioButtonGroup';
