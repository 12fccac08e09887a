/*
 * Stories that show the text styles and text colours, each line labelled with the name of what it
 * demonstrates.
 */
import { Typography } from '../../typography/Typography';
import { typeScale } from '../../typography/typeScale';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

export const texts: readonly StoryEntry[] = [
  {
    id: 'type-scale',
    title: 'Type scale',
    group: 'Texts',
    // Reads the variants from `typeScale` itself, so a new one appears without a change here. The
    // cast is needed because `Object.keys` returns plain strings.
    render: () => (
      <VStack spacing={4}>
        {(Object.keys(typeScale) as (keyof typeof typeScale)[]).map((variant) => (
          <Typography key={variant} variant={variant} numberOfLines={1}>
            {variant}
          </Typography>
        ))}
      </VStack>
    ),
  },
  {
    id: 'text-colors',
    title: 'Text colours',
    group: 'Texts',
    // The last line nests one text in another, to show a coloured part within a sentence.
    render: () => (
      <VStack spacing={4}>
        {(['primary', 'secondary', 'hint', 'disabled', 'error'] as const).map((role) => (
          <Typography key={role} textColor={role}>
            {role}
          </Typography>
        ))}
        <Typography variant="bodySmall" textColor="secondary">
          Name<Typography textColor="error"> *</Typography>
        </Typography>
      </VStack>
    ),
  },
];
