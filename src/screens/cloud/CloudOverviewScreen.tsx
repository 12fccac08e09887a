/*
 * Heads the account pages: it shows who is logged in, urges the owner to verify an account that is
 * not verified yet, and lists the pages for settings, backup and services. What it shows comes
 * from the cloud store, which the observer follows, so a verification removes the box without a
 * reload. If the login is gone, the page gives way to CloudInfoScreen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { InfoBox, InfoBoxButton, useTheme } from '@/design-system';
import { SettingsListItem } from '@/ui/lists/SettingsListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { ResetCurrentStack } from '@/ui/navigation/resetActions';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { AccountHeader } from '@/ui/settings-header/AccountHeader';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { AccountScreen } from './AccountScreen';

const { overview, verification } = tk.cloud;
const { settings, backup, services } = testIds.cloud.account;

/**
 * The rows of the list, in the order in which they appear. page is both the target of the
 * navigation and the React key, so a page may be listed once. The const assertion keeps the page
 * names as literal types, which lets navigate check them against the known routes.
 */
const entries = [
  {
    page: 'CloudAccountSettingsScreen',
    text: overview.account_settings,
    icon: 'ui/circledUser',
    testID: settings.listItem,
  },
  { page: 'CloudBackupScreen', text: overview.backup_and_sync, icon: 'ui/backup', testID: backup.listItem },
  {
    page: 'CloudServicesScreen',
    text: overview.connected_services,
    icon: 'ui/puzzle',
    testID: services.listItem,
  },
] as const;

/** The account and what belongs to it. */
export const CloudOverviewScreen = observer(function CloudOverviewScreen() {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { navigate, dispatch } = useCloudNavigation();
  const { loggedInEmail, isLoggedIn, isVerified } = useCloudStore();
  // An account can end while its owner is on the way back to this page.
  useFocusEffect(
    useCallback(() => {
      // isLoggedIn is a dependency, so this runs on focus and also when the login ends while the
      // page is in front. If another page covers this one, the reset waits until the focus is
      // back. It has to be an effect, as a dispatch during render would change the navigation in
      // the middle of drawing. Hence the page is still rendered with isLoggedIn false before it
      // goes.
      if (!isLoggedIn) dispatch(ResetCurrentStack([{ name: 'CloudInfoScreen' }]));
    }, [isLoggedIn, dispatch]),
  );
  return (
    <AccountScreen title={t(overview.title)}>
      <AccountHeader email={loggedInEmail} verified={isVerified} withDivider />
      {!isVerified ? (
        <InfoBox
          title={t(verification.title)}
          description={t(verification.hint)}
          action1={
            <InfoBoxButton onPress={() => navigate('CloudVerificationScreen')}>
              {t(verification.verify)}
            </InfoBoxButton>
          }
          style={{ margin: spacing(2) }}
        />
      ) : null}
      <SettingsSection>
        {entries.map(({ page, text, icon, testID }) => (
          <SettingsListItem
            key={page}
            title={t(text)}
            icon={icon}
            testID={testID}
            onPress={() => navigate(page)}
          />
        ))}
      </SettingsSection>
    </AccountScreen>
  );
});
