/*
 * Verifies an account with a code that is typed or comes with the route. The form keeps the code
 * in local state and sends it through the store, with a second attempt in one case where the typed
 * code differs from the mailed one. Success leads back within a stack that holds a consent page,
 * and otherwise to the account settings. A failure leaves the form as it is, so the code can be
 * corrected.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { Effect } from 'effect';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { hasSessionEnded, isUnanswered } from '@/cloud/client/errors';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, ProgressIndicator, TextInput, Typography, useTheme, VStack } from '@/design-system';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { type SnackbarProps, withSnackbar } from '@/ui/feedback/withSnackbar';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { ScreenWithInput } from '@/ui/screen/ScreenWithInput';
import { AccountHeader } from '@/ui/settings-header/AccountHeader';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { isConsentStep } from './finishedSteps';
import { useCloudTask } from './useCloudTask';
import { useReportFailure } from './useReportFailure';

const { verification, info } = tk.cloud;
interface MailedCode {
  code?: string;
  flow?: string;
}

const ids = testIds.cloud.account.verification;

/** Takes the code that the cloud has mailed. The link in that mail brings it along, also while the page is open. */
export function CloudVerificationScreen() {
  const { params } = useCloudRoute<'CloudVerificationScreen'>();
  // The form reads the mailed code just once, as the initial value of its state. A link that
  // arrives while the page is open changes the key, which mounts a new form with the new code and
  // drops what was typed.
  return <VerificationForm key={`${params?.flow} ${params?.code}`} {...params} />;
}

const VerificationForm = withSnackbar<MailedCode>(
  observer(function VerificationForm({ code: mailed = '', flow, snackbar }: MailedCode & SnackbarProps) {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const navigation = useNavigation();
    const { push, goBack } = useCloudNavigation();
    const cloudStore = useCloudStore();
    const report = useReportFailure();
    const { run } = useCloudTask();
    const [code, setCode] = useState(mailed);
    const submit = () => {
      const typed = code.trim();
      // Within this function the name hides the text keys of the same name. The first attempt
      // always carries the flow from the route, if there is one.
      const verification = cloudStore.verifyAccount({ code: typed, flow });
      // An unchanged code belongs to the flow of its link, so one attempt is enough. If the link
      // brought 111111 and 222222 was typed, a refusal with the flow is followed by an attempt
      // without it. A failure that counts as unanswered is passed on at once, as it says nothing
      // about the code.
      if (mailed === '' || typed === mailed) return verification;
      // The link may be an old one, and the code that was typed from a newer mail.
      return Effect.catchIf(
        verification,
        (failure) => !isUnanswered(failure),
        () => cloudStore.verifyAccount({ code: typed }),
      );
    };
    const verify = () =>
      run(submit(), {
        done: () => {
          // A consent page in this stack still waits for its answer. Replacing the stack would
          // throw that question away, so the form just goes back one page.
          if (navigation.getState()?.routes.some(isConsentStep)) return goBack();
          // The parent navigator gets the action, so the whole cloud stack is exchanged for a new
          // one and nobody can go back to the used form.
          navigation
            .getParent()
            ?.dispatch(StackActions.replace('RootCloudScreen', { screen: 'CloudAccountSettingsScreen' }));
        },
        failed: (failure) =>
          hasSessionEnded(failure)
            ? report(failure)
            : snackbar.addItem({ type: 'error', label: t(verification.failed) }),
      });
    return (
      <ScreenWithInput
        title={t(verification.title)}
        confirm={{
          label: t(verification.verify),
          ios: { label: t(tk.common.next) },
          testID: ids.verify,
          loading: cloudStore.isVerifyingAccount,
          onPress: verify,
        }}
      >
        <SnackbarViewContainer useParentContext spacing={spacing(1)} style={{ marginTop: spacing(2) }}>
          <VStack spacing={spacing(2)}>
            {cloudStore.isLoggedIn ? (
              <AccountHeader email={cloudStore.loggedInEmail} icon="ui/done" />
            ) : cloudStore.isFetchingUserInfo ? (
              <ProgressIndicator />
            ) : (
              <Button onPress={() => push('CloudInfoScreen')}>{t(info.login_button)}</Button>
            )}
            <Typography align="center">{t(verification.hint)}</Typography>
            <TextInput
              variant="filled"
              aria-label={t(verification.code)}
              placeholder={t(verification.code)}
              keyboardType="numeric"
              textContentType="oneTimeCode"
              autoComplete="one-time-code"
              autoCapitalize="none"
              autoCorrect={false}
              returnKeyType="done"
              value={code}
              onChangeText={setCode}
              testID={ids.code}
            />
          </VStack>
        </SnackbarViewContainer>
      </ScreenWithInput>
    );
  }),
);
