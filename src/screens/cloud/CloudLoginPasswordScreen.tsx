/*
 * Asks for the password of the account whose e-mail the cloud store holds, and logs in. The
 * confirm button and the go key of the keyboard both lead to logIn, which runs the store's
 * tryLogin and ends in finish or in an error box. tryLogin gets no arguments from here, so the
 * page relies on the store for what was entered.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CloudLoginError } from '@/cloud/client/errors';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, ErrorBox, isAndroid, Typography, useTheme, VStack } from '@/design-system';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { ScreenWithInput } from '@/ui/screen/ScreenWithInput';
import { AccountHeader } from '@/ui/settings-header/AccountHeader';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useLoginEnd } from './finishedSteps';
import { useCloudTask } from './useCloudTask';
import { useOpenCloudPage } from './useOpenCloudPage';
import { usePasswordOfPage } from './usePasswordOfPage';

const { login, account, failure: failures } = tk.cloud;
const ids = testIds.cloud.login.password;

export const CloudLoginPasswordScreen = observer(function CloudLoginPasswordScreen() {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const cloudStore = useCloudStore();
  const password = usePasswordOfPage();
  // The params can be missing, hence the optional chaining. If hasSessionEnded is set, a line
  // above the input explains why a login is asked for again.
  const { params } = useCloudRoute<'CloudLoginPasswordScreen'>();
  const finish = useLoginEnd(params?.onLoginResetState);
  const openCloudPage = useOpenCloudPage();
  const { isRunning, run } = useCloudTask();
  // Unknown, because a rejected promise can carry anything. The error box tells just two cases
  // apart: a CloudLoginError reads as invalid credentials, whatever else as an internal error.
  const [failure, setFailure] = useState<unknown>();
  // The account's lists may be out of reach although somebody has logged in. Their pages fetch them again.
  const fail = (error: unknown) => (cloudStore.isLoggedIn ? finish() : setFailure(error));
  // Clears the last failure first, so that its box is gone while the new attempt runs. A rejection
  // goes through fail, which takes it for a success if the store says that somebody is logged in.
  const logIn = () => {
    setFailure(undefined);
    return run(cloudStore.tryLogin(), { done: finish, failed: fail, endsWithPage: true });
  };
  // An empty password disables the confirm button on Android alone. On iOS just a running login
  // does.
  return (
    <ScreenWithInput
      title={t(login.password.title)}
      confirm={{
        label: t(login.password.login_button),
        ios: { label: t(tk.common.done) },
        testID: ids.next,
        loading: isRunning,
        disabled: isRunning || (isAndroid && password.value === ''),
        onPress: logIn,
      }}
    >
      <VStack spacing={spacing(2)}>
        <AccountHeader email={cloudStore.email} />
        {params?.hasSessionEnded ? <Typography align="center">{t(failures.session_ended)}</Typography> : null}
        <PasswordInput
          placeholder={t(account.password)}
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={logIn}
          testID={ids.input}
          {...password}
        />
        <Button
          testID={ids.forgot}
          style={{ alignSelf: 'flex-start' }}
          onPress={() => openCloudPage('/password-reset')}
        >
          {t(login.forgot_password)}
        </Button>
        {failure ? (
          <ErrorBox
            centered
            title={t(login.error.title)}
            description={t(
              failure instanceof CloudLoginError ? login.error.invalid_credentials : login.error.internal,
            )}
          />
        ) : null}
      </VStack>
    </ScreenWithInput>
  );
});
