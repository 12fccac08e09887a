/*
 * Stories for bars, rings and spinners, with and without a known value. The still ones draw a row
 * of fixed fractions, while `RunningUpdate` moves by a timer and `WaitingForDevices` by a button.
 */
import { useEffect, useState } from 'react';
import { Button } from '../../buttons/Button';
import { IndeterminateProgressBar } from '../../progress/IndeterminateProgressBar';
import { ProgressBar } from '../../progress/ProgressBar';
import { ProgressCircular } from '../../progress/ProgressCircular';
import { ProgressIndicator } from '../../progress/ProgressIndicator';
import { Typography } from '../../typography/Typography';
import { HStack, VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

/**
 * Fractions of 1, covering both ends and the quarters between. They also serve as React keys, so a
 * value may appear just once.
 */
const fractions = [0, 0.25, 0.5, 0.75, 1];

function RunningUpdate() {
  const [value, setValue] = useState(0.1);
  // The empty dependency list starts a single timer per mount. The updater is needed because the
  // callback would otherwise keep seeing the 0.1 of the first render. Clearing the interval on
  // unmount stops updates to a component that is gone.
  useEffect(() => {
    const timer = setInterval(() => setValue((shown) => (shown >= 1 ? 0 : shown + 0.1)), 600);
    return () => clearInterval(timer);
  }, []);
  // Ring, label and bar share one value and so move together. Rounding hides floating-point
  // residue: 0.30000000000000004 reads as 30 %.
  return (
    <VStack spacing={8}>
      <HStack spacing={8} alignItems="center">
        <ProgressCircular value={value} />
        <Typography style={{ flex: 1 }}>Ceiling light is updated</Typography>
        <Typography textColor="secondary">{`${Math.round(value * 100)} %`}</Typography>
      </HStack>
      <ProgressBar value={value} />
    </VStack>
  );
}

/**
 * Starts in the searching state, so the bar moves before anything is pressed.
 */
function WaitingForDevices() {
  const [isSearching, setSearching] = useState(true);
  return (
    <VStack spacing={8}>
      <IndeterminateProgressBar animating={isSearching} />
      <Button onPress={() => setSearching(!isSearching)}>{isSearching ? 'Stop' : 'Search'}</Button>
    </VStack>
  );
}

export const progress: readonly StoryEntry[] = [
  {
    id: 'progress-bar',
    title: 'Progress bar',
    group: 'Progress',
    render: () => (
      <VStack spacing={16}>
        {fractions.map((value) => (
          <ProgressBar key={value} value={value} />
        ))}
      </VStack>
    ),
  },
  {
    id: 'progress-circular',
    title: 'Progress ring',
    group: 'Progress',
    // The extra ring sets `size`, to compare with the default size of the others.
    render: () => (
      <HStack spacing={16} alignItems="center">
        {fractions.map((value) => (
          <ProgressCircular key={value} value={value} />
        ))}
        <ProgressCircular value={0.7} size={40} />
      </HStack>
    ),
  },
  {
    id: 'progress-indicator',
    title: 'Spinners',
    group: 'Progress',
    render: () => (
      <HStack spacing={24} alignItems="center">
        <ProgressIndicator size="small" />
        <ProgressIndicator size="large" />
      </HStack>
    ),
  },
  {
    id: 'progress-indeterminate',
    title: 'Bar without a value',
    group: 'Progress',
    render: () => <WaitingForDevices />,
  },
  { id: 'progress-update', title: 'A running update', group: 'Progress', render: () => <RunningUpdate /> },
];
