import { getLocalTimeZone } from '@internationalized/date';
import DateTimePicker from '@react-native-community/datetimepicker';

export interface InlineTimePickerProps {
  /** Whose time of day is shown. */
  value: Date;
  onChange: (date: Date) => void;
  disabled?: boolean;
  themeVariant: 'dark' | 'light';
  accentColor: string;
  testID?: string;
  'aria-label'?: string;
}

/** The time of day as iPhones show it in a row, to press and change. */
export const InlineTimePicker = ({
  onChange,
  'aria-label': label,
  ...pickerProps
}: InlineTimePickerProps) => (
  <DateTimePicker
    mode="time"
    display="compact"
    // That of dates, which don't follow the phone to another one.
    timeZoneName={getLocalTimeZone()}
    accessibilityLabel={label}
    onValueChange={(_, date) => onChange(date)}
    {...pickerProps}
  />
);
