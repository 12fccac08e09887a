/*
 * Stories for messages to the user, both drawn in place and shown on demand. `SnackBars` and the
 * floating bar are rendered directly, so they stay in view, whereas `Toasts` draws just buttons
 * and leaves the message to `show` from `useToast`.
 */
import { View } from 'react-native';
import { Button } from '../../buttons/Button';
import { CompatIcon } from '../../icons/CompatIcon';
import { useTheme } from '../../theme/ThemeContext';
import { SnackBar } from '../../toasts/SnackBar';
import { SnackBarFloating } from '../../toasts/SnackBarFloating';
import { useToast } from '../../toasts/ToastProvider';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

/**
 * Covers a loading bar, one with a button, a text long enough to wrap, and a coloured background.
 * `backgroundColor` takes the name of a token here, but the icon needs the colour itself, so that
 * one is looked up in `tokens`.
 */
function SnackBars() {
  const { tokens } = useTheme();
  return (
    <VStack spacing={12}>
      <SnackBar label="Connecting" loading />
      <SnackBar label="Disconnected" detailRight={<Button variant="text-inverse">Reconnect</Button>} />
      <SnackBar
        label="The update of the ceiling light has failed. Bring the phone closer to the device, switch the device off and on again, and start the update once more."
        backgroundColor="md.sys.color.error-container"
        detailLeft={<CompatIcon kind="ui/error" color={tokens['md.sys.color.on-error-container']} />}
      />
      <SnackBar label="All devices are up to date" backgroundColor="md.sys.color.tertiary-container" />
    </VStack>
  );
}

/**
 * The first button leaves out the second argument of `show`, to try its default; the second passes
 * 4000 along with a longer text.
 */
function Toasts() {
  const { show } = useToast();
  return (
    <VStack spacing={8} alignItems="flex-start">
      <Button variant="tonal" onPress={() => show('Scene saved')}>
        Short
      </Button>
      <Button
        variant="tonal"
        onPress={() => show('The scene “Evening in the living room” was saved on all devices', 4000)}
      >
        Long
      </Button>
    </VStack>
  );
}

export const toasts: readonly StoryEntry[] = [
  { id: 'snack-bar', title: 'Snack bars', group: 'Messages', render: () => <SnackBars /> },
  {
    id: 'snack-bar-floating',
    title: 'Snack bar over a page',
    group: 'Messages',
    // The fixed height reserves room for the bar to float in.
    render: () => (
      <View style={{ height: 160 }}>
        <SnackBarFloating
          label="Bluetooth is off"
          detailRight={<Button variant="text-inverse">Turn on</Button>}
        />
      </View>
    ),
  },
  { id: 'toast', title: 'Toasts', group: 'Messages', render: () => <Toasts /> },
];
