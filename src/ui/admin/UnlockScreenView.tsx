import { isIOS } from '@/design-system';
import { Screen } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';
import { AdminPinEntry } from './AdminPinEntry';

interface UnlockScreenViewProps {
  title: string;
  /** Why the PIN is asked for, if not for the page alone. */
  reason?: string;
  /** Back, unless told otherwise. */
  onClose?: () => void;
  /** Lets somebody pass who knows the PIN. Without it, the PIN unlocks the app. */
  onPass?: () => void;
}

/** Stands for what only those may see who know the PIN. */
export function UnlockScreenView({ title, reason, onClose, onPass }: UnlockScreenViewProps) {
  return (
    <Screen
      title={title}
      variant="center-aligned"
      backButton="close"
      onPressBackButton={onClose}
      modal={isIOS}
    >
      <ScreenScrollView>
        <AdminPinEntry reason={reason} onDone={onPass} staysLocked={onPass !== undefined} />
      </ScreenScrollView>
    </Screen>
  );
}
