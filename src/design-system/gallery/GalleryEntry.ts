import type { ReactNode } from 'react';

/** One component, or one side of it, as the gallery shows it. */
export interface GalleryEntry {
  readonly id: string;
  readonly title: string;
  readonly group: string;
  readonly render: () => ReactNode;
}
