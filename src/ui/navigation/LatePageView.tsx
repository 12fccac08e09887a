import { useEffect, useState } from 'react';
import { launchScreen } from '@/platform/launchScreen';
import type { LatePage } from './LatePage';
import { PageLoader } from './PageLoader';

/** Shows a page once its code is there. What keeps it from coming is thrown to the nearest error page. */
export function LatePageView({ page }: { page: LatePage }) {
  const [Page, setPage] = useState(() => page.component);
  const [failure, setFailure] = useState<{ error: unknown }>();
  useEffect(() => {
    // The app starts with such a page, too.
    if (Page) return launchScreen.end();
    page.load().then(
      (component) => setPage(() => component),
      (error) => setFailure({ error }),
    );
  }, [Page, page]);
  if (failure) throw failure.error;
  return Page ? <Page /> : <PageLoader />;
}
