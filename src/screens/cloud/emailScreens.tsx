/*
 * Asks for the mail address, with two thin screens around one shared form. The address and its
 * validity live in the cloud store, so switching between login and registration keeps what was
 * typed. The route only carries where to go after the login.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { selectAndroidOrIOS, TextInput } from '@/design-system';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { ScreenWithInput } from '@/ui/screen/ScreenWithInput';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useSkipLogin } from './finishedSteps';

interface EmailScreenProps extends Pick<ComponentProps<typeof TextInput>, 'autoComplete'> {
  next: 'CloudLoginPasswordScreen' | 'CloudRegisterPasswordScreen';
  ids: { input: string; next: string };
}

const { email: texts } = tk.cloud.login;

/** The first step of a login and of a registration. They share the address. */
const EmailScreen = observer(function EmailScreen({ next, ids, ...inputProps }: EmailScreenProps) {
  const { t } = useTranslation();
  const { push } = useCloudNavigation();
  // Typed as the login route but used on both; that holds because the two routes declare the same
  // parameters.
  const { params } = useCloudRoute<'CloudLoginEmailScreen'>();
  useSkipLogin(params?.onLoginResetState);
  const { email, onChangeEmail, isValidEmail, showInvalidEmailError } = useCloudStore();
  return (
    <ScreenWithInput
      title={t(texts.title)}
      confirm={{
        label: t(tk.group.naming_button_next),
        ios: { label: t(tk.common.next) },
        testID: ids.next,
        disabled: !isValidEmail,
        // The parameters must travel on with each step. If they got lost, the last step would fall
        // back to afterLogin instead of opening the pages that were wanted.
        onPress: () => push(next, params),
      }}
    >
      <TextInput
        variant="filled"
        autoFocus
        aria-label={t(texts.title)}
        placeholder={t(texts.placeholder)}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        value={email}
        onChangeText={onChangeEmail}
        error={showInvalidEmailError}
        supportingText={showInvalidEmailError ? t(texts.invalid) : ''}
        testID={ids.input}
        {...inputProps}
      />
    </ScreenWithInput>
  );
});

export const CloudLoginEmailScreen = () => (
  <EmailScreen next="CloudLoginPasswordScreen" ids={testIds.cloud.login.email} autoComplete="username" />
);

/**
 * Android has its own autofill hint for the name of a new account; iOS gets the general one.
 */
export const CloudRegisterEmailScreen = () => (
  <EmailScreen
    next="CloudRegisterPasswordScreen"
    ids={testIds.cloud.register.email}
    autoComplete={selectAndroidOrIOS('username-new', 'username')}
  />
);
