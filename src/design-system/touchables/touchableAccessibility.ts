import type { ViewProps } from 'react-native';

/** What a touch target tells a screen reader. */
export interface TouchableAccessibility extends AriaStates {
  /** The id of a text in the target that a browser reads after its name, as phones do with "aria-valuetext". */
  'aria-describedby'?: string;
}

type AriaStates = Pick<
  ViewProps,
  | 'accessible'
  | 'role'
  | 'aria-label'
  | 'aria-busy'
  | 'aria-checked'
  | 'aria-disabled'
  | 'aria-expanded'
  | 'aria-selected'
  | 'aria-valuetext'
>;

/** The phones' gesture button is a bare native view, which knows no ARIA names. */
export const touchableAccessibility = (props: TouchableAccessibility): object => ({
  accessible: props.accessible,
  // Android's screen reader would stop at any gesture button, whatever "accessible" says.
  importantForAccessibility: props.accessible ? 'auto' : 'no',
  accessibilityRole: props.role === undefined ? 'button' : undefined,
  role: props.role,
  accessibilityLabel: props['aria-label'],
  accessibilityState: {
    busy: props['aria-busy'],
    checked: props['aria-checked'],
    disabled: props['aria-disabled'],
    expanded: props['aria-expanded'],
    selected: props['aria-selected'],
  },
  accessibilityValue: props['aria-valuetext'] === undefined ? undefined : { text: props['aria-valuetext'] },
});
