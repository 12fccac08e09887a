import DateTimePicker from '@react-native-community/datetimepicker';
import { fromPickerTime, PICKER_ZONE, toPickerTime } from './pickerTime';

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
  value,
  onChange,
  'aria-label': label,
  ...pickerProps
}: InlineTimePickerProps) => (
  <DateTimePicker
    mode="time"
    display="compact"
    value={toPickerTime(value)}
    timeZoneName={PICKER_ZONE}
    accessibilityLabel={label}
    onValueChange={(_, date) => onChange(fromPickerTime(date))}
    {...pickerProps}
  />
);
