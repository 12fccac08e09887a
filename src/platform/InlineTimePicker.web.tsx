/*
 * Shows a date's time of day in a browser time input and hands edits back as dates. The field is
 * controlled by the value passed in, so an edit lasts only if the parent stores what it hears.
 */
import { dateAt, timeOf } from '@/simulator/phone/timeInput';
import type { InlineTimePickerProps } from './InlineTimePicker';

export type { InlineTimePickerProps } from './InlineTimePicker';

/** The browser's own field, which looks like an iPhone's. */
export const InlineTimePicker = ({
  value,
  onChange,
  disabled,
  themeVariant,
  accentColor,
  testID,
  'aria-label': label,
}: InlineTimePickerProps) => (
  <input
    type="time"
    required
    value={timeOf(value)}
    onChange={({ target }) => {
      const date = dateAt(target.value);
      // Browsers report an empty string for a cleared or incomplete time. Callers hear only of
      // edits from which dateAt makes a date.
      if (date) onChange(date);
    }}
    disabled={disabled}
    data-testid={testID}
    aria-label={label}
    style={{
      colorScheme: themeVariant,
      accentColor,
      outlineColor: accentColor,
      font: '17px Inter, system-ui, sans-serif',
      padding: '6px 10px',
      border: 0,
      borderRadius: 6,
      color: themeVariant === 'dark' ? '#fff' : '#000',
      backgroundColor: themeVariant === 'dark' ? '#7676803d' : '#7676801f',
    }}
  />
);
