import type { KeyboardEvent } from 'react';
import type { TouchableAccessibility } from './touchableAccessibility';

export type { TouchableAccessibility } from './touchableAccessibility';

/**
 * The space, which browsers ignore, keeps react-native-web from making a <button>: that could hold no other, and would
 * answer Enter with a click, after the gesture has answered the key.
 */
const BUTTON = 'button ';

export const touchableAccessibility = ({
  accessible = true,
  role = 'button',
  'aria-valuetext': _,
  ...states
}: TouchableAccessibility): object => ({
  ...(accessible && states),
  role: accessible ? (role === 'button' ? BUTTON : role) : 'none',
  tabIndex: accessible && !states['aria-disabled'] ? 0 : -1,
  onKeyDown: keepSpaceFromScrolling,
});

function keepSpaceFromScrolling(event: KeyboardEvent) {
  if (event.key === ' ' && event.target === event.currentTarget) event.preventDefault();
}
