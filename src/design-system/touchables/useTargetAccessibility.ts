import { useMemo, useState } from 'react';
import type { ControlState, SurroundingTarget } from '../accessibility/controlAccessibility';
import { type TouchableAccessibility, touchableAccessibility } from './touchableAccessibility';

interface TargetAccessibility extends TouchableAccessibility {
  enabled: boolean;
}

/** What a touch target tells screen readers. It speaks for a control in it, which finds it as `target`. */
export function useTargetAccessibility({
  accessible,
  enabled,
  role,
  'aria-checked': checked,
  'aria-disabled': disabled = !enabled,
  ...aria
}: TargetAccessibility) {
  const [control, speakFor] = useState<ControlState>();
  const target = useMemo(
    (): SurroundingTarget | undefined => (accessible ? { enabled, speakFor } : undefined),
    [accessible, enabled],
  );
  const accessibility = touchableAccessibility({
    ...aria,
    role: role ?? control?.role,
    'aria-checked': checked ?? control?.['aria-checked'],
    'aria-disabled': disabled,
    accessible,
  });
  return { target, accessibility };
}
