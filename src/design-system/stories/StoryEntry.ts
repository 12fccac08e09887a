import type { ReactNode } from 'react';

/** One component, or one side of it, as the catalogue shows it. */
export interface StoryEntry {
  readonly id: string;
  readonly title: string;
  readonly group: string;
  readonly render: () => ReactNode;
}
