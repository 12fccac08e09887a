import { createContext, useContext, useLayoutEffect } from 'react';
import type { ViewProps } from 'react-native';

/** What a switch, a checkbox or a radio button is, and how it stands. */
export interface ControlState {
  role: 'switch' | 'checkbox' | 'radio';
  'aria-checked': boolean | 'mixed';
}

/** A touch target around a control, such as the row of a switch. */
export interface SurroundingTarget {
  enabled: boolean;
  /** Takes on the role and the state of the control. */
  speakFor: (control?: ControlState) => void;
}

const TargetContext = createContext<SurroundingTarget | undefined>(undefined);
const LabelContext = createContext<string | undefined>(undefined);

export const ControlTarget = TargetContext.Provider;

/** What a row says, which names the control in it to screen readers. */
export const ControlName = LabelContext.Provider;

/** Whether a view lies in a row or a touch target, whose texts say what it shows. */
export function useIsSpokenFor(): boolean {
  const rowLabel = useContext(LabelContext);
  const target = useContext(TargetContext);
  return rowLabel !== undefined || target !== undefined;
}

export interface ControlAccessibility extends ControlState {
  disabled: boolean;
  /** The control's own name. */
  label?: string;
}

/**
 * What a control tells screen readers. In a touch target it is silent and the target speaks for both, since a
 * press on either does the same. A control that does something else there needs a name of its own.
 */
export function useControlAccessibility({
  role,
  'aria-checked': checked,
  disabled,
  label,
}: ControlAccessibility): Pick<
  ViewProps,
  'accessible' | 'importantForAccessibility' | 'role' | 'aria-checked' | 'aria-disabled' | 'aria-label'
> {
  const rowLabel = useContext(LabelContext);
  const target = useContext(TargetContext);
  const speakFor = !label && (target?.enabled || disabled) ? target?.speakFor : undefined;
  useLayoutEffect(() => {
    speakFor?.({ role, 'aria-checked': checked });
    return () => speakFor?.();
  }, [speakFor, role, checked]);

  // Android's screen reader would stop at whatever takes a press, whatever "accessible" says.
  if (speakFor) return { accessible: false, importantForAccessibility: 'no' };
  return {
    accessible: true,
    role,
    'aria-checked': checked,
    'aria-disabled': disabled,
    'aria-label': label || rowLabel,
  };
}
