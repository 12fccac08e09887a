/*
 * Builds three catalogue pages for floating and segmented buttons. One lays out the variants and
 * sizes of floating buttons, one ties such a button to a scrolled list, and one shows two
 * segmented rows. The scrolling page depends on a single hook call that supplies props to both the
 * scroll view and the button. The segmented page sets a row with state beside a row whose
 * selection is fixed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnimatedScrollView } from '../../animated/AnimatedScrollView';
import { ButtonFab } from '../../fab/ButtonFab';
import { ButtonFabExtended } from '../../fab/ButtonFabExtended';
import { ButtonFabScrollController } from '../../fab/ButtonFabScrollController';
import { useButtonFabScrollHandler } from '../../fab/useButtonFabScrollHandler';
import { ButtonSegmented } from '../../segmented-row/ButtonSegmented';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';
import { PhoneFrame } from './PhoneFrame';

/**
 * Each View fixes the height of its row, so the spacing of the column does not depend on what the
 * button inside measures: 88 for the regular ones, 64 for the small one and 128 for the large one.
 */
function FabVariants() {
  return (
    <VStack spacing={8}>
      {(['surface', 'primary', 'secondary', 'tertiary'] as const).map((variant) => (
        <View key={variant} style={{ height: 88 }}>
          <ButtonFabExtended variant={variant} icon="ui/add" label={`Add ${variant}`} />
        </View>
      ))}
      <View style={{ height: 88 }}>
        <ButtonFab icon="ui/done" aria-label="Done" />
      </View>
      <View style={{ height: 64 }}>
        <ButtonFab size="small" icon="ui/done" aria-label="Done" variant="primary" />
      </View>
      <View style={{ height: 128 }}>
        <ButtonFab size="large" icon="ui/done" aria-label="Done" variant="tertiary" loading />
      </View>
    </VStack>
  );
}

function CollapsingFab() {
  // Both prop sets must come from the same call, as they are the link between this scroll view and
  // this button.
  const { scrollViewProps, fabButtonScrollControllerProps } = useButtonFabScrollHandler();
  // The button is a sibling of the scroll view and not part of its content, so it does not scroll
  // away with the forty rooms.
  return (
    <PhoneFrame>
      <AnimatedScrollView {...scrollViewProps} testID="scroll">
        <VStack spacing={16} padding={16}>
          {Array.from({ length: 40 }, (_, index) => (
            <Typography key={index.toString()}>Room {index + 1}</Typography>
          ))}
        </VStack>
      </AnimatedScrollView>
      <ButtonFabScrollController
        {...fabButtonScrollControllerProps}
        animated
        variant="primary"
        icon="ui/add"
        label="Add room"
        testID="fab"
      />
    </PhoneFrame>
  );
}

function Segments() {
  // Holds the value of a segment, not its label: 'glass' selects the segment labelled Glass. The
  // second row below ignores onSelect, so a press there leaves Control selected.
  const [selected, setSelected] = useState('glass');
  return (
    <VStack spacing={16}>
      <ButtonSegmented
        selectable={[
          { label: 'Wood', value: 'wood', icon: 'ui/home' },
          { label: 'Glass', value: 'glass' },
        ]}
        selected={selected}
        onSelect={setSelected}
        testID="segment"
      />
      <ButtonSegmented
        selectable={['Setup', 'Control', 'Both'].map((label) => ({ label, value: label }))}
        selected="Control"
        selectedColor="md.sys.color.secondary-container"
        withSelectedIcon={false}
        density={-1}
        onSelect={() => {}}
      />
    </VStack>
  );
}

export const floatingButtons: readonly StoryEntry[] = [
  { id: 'buttons.fab', title: 'Floating buttons', group: 'Buttons', render: () => <FabVariants /> },
  {
    id: 'fab-collapse',
    title: 'Collapsing floating button',
    group: 'Buttons',
    render: () => <CollapsingFab />,
  },
  { id: 'segmented-row', title: 'Segmented button row', group: 'Buttons', render: () => <Segments /> },
];
