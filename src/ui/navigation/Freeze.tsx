import { createContext, type ReactNode, Suspense, use, useLayoutEffect, useState } from 'react';
import { type Theme, useTheme } from '@/design-system';

// biome-ignore lint/suspicious/noThenProperty: a real promise would remember every page that it ever held back
const never: PromiseLike<never> = { then: () => never };
/** Marked as React marks a promise that has come true: nobody waits for it. */
const already = Object.assign(Promise.resolve(), { status: 'fulfilled' as const, value: undefined });
const Unchanging = createContext(null);

interface FreezeProps {
  freeze: boolean;
  children: ReactNode;
}

/**
 * What is frozen hears of a new context only if the view that holds it back reads a context itself: React looks for
 * changes above that view no further than to where it has looked before, unless the view depends on one. It waits by
 * `use`: after a promise that is thrown React tries again, and two frozen views would have it do so for ever. React takes
 * it for a mistake if a view that has waited so no longer calls `use` when it is drawn.
 */
function Holding({ freeze, children }: FreezeProps) {
  use(Unchanging);
  use(freeze ? never : already);
  return children;
}

/**
 * Views that are hidden and not drawn anew. Once they thaw, they are drawn with all that has changed. A new theme thaws
 * those that were seen before for a moment: a frozen view within another would miss it.
 */
export function Freeze({ freeze, children }: FreezeProps) {
  const theme = useTheme();
  const [drawn, setDrawn] = useState<Theme | null>(freeze ? null : theme);
  useLayoutEffect(() => setDrawn((last) => (freeze && last === null ? null : theme)), [freeze, theme]);
  const isOutdated = drawn !== null && drawn !== theme;
  return (
    <Suspense>
      <Holding freeze={freeze && !isOutdated}>{children}</Holding>
    </Suspense>
  );
}
