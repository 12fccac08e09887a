import type { ReactNode } from 'react';

/** One component, or one side of it, as the catalogue shows it. */
export interface StoryEntry {
  readonly id: string;
  readonly title: string;
  readonly group: string;
  readonly render: () => ReactNode;
  /** Marked in the list. */
  readonly isNew?: boolean;
  /** Where stories are browsed one by one, this one has the whole screen: no frame and no title. */
  readonly headerShown?: false;
}
