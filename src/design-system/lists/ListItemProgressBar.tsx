import { ProgressBar, type ProgressBarProps } from '../progress/ProgressBar';
import { VStack } from '../utilities/Stack';

/** How far something is, under a row that names it. */
export const ListItemProgressBar = (props: ProgressBarProps) => (
  <VStack paddingHorizontal={16} paddingBottom={16}>
    <ProgressBar {...props} />
  </VStack>
);
ListItemProgressBar.displayName = 'ListItemProgressBar';
