/*
 * Names the service that asks for access, lists what it wants to do and sends the owner's choice
 * to the cloud. Everything shown comes from the route params, which CloudOauthAuthScreen fills
 * from the cloud's answer. Both buttons share one task and are disabled while it runs, so a second
 * choice has to wait for the first. Once the answer has gone through, afterConsent decides where
 * the navigation goes.
 */
import { type NavigationState, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  AnimatedBottomContainer,
  Button,
  CompatIcon,
  createTextStyle,
  HStack,
  Typography,
  useTheme,
  VStack,
} from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { withSnackbar } from '@/ui/feedback/withSnackbar';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { AccountScreen } from './AccountScreen';
import { ALEXA_COLOR } from './ALEXA_COLOR';
import { afterConsent } from './finishedSteps';
import { useCloudTask } from './useCloudTask';

const { consent } = tk.cloud.oauth;
/**
 * Maps the scopes of a request to texts. The type is Partial because a scope is a free string: one
 * that has no entry here is listed with the text for unknown permissions instead of being left
 * out. For example, read, offline_access and email give three lines: read, offline and unknown.
 */
const permissions: Partial<Record<string, TextKey>> = {
  read: consent.permissions.read,
  write: consent.permissions.write,
  offline: consent.permissions.offline,
  offline_access: consent.permissions.offline,
};
const narrow = createTextStyle({ maxWidth: '80%' });

/** The owner of the account decides what another service may do with it. */
export const CloudOauthConsentScreen = withSnackbar(
  observer(function CloudOauthConsentScreen() {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const navigation = useNavigation();
    const cloudStore = useCloudStore();
    // client is just for display. The rest, with consentData, redirect_uri and state, is what
    // answerConsent needs to reply to the request.
    const { client, ...request } = useCloudRoute<'CloudOauthConsentScreen'>().params;
    const { isRunning, run } = useCloudTask();

    // A denial is sent to the cloud like a consent; it does not merely close the page.
    const answer = (isAllowed: boolean) =>
      run(cloudStore.answerConsent(isAllowed, request), {
        // Two different things are called state here: the argument is the navigation state at the
        // moment of the answer, while request.state belongs to the request for access. The
        // function form of dispatch supplies the first, so pages opened or closed since the last
        // render are taken into account.
        done: () => navigation.dispatch((state: NavigationState) => afterConsent(state, request.state)),
      });
    return (
      <AccountScreen
        variant="center-aligned"
        title={t(consent.title)}
        ScreenFooterComponent={
          <AnimatedBottomContainer>
            <HStack justifyContent="space-between" margin={spacing(3)}>
              <Button disabled={isRunning} onPress={() => answer(false)}>
                {t(consent.deny)}
              </Button>
              <Button variant="filled" disabled={isRunning} onPress={() => answer(true)}>
                {t(consent.allow)}
              </Button>
            </HStack>
          </AnimatedBottomContainer>
        }
      >
        <VStack alignItems="center" spacing={spacing(2)} padding={spacing(2)}>
          <CompatIcon kind="services/alexa" size={144} color={ALEXA_COLOR} />
          <Typography variant="headlineSmall" role="heading" align="center">
            {client.name}
          </Typography>
          <Typography align="center" style={narrow}>
            {t(consent.info, { application: client.name })}
          </Typography>
          <VStack spacing={spacing(1)}>
            {request.consentData.requested_scope.map((scope) => (
              <Typography
                key={scope}
              >{`- ${t(permissions[scope] ?? consent.permissions.unknown)}`}</Typography>
            ))}
          </VStack>
        </VStack>
      </AccountScreen>
    );
  }),
);
