import { lazy, Suspense } from 'react';
import type { CatalogueProps } from '@/design-system/stories/Catalogue';
import { textFontLoaded } from '@/design-system/typography/textFont';

const Catalogue = lazy(async () => {
  const [{ Catalogue: DesignSystem }, { pages }, { rows }, { controls }, { pictures }] = await Promise.all([
    import('@/design-system/stories/Catalogue'),
    import('./pages'),
    import('./rows'),
    import('./controls'),
    import('./pictures'),
    // Without the font, texts show in the browser's own.
    textFontLoaded.catch(() => {}),
  ]);
  return {
    default: (props: CatalogueProps) => (
      <DesignSystem stories={[...pages, ...rows, ...controls, ...pictures]} {...props} />
    ),
  };
});

/** Every component of the design system, and the app's pages and pictures. Nothing of it is loaded before it is drawn. */
export const StoryCatalogue = (props: CatalogueProps) => (
  <Suspense fallback={null}>
    <Catalogue {...props} />
  </Suspense>
);
