import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fromPickerTime, PICKER_ZONE, toPickerTime } from './pickerTime';

export interface TimePickerRequest {
  /** Whose time of day is shown first. */
  date: Date;
  uses24hourClock: boolean;
  /** Of the buttons. */
  color: string;
  testID?: string;
}

/** Opens Android's clock. Answers nothing when the person closes it without a choice. */
export type OpenTimePicker = (request: TimePickerRequest) => Promise<Date | undefined>;

export const openTimePicker: OpenTimePicker = ({ date, uses24hourClock, color, testID }) =>
  new Promise((resolve, reject) =>
    DateTimePickerAndroid.open({
      mode: 'time',
      value: toPickerTime(date),
      timeZoneName: PICKER_ZONE,
      is24Hour: uses24hourClock,
      positiveButton: { textColor: color },
      negativeButton: { textColor: color },
      testID,
      onValueChange: (_, chosen) => resolve(fromPickerTime(chosen)),
      onDismiss: () => resolve(undefined),
      onError: reject,
    }),
  );
