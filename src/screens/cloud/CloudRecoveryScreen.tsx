import { isIOS } from '@/design-system';
import { Screen } from '@/ui/screen/Screen';

/** Empty until accounts can be recovered in the app. */
export const CloudRecoveryScreen = () => <Screen title="Recover" modal={isIOS} />;
