/*
 * Stories for a modal page and for bottom sheets inside a phone frame. `SheetOfOptions` and
 * `OptionsSheet` drive their sheet through a ref: a button outside expands it and a control within
 * closes it, so neither keeps the open state in React.
 */
import { useRef } from 'react';
import { Button } from '../../buttons/Button';
import { ListItem } from '../../lists/ListItem';
import { BottomSheet, type BottomSheetControls, BottomSheetView } from '../../sheets';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import { StoryBottomSheet } from '../StoryBottomSheet';
import type { StoryEntry } from '../StoryEntry';
import { StoryModal } from '../StoryModal';
import { PhoneFrame } from './PhoneFrame';

/**
 * The texts are also the React keys of the list items, so they have to differ.
 */
const options = ['Create a network', 'Import a network', 'Scan a code'];

/**
 * Uses dynamic sizing with the content in a `BottomSheetView`, so that the height follows the
 * list. Any option just closes the sheet; the choice is not kept.
 */
function SheetOfOptions() {
  // Null until the sheet has mounted, hence the optional calls, which do nothing in that case.
  const sheet = useRef<BottomSheetControls>(null);
  return (
    <PhoneFrame>
      <Button variant="tonal" onPress={() => sheet.current?.expand()}>
        Open
      </Button>
      <BottomSheet ref={sheet} withBackdrop enableDynamicSizing>
        <BottomSheetView>
          {options.map((option) => (
            <ListItem key={option} primary={option} onPress={() => sheet.current?.close()} />
          ))}
        </BottomSheetView>
      </BottomSheet>
    </PhoneFrame>
  );
}

/**
 * The counterpart without dynamic sizing, whose content sits directly in the sheet.
 */
function OptionsSheet() {
  const sheet = useRef<BottomSheetControls>(null);
  return (
    <PhoneFrame>
      <Button variant="tonal" onPress={() => sheet.current?.expand()}>
        Open
      </Button>
      <BottomSheet ref={sheet} withBackdrop>
        <VStack padding={16} spacing={16} alignItems="center">
          <Typography variant="titleMedium">Add a network</Typography>
          <Button variant="filled" onPress={() => sheet.current?.close()}>
            Close
          </Button>
        </VStack>
      </BottomSheet>
    </PhoneFrame>
  );
}

export const sheets: readonly StoryEntry[] = [
  {
    id: 'modal',
    title: 'Page over the whole screen',
    group: 'Dialogs',
    // Stands outside `PhoneFrame`, unlike the sheets, as it is meant to cover the whole screen.
    render: () => (
      <StoryModal title="A page of its own">
        <Typography variant="headlineSmall">Welcome</Typography>
      </StoryModal>
    ),
  },
  {
    id: 'bottom-sheet-open',
    title: 'Bottom sheet that starts open',
    group: 'Dialogs',
    render: () => (
      <PhoneFrame>
        <StoryBottomSheet />
      </PhoneFrame>
    ),
  },
  {
    id: 'bottom-sheet-options',
    title: 'Bottom sheet as high as its content',
    group: 'Dialogs',
    render: () => <SheetOfOptions />,
  },
  { id: 'bottom-sheet', title: 'Bottom sheet', group: 'Dialogs', render: () => <OptionsSheet /> },
];
