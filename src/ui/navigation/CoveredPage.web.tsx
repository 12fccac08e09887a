import { type ComponentRef, type ReactNode, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { createViewStyle } from '@/design-system';
import { Freeze } from './Freeze';

interface CoveredPageProps {
  isCovered: boolean;
  children: ReactNode;
}

const filling = createViewStyle({ flex: 1 });

/**
 * A page that others cover isn't drawn anew. Its rows have no height there, so that a list would draw all of them. Whoever
 * comes back finds the focus where it was.
 */
export function CoveredPage({ isCovered, children }: CoveredPageProps) {
  const page = useRef<ComponentRef<typeof View>>(null);
  /** What had the focus last. */
  const place = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (isCovered) return;
    tellScrollOffsets(page.current as unknown as Element);
    if (document.activeElement === document.body) place.current?.focus({ preventScroll: true });
  }, [isCovered]);
  return (
    <View
      ref={page}
      style={filling}
      onFocus={({ target }) => {
        place.current = target as unknown as HTMLElement;
      }}
    >
      <Freeze freeze={isCovered}>{children}</Freeze>
    </View>
  );
}

/**
 * What scrolls hears of its last movement a moment after it, and is told 0 if the page has been covered meanwhile. The
 * browser brings it back to where it was without a word.
 */
function tellScrollOffsets(page: Element): void {
  for (const element of page.querySelectorAll('*')) {
    if (element.scrollTop > 0 || element.scrollLeft > 0) element.dispatchEvent(new Event('scroll'));
  }
}
