import { lazy, Suspense } from 'react';
import type { CatalogueProps } from '@/design-system/stories/Catalogue';
import type { StoryEntry } from '@/design-system/stories/StoryEntry';
import { textFontLoaded } from '@/design-system/typography/textFont';

const loadStories = () =>
  Promise.all([
    import('./pages'),
    import('./results'),
    import('./rows'),
    import('./dashboard'),
    import('./inputs'),
    import('./controls'),
    import('./switches'),
    import('./ports'),
    import('./switchDrawings'),
    import('./pictures'),
  ]);

const Catalogue = lazy(async () => {
  const [{ Catalogue: DesignSystem }, modules] = await Promise.all([
    import('@/design-system/stories/Catalogue'),
    loadStories(),
    // Without the font, texts show in the browser's own.
    textFontLoaded.catch(() => {}),
  ]);
  const stories = modules.flatMap((module) => Object.values<readonly StoryEntry[]>(module)).flat();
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
