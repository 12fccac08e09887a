import { lazy, Suspense } from 'react';
import { textFontLoaded } from '../typography/textFont';
import type { CatalogueProps } from './Catalogue';

const Catalogue = lazy(async () => {
  const [module] = await Promise.all([
    import('./Catalogue'),
    // Without the font, texts show in the browser's own.
    textFontLoaded.catch(() => {}),
  ]);
  return { default: module.Catalogue };
});

/** Every component of the design system, to look at and to try. Nothing of it is loaded before it is drawn. */
export const StoryCatalogue = (props: CatalogueProps) => (
  <Suspense fallback={null}>
    <Catalogue {...props} />
  </Suspense>
);
