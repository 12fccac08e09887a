import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedScrollView, isIOS, useScreenScrollProps, useTheme, VStack } from '@/design-system';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAwareScrollView';
import { useReanimatedKeyboardAnimation } from '@/platform/keyboardMotion';
import type { BackButtonKind } from './AppBarHeaderLeft';
import { type Confirm, ConfirmFooter, ConfirmHeaderButton } from './Confirm';
import { Screen } from './Screen';
import { DEFAULT_FOOTER_HEIGHT } from './screenLayout';

/** A footer that rides on the keyboard. */
function AboveKeyboard({ children }: { children: ReactNode }) {
  const { height } = useReanimatedKeyboardAnimation();
  const ride = useAnimatedStyle(() => ({ transform: [{ translateY: height.value }] }));
  return <Animated.View style={ride}>{children}</Animated.View>;
}

/** Between the field and what covers the page below it: room for the line that tells what is wrong. */
const ROOM_BELOW_FIELD = 32;

/** The keyboard leaves too little of a lower window for the field and a footer: in a split screen, or on a phone's side. */
const LEAST_HEIGHT_FOR_FOOTER = 560;

function ContentAboveKeyboard({ footerHeight, children }: { footerHeight: number; children: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <KeyboardAwareScrollView
      ScrollViewComponent={AnimatedScrollView as never}
      bottomOffset={ROOM_BELOW_FIELD + footerHeight}
      keyboardShouldPersistTaps="handled"
      alwaysBounceVertical={false}
      {...useScreenScrollProps()}
    >
      <VStack flex padding={spacing(2)}>
        {children}
      </VStack>
    </KeyboardAwareScrollView>
  );
}

export interface ScreenWithInputProps {
  title?: string;
  backButton?: BackButtonKind;
  modal?: boolean;
  confirm: Confirm;
  children?: ReactNode;
}

/** A page to enter one thing. Its button stays in sight while the keyboard is open. */
export function ScreenWithInput({
  title,
  backButton,
  modal = isIOS,
  confirm,
  children,
}: ScreenWithInputProps) {
  const { height } = useWindowDimensions();
  const hasFooter = !isIOS && height >= LEAST_HEIGHT_FOR_FOOTER;
  return (
    <Screen
      variant="center-aligned"
      title={title}
      backButton={backButton}
      modal={modal}
      confirm={confirm}
      headerRight={!isIOS && !hasFooter && <ConfirmHeaderButton {...confirm} />}
      ScreenFooterComponent={
        hasFooter && (
          <AboveKeyboard>
            <ConfirmFooter {...confirm} />
          </AboveKeyboard>
        )
      }
    >
      <ContentAboveKeyboard footerHeight={hasFooter ? DEFAULT_FOOTER_HEIGHT : 0}>
        {children}
      </ContentAboveKeyboard>
    </Screen>
  );
}
