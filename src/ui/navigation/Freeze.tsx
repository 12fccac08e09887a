import { createContext, type ReactNode, Suspense, use } from 'react';

// biome-ignore lint/suspicious/noThenProperty: a real promise would remember every page that it ever held back
const never = { then() {} };
const Unchanging = createContext(null);

interface FreezeProps {
  freeze: boolean;
  children: ReactNode;
}

/**
 * What is frozen hears of a new context, such as the theme, only if the view that holds it back reads a context itself:
 * React looks for changes above that view no further than to where it has looked before, unless the view depends on one.
 */
function Holding({ freeze, children }: FreezeProps) {
  use(Unchanging);
  if (freeze) throw never;
  return children;
}

/** Views that are hidden and not drawn anew. Once they thaw, they are drawn with all that has changed. */
export const Freeze = (props: FreezeProps) => (
  <Suspense>
    <Holding {...props} />
  </Suspense>
);
