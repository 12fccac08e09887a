import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, selectAndroidOrIOS, VStack } from '@/design-system';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { Logo } from '@/ui/pictures/Logo';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { AccountHeaderButton } from './AccountHeaderButton';
import { SettingsViewController } from './SettingsViewController';

/** Where everything is reached that isn't for every day. */
export const SettingsScreen = observer(function SettingsScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { isLoggedIn: loggedIn } = useCloudStore();
  const openAccount = useWithAdminPermissionsCallback(() =>
    navigate('RootCloudScreen', { screen: loggedIn ? 'CloudOverviewScreen' : 'CloudInfoScreen' }),
  );
  return (
    <Screen
      title={t(tk.home.tabs_title.settings)}
      variant="center-aligned"
      backButton={selectAndroidOrIOS('back', 'done')}
      modal={isIOS}
      headerRight={<AccountHeaderButton loggedIn={loggedIn} onPress={() => openAccount()} />}
    >
      <ScreenScrollView>
        <SettingsViewController />
        <VStack alignItems="center" padding={24}>
          <Logo />
        </VStack>
      </ScreenScrollView>
    </Screen>
  );
});
