/*
 * Shows the account that is logged in, with rows that open the cloud's settings page, log out or
 * delete the account. Logout and deletion each hand a promise of the cloud store to a task of
 * their own, together with leaveAccount as the step that follows. Deletion goes through an alert
 * first.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { withSnackbar } from '@/ui/feedback/withSnackbar';
import { SettingsListItem } from '@/ui/lists/SettingsListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { useAlert } from '@/ui/screen/useAlert';
import { AccountHeader } from '@/ui/settings-header/AccountHeader';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { AccountScreen } from './AccountScreen';
import { useCloudTask } from './useCloudTask';
import { useOpenCloudPage } from './useOpenCloudPage';

const { overview, account } = tk.cloud;
const ids = testIds.cloud.account.settings;

/**
 * The observer is the inner function because that is the one that reads the store: a change of the
 * address or of the login state draws it again.
 */
export const CloudAccountSettingsScreen = withSnackbar(
  observer(function CloudAccountSettingsScreen() {
    const { t } = useTranslation();
    const alert = useAlert();
    // leaveAccount sends its action to the parent of this navigator. Without a parent it does
    // nothing, and the page stays open.
    const navigation = useNavigation();
    const cloudStore = useCloudStore();
    const openCloudPage = useOpenCloudPage();
    // Two tasks, so that the spinner turns only in the row whose work is running. A shared one
    // would show it in both.
    const logout = useCloudTask();
    const deletion = useCloudTask();
    // One flag of the store disables both rows together, whichever of them was pressed.
    const isLeaving = cloudStore.isProcessingLogin;

    /** Nobody goes back to the pages of an account that they have left. */
    const leaveAccount = () =>
      navigation
        .getParent()
        ?.dispatch(StackActions.popTo('RootSettingsScreen', { screen: 'SettingsScreen' }));
    // Nothing is deleted by opening the alert: only its destructive button calls the store, and
    // "cancel" has no handler.
    const askToDelete = () =>
      alert({
        title: t(account.delete.default),
        message: t(account.delete.info),
        buttons: [
          { text: t(tk.common.cancel), style: 'cancel' },
          {
            text: t(tk.common.delete),
            style: 'destructive',
            // deleteAccount() must be called inside this handler. Called any earlier, it would
            // start before the person has agreed, as run receives a promise that is already under
            // way.
            onPress: () => deletion.run(cloudStore.deleteAccount(), { done: leaveAccount }),
          },
        ],
      });
    return (
      <AccountScreen title={t(overview.title)}>
        <AccountHeader email={cloudStore.loggedInEmail} verified={cloudStore.isVerified} withDivider />
        <SettingsSection>
          <SettingsListItem
            title={t(account.password)}
            icon="ui/key"
            testID={ids.password}
            onPress={() => openCloudPage('/settings')}
          />
          <SettingsListItem
            title={t(account.logout)}
            icon="ui/logout"
            testID={ids.logout}
            disabled={isLeaving}
            loading={logout.isRunning}
            onPress={() => logout.run(cloudStore.logout(), { done: leaveAccount })}
          />
          <SettingsListItem
            title={t(account.delete.default)}
            icon="ui/bin"
            testID={ids.delete}
            disabled={isLeaving}
            loading={deletion.isRunning}
            onPress={askToDelete}
          />
        </SettingsSection>
      </AccountScreen>
    );
  }),
);
