/*
 * Looks up a story by its id and draws it under its title in a scroll view, padded to stay clear
 * of the screen's safe areas.
 */
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { createViewStyle } from '../utilities/createStyle';
import type { StoryEntry } from './StoryEntry';

const filling = createViewStyle({ flex: 1 });

/** One story, with the whole screen for itself. */
export function SingleStory({ id, entries }: { id: string; entries: readonly StoryEntry[] }) {
  const { tokens, spacing } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  // The first match wins if an id occurs twice. Without a match this is undefined: the heading
  // then names the unknown id and nothing is drawn below it, so a mistyped id in the address does
  // not throw.
  const entry = entries.find((candidate) => candidate.id === id);
  return (
    <ScrollView
      testID={`story-${id}`}
      style={[filling, { backgroundColor: tokens['md.sys.color.background'] }]}
      contentContainerStyle={{
        paddingTop: top + spacing(2),
        paddingBottom: bottom + spacing(2),
        paddingHorizontal: spacing(2),
        gap: spacing(1.5),
      }}
    >
      <Typography variant="titleSmall" textColor="secondary" role="heading">
        {entry?.title ?? `There is no story “${id}”.`}
      </Typography>
      {entry?.render()}
    </ScrollView>
  );
}
