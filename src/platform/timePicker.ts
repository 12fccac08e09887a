import { getLocalTimeZone } from '@internationalized/date';
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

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
      value: date,
      // That of dates, which don't follow the phone to another one.
      timeZoneName: getLocalTimeZone(),
      is24Hour: uses24hourClock,
      positiveButton: { textColor: color },
      negativeButton: { textColor: color },
      testID,
      onValueChange: (_, chosen) => resolve(chosen),
      onDismiss: () => resolve(undefined),
      onError: reject,
    }),
  );
