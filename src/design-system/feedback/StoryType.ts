/**
 * Names the kinds of story and builds a story's name from kind, context and title: a bug from
 * `Linvo` titled `Lamp FLICKERS` becomes `fix(linvo): lamp flickers`.
 */
export const StoryType = { feature: 'feature', bug: 'bug', chore: 'chore' } as const;
export type StoryType = (typeof StoryType)[keyof typeof StoryType];

const labels: Record<StoryType, string> = { feature: 'feat', bug: 'fix', chore: 'chore' };

/** The word that begins the name of a story. */
export const storyTypeLabel = (type: StoryType): string => labels[type];

export const storyName = (type: StoryType, context: string, title: string): string =>
  `${storyTypeLabel(type)}(${context.toLowerCase()}): ${title.toLowerCase()}`;
