/*
 * Lays out the icon button in a grid of four variants by four states, sixteen buttons in all.
 * Selected and disabled are fixed props here, so no press changes the picture.
 */
import { IconButton } from '../../icon-buttons/IconButton';
import { HStack, VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

export const iconButtons: readonly StoryEntry[] = [
  {
    id: 'icon-button-variants',
    title: 'Icon button variants',
    group: 'Buttons',
    // Each row runs plain, selected, disabled, then both together, so a column compares one state
    // across the variants.
    render: () => (
      <VStack spacing={12}>
        {(['default', 'filled', 'tonal', 'outlined'] as const).map((variant) => (
          <HStack key={variant} spacing={16}>
            <IconButton variant={variant} icon="ui/settings" aria-label="Settings" />
            <IconButton variant={variant} icon="ui/settings" aria-label="Settings" selected />
            <IconButton variant={variant} icon="ui/settings" aria-label="Settings" disabled />
            <IconButton variant={variant} icon="ui/settings" aria-label="Settings" selected disabled />
          </HStack>
        ))}
      </VStack>
    ),
  },
];
