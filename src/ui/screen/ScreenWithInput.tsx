import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { isIOS, useTheme, VStack } from '@/design-system';
import { useReanimatedKeyboardAnimation } from '@/platform/keyboardMotion';
import type { BackButtonKind } from './AppBarHeaderLeft';
import { type Confirm, ConfirmFooter } from './Confirm';
import { Screen } from './Screen';

/** A footer that rides on the keyboard. */
function AboveKeyboard({ children }: { children: ReactNode }) {
  const { height } = useReanimatedKeyboardAnimation();
  const ride = useAnimatedStyle(() => ({ transform: [{ translateY: height.value }] }));
  return <Animated.View style={ride}>{children}</Animated.View>;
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
  const { spacing } = useTheme();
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
      <VStack flex padding={spacing(2)}>
        {children}
      </VStack>
    </Screen>
  );
}
