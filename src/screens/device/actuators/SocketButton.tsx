/*
 * Draws an on/off button with its state in words below. The caller owns the state: a press only
 * calls onPress, and button and text follow once isOn comes back changed.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, Typography, useTheme, VStack } from '@/design-system';
import { inCapitals } from '@/platform/writing';
import { ControlLabel } from '@/ui/controls/ControlLabel';
import { BUTTON_SIZE } from '@/ui/controls/controlConstants';
import { OnOffButton } from '@/ui/controls/OnOffButton';
import { useTouchesOfThisPage } from '@/ui/screen/useTouchesOfThisPage';

/**
 * Keeps the label at least this wide, so that it doesn't shrink to the dash.
 */
const state = createViewStyle({ minWidth: 70 });

interface SocketButtonProps {
  /**
   * Goes to the button even when the state is not known; only the text turns into a dash then.
   */
  isOn: boolean;
  /** Nobody should take a socket for dead because it can't be reached. */
  isKnown: boolean;
  onPress: () => void;
}

/** Switches a socket, and says how it stands. */
export function SocketButton({ isOn, isKnown, onPress }: SocketButtonProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  // The button takes a shared value and not a boolean. Starting from isOn makes the first drawing
  // right, before the effect has run.
  const shown = useSharedValue(isOn);
  // The initial value counts only for the first render, so later changes of isOn have to be copied
  // over. Without this the text would change and the button would not.
  useEffect(() => shown.set(isOn), [shown, isOn]);
  const { on, off } = tk.device_settings.controls;
  return (
    <VStack alignItems="center" spacing={spacing(3)}>
      <View style={useTouchesOfThisPage()}>
        <OnOffButton
          sharedValue={shown}
          size={BUTTON_SIZE}
          variant="outlined"
          onPress={onPress}
          aria-label={t(tk.device_settings.socket.power)}
        />
      </View>
      <ControlLabel style={state}>
        <Typography>{isKnown ? inCapitals(t(isOn ? on : off)) : '–'}</Typography>
      </ControlLabel>
    </VStack>
  );
}
