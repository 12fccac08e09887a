import { View } from 'react-native';
import { isIOS } from '@/design-system';
import { endTyping } from '../inputs/endTyping';
import { testIds } from '../testIds';
import { BottomButton } from './BottomButton';
import { DoneHeaderButton } from './headerTextButtons';
import { useTouchesOfThisPage } from './useTouchesOfThisPage';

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

const afterTyping = (onPress: () => void) => () => {
  endTyping();
  onPress();
};

/** In the app bar, as on iPhones. */
export const ConfirmHeaderButton = ({ label, ios, onPress, ...button }: Confirm) => (
  <View style={useTouchesOfThisPage()}>
    <DoneHeaderButton
      testID={testIds.header.next}
      {...button}
      onPress={afterTyping(onPress)}
      title={label}
      {...(isIOS && ios && { title: ios.label ?? label, testID: ios.testID ?? button.testID })}
    />
  </View>
);

/** Under the content, as on Android. */
export const ConfirmFooter = ({ label, ios: _, onPress, ...button }: Confirm) => (
  <BottomButton
    justifyContent="flex-end"
    containerStyle={useTouchesOfThisPage()}
    onPress={afterTyping(onPress)}
    {...button}
  >
    {label}
  </BottomButton>
);
