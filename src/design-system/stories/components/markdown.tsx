/*
 * Renders a sample help page through MarkdownView, covering headings, emphasis, numbered and
 * bulleted lists, a divider and a picture.
 */
import { MarkdownView } from '../../markdown/MarkdownView';
import type { StoryEntry } from '../StoryEntry';

const help = `# Reset a device
Some devices remember an old network. **Reset them** before you _add them again_.

1: Switch the device off and on **five times**.
2: Wait until it blinks.
3: Search for devices again. A device that was reset answers within a few seconds, and shows with its usual name.
---
## What a reset removes
- the room of the device
- its scenes and schedules
* _everything_ that the old network taught it
![Colours](local://colours)`;

export const markdown: readonly StoryEntry[] = [
  {
    id: 'markdown',
    title: 'Help page',
    group: 'Texts',
    render: () => (
      <MarkdownView
        markdown={help}
        titleVariant="titleMedium"
        markdownStyles={{ divider: { marginVertical: 16 }, image: { width: 96, height: 96, marginTop: 16 } }}
        imageMap={{ colours: require('../../../../assets/pictures/colorWheel.webp') }}
      />
    ),
  },
];
