import type { ReactNode } from 'react';

/** How much a row holds, which decides its height. */
export type LineClass = 'one' | 'two' | 'three';

/** A second line that may wrap once counts as two lines. */
export function lineClass(secondary: ReactNode, secondaryLines?: number): LineClass {
  if (secondaryLines === 2) return 'three';
  return secondary ? 'two' : 'one';
}
