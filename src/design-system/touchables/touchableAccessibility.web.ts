import type { KeyboardEvent } from 'react';
import type { TouchableAccessibility } from './touchableAccessibility';

export type { TouchableAccessibility } from './touchableAccessibility';

// The space, which browsers ignore, keeps react-native-web from making a <button>, which could hold no other.
const BUTTON = 'button ';

export const touchableAccessibility = ({
  accessible = true,
  role,
  'aria-valuetext': _,
  ...states
}: TouchableAccessibility): object => ({
  ...(accessible && states),
  role: accessible ? (role ?? BUTTON) : 'none',
  tabIndex: accessible && !states['aria-disabled'] ? 0 : -1,
  onKeyDown: keepSpaceFromScrolling,
});

function keepSpaceFromScrolling(event: KeyboardEvent) {
  if (event.key === ' ' && event.target === event.currentTarget) event.preventDefault();
}
