/*
 * Makes one story for each listed app bar variant, all with the same title, buttons and content,
 * so that the variants can be compared. Each bar stands in a PhoneFrame, as its container brings a
 * scroll view along.
 */
import type { AppBarVariant } from '../../app-bar/AppBarConstants';
import { AppBarContainer } from '../../app-bar/AppBarContainer';
import {
  AppBarBackButton,
  AppBarButton,
  AppBarButtonContainer,
  AppBarIconButton,
} from '../../app-bar/headerButtons';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';
import { PhoneFrame } from './PhoneFrame';

const appBar = (variant: AppBarVariant): StoryEntry => ({
  id: `app-bar-${variant}`,
  title: `App bar "${variant}"`,
  group: 'Bars',
  // The 30 rows are there to make the content scroll: their 29 gaps of 16 and the padding of 16 at
  // both ends already take 496 of the frame's 560, before any text.
  render: () => (
    <PhoneFrame>
      <AppBarContainer
        variant={variant}
        title="Living room"
        headerLeft={<AppBarBackButton aria-label="Back" />}
        headerRight={
          <AppBarButtonContainer>
            <AppBarIconButton icon="ui/add" aria-label="Add" />
            <AppBarButton>Done</AppBarButton>
          </AppBarButtonContainer>
        }
        scrollViewProps={{ testID: 'scroll' }}
      >
        <VStack spacing={16} padding={16}>
          {Array.from({ length: 30 }, (_, index) => (
            <Typography key={index.toString()} variant="bodyLarge">
              Light {index + 1}
            </Typography>
          ))}
        </VStack>
      </AppBarContainer>
    </PhoneFrame>
  ),
});

/**
 * The const assertion keeps the names as literals, which appBar's parameter needs. Note that map
 * also passes the index, so a second parameter on appBar would receive it.
 */
export const bars: readonly StoryEntry[] = (['small', 'center-aligned', 'medium', 'large'] as const).map(
  appBar,
);
