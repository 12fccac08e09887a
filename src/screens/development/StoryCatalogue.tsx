import { lazy, Suspense } from 'react';
import { type CatalogueProps, textFontLoaded } from '@/design-system';
import { loadAppStories } from '../stories/loadStories';

const Catalogue = lazy(async () => {
  const [{ Catalogue: DesignSystem }, stories] = await Promise.all([
    import('@/design-system/stories/Catalogue'),
    loadAppStories(),
    // Without the font, texts show in the browser's own.
    textFontLoaded.catch(() => {}),
  ]);
  return {
    default: (props: CatalogueProps) => <DesignSystem stories={stories} {...props} />,
  };
});

/** Every component of the design system, and the app's pages and pictures. Nothing of it is loaded before it is drawn. */
export const StoryCatalogue = (props: CatalogueProps) => (
  <Suspense fallback={null}>
    <Catalogue {...props} />
  </Suspense>
);
