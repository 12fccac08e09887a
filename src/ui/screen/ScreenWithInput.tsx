import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedScrollView, isIOS, useScreenScrollProps, useTheme, VStack } from '@/design-system';
import { KeyboardAwareScrollView } from '@/platform/KeyboardAwareScrollView';
import { useReanimatedKeyboardAnimation } from '@/platform/keyboardMotion';
import type { BackButtonKind } from './AppBarHeaderLeft';
import { type Confirm, ConfirmFooter } from './Confirm';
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

function ContentAboveKeyboard({ children }: { children: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <KeyboardAwareScrollView
      ScrollViewComponent={AnimatedScrollView as never}
      bottomOffset={ROOM_BELOW_FIELD + (isIOS ? 0 : DEFAULT_FOOTER_HEIGHT)}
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
  return (
    <Screen
      variant="center-aligned"
      title={title}
      backButton={backButton}
      modal={modal}
      confirm={confirm}
      ScreenFooterComponent={
        isIOS ? (
          false
        ) : (
          <AboveKeyboard>
            <ConfirmFooter {...confirm} />
          </AboveKeyboard>
        )
      }
    >
      <ContentAboveKeyboard>{children}</ContentAboveKeyboard>
    </Screen>
  );
}
