import type { TextInputProps } from 'react-native';

type Listeners = Pick<TextInputProps, 'onBlur' | 'onEndEditing'>;
type EndEvent = Parameters<NonNullable<Listeners['onEndEditing']>>[0];

/** Browsers have no such event of their own: editing ends when the field loses the focus. */
export const endEditingProps = ({ onBlur, onEndEditing }: Listeners): Listeners => ({
  onBlur(event) {
    onBlur?.(event);
    onEndEditing?.(event as unknown as EndEvent);
  },
});
