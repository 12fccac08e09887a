import type { TextInputProps } from 'react-native';

type Listeners = Pick<TextInputProps, 'onBlur' | 'onEndEditing'>;

/** The listeners that tell when a person has finished with a text field. */
export const endEditingProps = (listeners: Listeners): Listeners => listeners;
