import { lazy, Suspense } from 'react';
import { type CatalogueProps, type StoryEntry, textFontLoaded } from '@/design-system';

const loadStories = () =>
  Promise.all([
    import('@/ui/stories/pages'),
    import('@/ui/stories/results'),
    import('@/ui/stories/rows'),
    import('@/ui/stories/dashboard'),
    import('@/ui/stories/inputs'),
    import('@/ui/stories/controls'),
    import('@/ui/stories/switches'),
    import('@/ui/stories/ports'),
    import('@/ui/stories/switchDrawings'),
    import('@/ui/stories/pictures'),
    import('../device/stories'),
    import('../ota/stories'),
    import('../migration/stories'),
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
