import camelCase from 'lodash/camelCase';
import type { StoryEntry } from '@/design-system';

/** What the catalogue of the design system shows beside its own. */
export async function loadAppStories(): Promise<StoryEntry[]> {
  const modules = await Promise.all([
    import('@/ui/stories/pages'),
    import('@/ui/stories/results'),
    import('@/ui/stories/rows'),
    import('@/ui/stories/parts'),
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
  return modules.flatMap((module) => Object.values<readonly StoryEntry[]>(module)).flat();
}

/** A story as it is found in the list of all. */
export interface Story {
  group: string;
  name: string;
  storyId: string;
  entry: StoryEntry;
}

/** The ids of the app's own are a group and a name. */
function storyOf(entry: StoryEntry): Story {
  const [group = '', name] = entry.id.split('.');
  const place = name ? { group, name } : { group: camelCase(entry.group), name: camelCase(entry.id) };
  return { ...place, storyId: `${place.group}.${place.name}`, entry };
}

/** Every component by group and name. Nothing of it is loaded before somebody asks. */
export async function loadStories(): Promise<Story[]> {
  const [{ storyEntries }, own] = await Promise.all([
    import('@/design-system/stories/storyEntries'),
    loadAppStories(),
  ]);
  return [...storyEntries, ...own]
    .map(storyOf)
    .sort((a, b) => a.group.localeCompare(b.group) || a.name.localeCompare(b.name));
}
