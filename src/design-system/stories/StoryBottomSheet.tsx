/*
 * Shows a short centred text in a bottom sheet.
 */
import { BottomSheet } from '../sheets/BottomSheet';
import { Typography } from '../typography/Typography';
import { VStack } from '../utilities/Stack';

/**
 * Index 1 picks the second height, 50%. Being outside the component, the array stays the same one
 * on each render.
 */
const heights = ['25%', '50%'];

/** A bottom sheet, open at its larger height. */
export const StoryBottomSheet = () => (
  <BottomSheet index={1} snapPoints={heights}>
    <VStack flex alignItems="center">
      <Typography>Awesome 🎉</Typography>
    </VStack>
  </BottomSheet>
);
StoryBottomSheet.displayName = 'StoryBottomSheet';
