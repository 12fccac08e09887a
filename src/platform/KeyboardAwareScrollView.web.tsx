/*
 * Keeps scrolled content clear of the simulated keyboard: its events set a height, which becomes
 * padding below the content, and the focused element is then scrolled into view.
 */
import { type ComponentProps, type ComponentType, useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import type { KeyboardAwareScrollView as PhoneView } from 'react-native-keyboard-controller';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';

const { keyboard } = simulatedPhone;

/** Ends where the simulated keyboard begins. */
export function KeyboardAwareScrollView({
  ScrollViewComponent,
  bottomOffset: _,
  ...scrollViewProps
}: Omit<ComponentProps<typeof PhoneView>, 'ref'>) {
  const Content = (ScrollViewComponent ?? ScrollView) as ComponentType<ScrollViewProps>;
  // Starts from the current height, since no event comes for a keyboard that is already up at
  // mounting.
  const [height, setHeight] = useState(keyboard.height);
  useEffect(() => {
    const move = (frame: { height: number }) => setHeight(frame.height);
    const removers = [keyboard.onShow(move), keyboard.onHide(move)];
    return () => {
      for (const remove of removers) remove();
    };
  }, []);
  // Runs after the new padding is rendered, so centring reckons with the smaller area. A height of
  // 0 leaves the scroll position alone.
  useEffect(() => {
    if (height > 0) document.activeElement?.scrollIntoView({ block: 'center' });
  }, [height]);
  return (
    <View style={{ flex: 1, paddingBottom: height }}>
      <Content {...scrollViewProps} />
    </View>
  );
}
