import type { ViewProps } from 'react-native';

/** What a touch target tells a screen reader. */
export type TouchableAccessibility = Pick<
  ViewProps,
  'accessible' | 'role' | 'aria-label' | 'aria-checked' | 'aria-selected' | 'aria-expanded' | 'aria-disabled'
>;

/** The phones' gesture button is a bare native view, which knows no ARIA names. */
export const touchableAccessibility = (props: TouchableAccessibility): object => ({
  accessible: props.accessible,
  accessibilityRole: props.role === undefined ? 'button' : undefined,
  role: props.role,
  accessibilityLabel: props['aria-label'],
  accessibilityState: {
    checked: props['aria-checked'],
    selected: props['aria-selected'],
    expanded: props['aria-expanded'],
    disabled: props['aria-disabled'],
  },
});
