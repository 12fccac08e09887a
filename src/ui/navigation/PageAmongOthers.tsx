import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { CoveredPage } from './CoveredPage';
import { TouchGate } from './TouchGate';
import { useSettled } from './useSettled';

/** A page of a stack or a tab, which others can cover. The second tap on the button that closed them is not for it. */
export function PageAmongOthers({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <TouchGate isOpen={useSettled(isFocused, true)}>
      <CoveredPage isCovered={!isFocused}>{children}</CoveredPage>
    </TouchGate>
  );
}
