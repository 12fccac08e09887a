import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { AdminPinEntryMode } from '@/network/admin/AdminPinEntryMode';
import { AdminPinEntry } from '@/ui/admin/AdminPinEntry';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useNetworkStore } from '@/ui/stores/storeHooks';

const { lock, unlock } = tk.admin.settings.pin;
const titles = {
  [AdminPinEntryMode.initial]: lock.title.set,
  [AdminPinEntryMode.repeat]: lock.title.repeat,
  [AdminPinEntryMode.verification]: unlock.title,
};

/** Locks the app with a PIN, or unlocks it. */
export const SettingsAdminScreen = observer(function SettingsAdminScreen() {
  const { t } = useTranslation();
  const navigation = useRootSettingsNavigation();
  const { adminStore } = useNetworkStore();
  const close = () => {
    const { index, routes } = navigation.getState();
    // Whoever went back before the PIN was checked has left, unless that led to the page on which a lock begins.
    if (!navigation.isFocused() && routes[index]?.name !== 'SettingsAdminInfoScreen') return;
    // The page may be the only one of the settings, when a locked action has led here.
    if (index > 0) navigation.popToTop();
    else (navigation.getParent() ?? navigation).goBack();
  };
  return (
    <Screen title={t(titles[adminStore.pinEntryMode])} variant="center-aligned" modal={isIOS}>
      <ScreenScrollView>
        <AdminPinEntry onDone={close} />
      </ScreenScrollView>
    </Screen>
  );
});
