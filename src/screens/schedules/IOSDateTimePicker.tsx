/*
 * Wraps the inline time picker and fills in its theme and accent colour from the design system.
 */
import type { ComponentProps } from 'react';
import { useDrawnColors, useTheme } from '@/design-system';
import { InlineTimePicker } from '@/platform/InlineTimePicker';

/**
 * Callers can't pass the two colours, as props spread last would override them.
 */
type PickerProps = Omit<ComponentProps<typeof InlineTimePicker>, 'themeVariant' | 'accentColor'>;

/** The phone's clock in the colours of the app. */
export const IOSDateTimePicker = (props: PickerProps) => (
  <InlineTimePicker
    themeVariant={useTheme().dark ? 'dark' : 'light'}
    accentColor={useDrawnColors()['md.sys.color.primary']}
    {...props}
  />
);
