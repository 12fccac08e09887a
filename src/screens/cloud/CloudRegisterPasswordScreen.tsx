/*
 * Lets the user choose a password for the new account and leads on to the terms. Nothing is sent
 * to the cloud here: the page just waits until the store calls the password valid and then opens
 * CloudRegisterTermsScreen, where the registration takes place.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useTheme, VStack } from '@/design-system';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { ScreenWithInput } from '@/ui/screen/ScreenWithInput';
import { AccountHeader } from '@/ui/settings-header/AccountHeader';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useSkipLogin } from './finishedSteps';
import { NewPasswordInput } from './NewPasswordInput';

const { login, account } = tk.cloud;
const ids = testIds.cloud.register.password;

export const CloudRegisterPasswordScreen = observer(function CloudRegisterPasswordScreen() {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { push } = useCloudNavigation();
  const { params } = useCloudRoute<'CloudRegisterPasswordScreen'>();
  useSkipLogin(params?.onLoginResetState);
  // Reading these during render is what makes the observer follow them. The input below gets
  // neither a value nor a handler, so the store is the link between it and the next button.
  const { email, isValidPassword } = useCloudStore();
  return (
    <ScreenWithInput
      title={t(login.password.title)}
      confirm={{
        label: t(tk.common.next),
        testID: ids.next,
        disabled: !isValidPassword,
        // The params carry no password; they go on for the sake of onLoginResetState.
        onPress: () => push('CloudRegisterTermsScreen', params),
      }}
    >
      <VStack spacing={spacing(2)}>
        <AccountHeader email={email} icon="ui/wave" />
        <NewPasswordInput placeholder={t(account.password)} testID={ids.input} />
      </VStack>
    </ScreenWithInput>
  );
});
