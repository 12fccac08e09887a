/*
 * Changes the password of the account that is logged in. The current password is kept in the page,
 * while the new one is read from the cloud store, which also judges whether it is valid. The
 * result is told in a snackbar and the page stays open either way, so a failed attempt can be
 * corrected and repeated.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { CloudLoginError, CloudRegistrationError } from '@/cloud/client/errors';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useTheme, VStack } from '@/design-system';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { type SnackbarProps, withSnackbar } from '@/ui/feedback/withSnackbar';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { ScreenWithInput } from '@/ui/screen/ScreenWithInput';
import { useLogger } from '@/ui/screen/useLogger';
import { AccountHeader } from '@/ui/settings-header/AccountHeader';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { failureText, refusalText } from './cloudFailure';
import { NewPasswordInput } from './NewPasswordInput';
import { useCloudTask } from './useCloudTask';

const texts = tk.cloud.password_update;
const ids = testIds.cloud.account.passwordUpdate;

export const CloudPasswordUpdateScreen = withSnackbar(
  observer(function CloudPasswordUpdateScreen({ snackbar }: SnackbarProps) {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const logger = useLogger('CloudPasswordUpdateScreen');
    const cloudStore = useCloudStore();
    const { run } = useCloudTask();
    // Taken from the store rather than from useCloudTask, so the button also reflects an update
    // that was started before this page was opened.
    const isRunning = cloudStore.isUpdatingPassword;
    const [currentPassword, setCurrentPassword] = useState('');
    // Lets the next key of the first input move the focus to the second. That input submits
    // without blurring, so the keyboard need not close in between.
    const newPasswordField = useRef<ComponentRef<typeof TextInput>>(null);

    // Both passwords are read at the moment of the press. The button checks only the new one, so
    // an empty current password is sent like any other.
    const update = () => {
      logger.info('Updating password');
      run(cloudStore.updatePassword(currentPassword, cloudStore.password), {
        done: () => {
          logger.info('Password updated');
          // Empties the one field whose value belongs to this page; the new password is not
          // touched here.
          setCurrentPassword('');
          snackbar.addItem({ type: 'success', label: t(texts.updated) });
        },
        failed: (failure) => {
          // The most specific text wins. reason is false unless the failure is a
          // CloudRegistrationError, and the || below also passes over an empty refusal text. A
          // CloudLoginError therefore gives false and then texts.error, while a failure of neither
          // kind gets its text from failureText.
          const reason = failure instanceof CloudRegistrationError && refusalText(failure, t);
          const label = reason || t(failure instanceof CloudLoginError ? texts.error : failureText(failure));
          // Logs the translated label that the user sees, not the failure itself.
          logger.error('Password update failed', label);
          snackbar.addItem({ type: 'error', label });
        },
      });
    };
    return (
      <ScreenWithInput
        title={t(texts.title)}
        confirm={{
          label: t(texts.update),
          ios: { label: t(tk.common.next) },
          testID: ids.update,
          loading: isRunning,
          disabled: isRunning || !cloudStore.isValidPassword,
          onPress: update,
        }}
      >
        <SnackbarViewContainer useParentContext spacing={spacing(1)} style={{ marginTop: spacing(2) }}>
          <VStack spacing={spacing(2)}>
            <AccountHeader email={cloudStore.loggedInEmail} icon="ui/wave" />
            <PasswordInput
              placeholder={t(texts.current_password)}
              autoComplete="current-password"
              value={currentPassword}
              onChangeText={setCurrentPassword}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => newPasswordField.current?.focus()}
              testID={ids.currentPassword}
            />
            <NewPasswordInput
              ref={newPasswordField}
              autoFocus={false}
              placeholder={t(texts.new_password)}
              testID={ids.newPassword}
            />
          </VStack>
        </SnackbarViewContainer>
      </ScreenWithInput>
    );
  }),
);
