/*
 * Shows a device's time as a running clock, or a fallback when none was heard. Each newly heard
 * time has another key, which mounts a new clock whose frames count from zero again.
 */
import { useMemo } from 'react';
import { useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { ReText, typographyStyleForVariant, useTheme } from '@/design-system';
import type { HeardTime } from '@/mesh/controllers/TimeServerUIController';
import { clockText, secondsOfDay } from './clockText';
import { OptionalInfobox, ValueBox } from './Infobox';

interface TimeInfoboxProps {
  value?: HeardTime;
  fallback?: () => string;
}

/** The clock of a device, which runs on from when it was heard. */
export const TimeInfobox = ({ value, fallback }: TimeInfoboxProps) =>
  value ? (
    <RunningClock key={value.updatedAt.getTime()} value={value} />
  ) : (
    <OptionalInfobox fallback={fallback} />
  );

function RunningClock({ value }: { value: HeardTime }) {
  const theme = useTheme();
  // Kept between renders, because the frames below count from the first one. Where the clock
  // stands at 36005 (10:00:05), a frame 2500 ms later adds 2 and shows 10:00:07.
  const start = useMemo(() => secondsOfDay(value, new Date()), [value]);
  const text = useSharedValue(clockText(start));
  // Writes to a shared value on the UI thread, so the clock runs without rendering React again.
  useFrameCallback(({ timeSinceFirstFrame }) => {
    text.set(clockText(start + Math.floor(timeSinceFirstFrame / 1000)));
  });
  return (
    <ValueBox>
      <ReText
        text={text}
        style={[
          typographyStyleForVariant(theme, 'bodyMedium'),
          { color: theme.tokens['md.sys.color.on-surface'], width: 72, textAlign: 'center' },
        ]}
      />
    </ValueBox>
  );
}
