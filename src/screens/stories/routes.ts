import type { Pages } from '@/ui/navigation/Pages';

export type StoryRoutes = {
  TestScreen: undefined;
};

export const storyPages: Pages<StoryRoutes> = {
  TestScreen: { load: () => import('./TestScreen') },
};
