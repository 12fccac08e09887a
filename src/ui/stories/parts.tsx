/*
 * Builds the stories for single parts of pages, shown without a phone frame. Most of the work is
 * in three small components: one toggles a loading state, one compares a computed text width with
 * the drawn one, and one turns example advertisements into list rows. The remaining stories pass
 * fixed props straight to the part that they show. FoundDevices needs the scan store, so its story
 * mounts StoryStores around it.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  type StoryEntry,
  Typography,
  type TypographyProps,
  typographyStyleForVariant,
  useTheme,
  useToggle,
  VStack,
} from '@/design-system';
import { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import { measureWidth } from '@/platform/measureWidth';
import { DeviceScannerListItem } from '../attention/DeviceScannerListItem';
import { LayoutContainer } from '../layout/LayoutContainer';
import { VideoHeader } from '../layout/VideoHeader';
import { onboardingPictures } from '../pictures/onboardingPictures';
import { ProgressiveImage } from '../pictures/ProgressiveImage';
import { TaskListItem } from '../progress/TaskListItem';
import { useScanStore } from '../stores/storeHooks';
import { exampleAdvertisements } from './doubles/exampleAdvertisements';
import { StoryStores } from './StoryStores';

const group = 'Parts of pages';
/**
 * The prop is optional, so its type includes undefined; NonNullable removes that, because
 * measuring needs a definite variant.
 */
type Variant = NonNullable<TypographyProps['variant']>;

/**
 * The button stands outside the loading container, so it isn't part of the content whose loading
 * state it switches. The story starts in the loading state.
 */
function Loading() {
  const [isLoading, toggle] = useToggle(true);
  return (
    <View style={{ height: 240 }}>
      <LayoutContainer.Loading active={isLoading}>
        <VStack flex>
          <Typography>Children</Typography>
        </VStack>
      </LayoutContainer.Loading>
      <Button variant="filled" onPress={toggle}>
        Toggle loading
      </Button>
    </View>
  );
}

/**
 * The type rejects a misspelled name but doesn't notice one that is left out, so a new variant has
 * to be added by hand. The names also serve as React keys and must stay unique.
 */
const variants: readonly Variant[] = [
  'bodyLarge',
  'bodyMedium',
  'bodySmall',
  'displayLarge',
  'displayMedium',
  'displaySmall',
  'headlineLarge',
  'headlineMedium',
  'headlineSmall',
  'labelLarge',
  'labelMedium',
  'labelSmall',
  'titleLarge',
  'titleMedium',
  'titleSmall',
];

/** Whether the width that is worked out is the one that the phone draws. */
function MeasuredTypography({ variant }: { variant: Variant }) {
  const theme = useTheme();
  // Empty until the first layout event arrives, so the line briefly reads 'Measured: ' with no
  // number.
  const [measured, setMeasured] = useState('');
  // Storing the measured width renders the component again; the memo keeps that from repeating the
  // calculation, which depends only on the theme and the variant.
  const expected = useMemo(
    () => measureWidth(variant, typographyStyleForVariant(theme, variant)),
    [theme, variant],
  );
  // The variant's name is both the sample text and its style: 'bodyLarge' is drawn in bodyLarge.
  // The flex-start alignment matters, because a stretched text would report the width of its
  // container instead of its own.
  return (
    <VStack alignItems="flex-start">
      <Typography>{variant}</Typography>
      <Typography
        variant={variant}
        style={{ backgroundColor: 'red' }}
        onLayout={({ nativeEvent }) => setMeasured(String(nativeEvent.layout.width))}
      >
        {variant}
      </Typography>
      <Typography variant="bodyLarge">{`Expected: ${expected}, Measured: ${measured}`}</Typography>
    </VStack>
  );
}

function FoundDevices() {
  const scanStore = useScanStore();
  // The initializer runs once per mount, so later renders keep the same peripherals and their ids,
  // which are the row keys. Calling createPeripheral during each render would make new ones every
  // time.
  const [found] = useState(() =>
    exampleAdvertisements.map((record) => scanStore.createPeripheral(new ScanAdvertisement(record))),
  );
  return (
    <VStack spacing={8}>
      {found.map((peripheral) => (
        <DeviceScannerListItem key={peripheral.id} item={peripheral} onPressDevice={() => {}} />
      ))}
    </VStack>
  );
}

export const parts: readonly StoryEntry[] = [
  {
    id: 'components.loadingContainer',
    title: 'Content that is on its way',
    group,
    render: () => <Loading />,
  },
  {
    id: 'components.progressiveImage',
    title: 'Picture that is on its way',
    group,
    render: () => <ProgressiveImage source={onboardingPictures.control} style={{ height: 320 }} />,
  },
  {
    id: 'components.video',
    title: 'Help video',
    group,
    render: () => <VideoHeader youtubeId="linvo-start" />,
  },
  {
    id: 'measure.measureText',
    title: 'Widths of texts',
    group,
    render: () => (
      <VStack spacing={10} alignItems="flex-start">
        {variants.map((variant) => (
          <MeasuredTypography key={variant} variant={variant} />
        ))}
      </VStack>
    ),
  },
  {
    id: 'peripherals.deviceScannerListItem',
    title: 'Devices that were found',
    group,
    // The hook that reads the scan store runs inside FoundDevices, so the provider has to be its
    // ancestor; it couldn't be rendered by FoundDevices itself.
    render: () => (
      <StoryStores>
        <FoundDevices />
      </StoryStores>
    ),
  },
  {
    id: 'tasks.tasksStory',
    title: 'Steps of something long',
    group,
    // The index only numbers the label, from zero: 'done' is shown as 'task 0' and 'pending' as
    // 'task 3'.
    render: () => (
      <VStack spacing={8}>
        {(['done', 'error', 'active', 'pending'] as const).map((state, position) => (
          <TaskListItem key={state} state={state} task={`task ${position}`} />
        ))}
      </VStack>
    ),
  },
];
