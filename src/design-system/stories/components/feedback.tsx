/*
 * Puts the feedback form in the catalogue below a shortcut icon, which takes its colour from the
 * tokens of the current theme and so follows whichever theme surrounds the page.
 */
import { Feedback } from '../../feedback/Feedback';
import { useTheme } from '../../theme/ThemeContext';
import { VStack } from '../../utilities/Stack';
import { ShortcutIcon } from '../ShortcutIcon';
import type { StoryEntry } from '../StoryEntry';

function FeedbackForm() {
  const { tokens } = useTheme();
  return (
    <VStack>
      <ShortcutIcon width={40} height={40} color={tokens['md.sys.color.primary']} />
      <Feedback context="catalogue" />
    </VStack>
  );
}

export const feedback: readonly StoryEntry[] = [
  { id: 'feedback', title: 'Feedback form', group: 'Inputs', render: () => <FeedbackForm /> },
];
