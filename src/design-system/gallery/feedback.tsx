/*
 * Offers the feedback form to the gallery, below an icon in the primary colour. `Feedback` throws
 * without a store, so the gallery needs a `FeedbackStoreContext` above it to draw this entry.
 */
import { Feedback } from '../feedback/Feedback';
import { ShortcutIcon } from '../stories/ShortcutIcon';
import { useTheme } from '../theme/ThemeContext';
import { VStack } from '../utilities/Stack';
import type { GalleryEntry } from './GalleryEntry';

function FeedbackForm() {
  const { tokens } = useTheme();
  return (
    <VStack>
      <ShortcutIcon width={40} height={40} color={tokens['md.sys.color.primary']} />
      <Feedback context="catalogue" />
    </VStack>
  );
}

export const feedback: readonly GalleryEntry[] = [
  { id: 'feedback', title: 'Feedback form', group: 'Inputs', render: () => <FeedbackForm /> },
];
