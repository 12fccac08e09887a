import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { testIds } from '../testIds';
import { BottomButton } from './BottomButton';
import { DoneHeaderButton } from './headerTextButtons';

/** What a page does in the end: save, go on, create. */
export interface Confirm {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** Shows that it is under way, and takes no press. */
  loading?: boolean;
  testID?: string;
  /** Where iPhones have another word or another id. */
  ios?: { label?: string; testID?: string };
}

/** In milliseconds, the time between the two taps of a person in a hurry. */
const DOUBLE_TAP = 300;

/** Pages of a flow have their buttons in one place: the second tap on the last page must not confirm this one. */
function useTouchesOfThisPage(): Pick<ViewStyle, 'pointerEvents'> {
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(true), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return { pointerEvents: isSeen ? 'auto' : 'none' };
}

/** In the app bar, as on iPhones. */
export const ConfirmHeaderButton = ({
  label,
  ios,
  loading = false,
  disabled = loading,
  ...button
}: Confirm) => (
  <View style={useTouchesOfThisPage()}>
    <DoneHeaderButton
      testID={testIds.header.next}
      {...button}
      disabled={disabled}
      title={label}
      {...(ios && { title: ios.label ?? label, testID: ios.testID ?? button.testID })}
    />
  </View>
);

/** Under the content, as on Android. */
export const ConfirmFooter = ({ label, ios: _, ...button }: Confirm) => (
  <BottomButton justifyContent="flex-end" containerStyle={useTouchesOfThisPage()} {...button}>
    {label}
  </BottomButton>
);
