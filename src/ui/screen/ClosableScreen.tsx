/*
 * Offers a done button at the right of the app bar on iOS and a close button at the left
 * elsewhere. Callers can replace either, but not `modal`, which is set after their props.
 */
import { isIOS } from '@/design-system';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { DoneHeaderButton } from './headerTextButtons';
import { Screen, type ScreenProps } from './Screen';

/** A page that is closed rather than left. */
export function ClosableScreen(screenProps: ScreenProps) {
  const { goBack } = useRootNavigation();
  return (
    <Screen
      variant="center-aligned"
      backButton={isIOS ? 'none' : 'close'}
      headerRight={isIOS ? <DoneHeaderButton onPress={() => goBack()} /> : undefined}
      {...screenProps}
      modal={isIOS}
    />
  );
}
