import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { hasSessionEnded } from '@/cloud/client/errors';
import { linkingService } from '@/core/services/LinkingService';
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
import { useLogger } from '@/ui/screen/useLogger';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { AccountScreen } from './AccountScreen';
import { ALEXA_COLOR } from './ALEXA_COLOR';
import { answerAddress } from './answerAddress';
import { afterConsent } from './finishedSteps';
import { useCloudTask } from './useCloudTask';
import { useReportFailure } from './useReportFailure';

const { consent } = tk.cloud.oauth;
const permissions: Partial<Record<string, TextKey>> = {
  read: consent.permissions.read,
  write: consent.permissions.write,
  offline: consent.permissions.offline,
  offline_access: consent.permissions.offline,
};
const refusal = { error: 'access_denied', error_description: 'Failed to allow access' };
const narrow = createTextStyle({ maxWidth: '80%' });

/** The owner of the account decides what another service may do with it. */
export const CloudOauthConsentScreen = withSnackbar(
  observer(function CloudOauthConsentScreen() {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const navigation = useNavigation();
    const logger = useLogger('CloudOauthConsentScreen');
    const { accountLinking } = useCloudStore().ctx.meshCloudService;
    const { client, consentData, redirect_uri, state } = useCloudRoute<'CloudOauthConsentScreen'>().params;
    const report = useReportFailure();
    const { isRunning, run } = useCloudTask();

    const answer = async (fields: Record<string, string>) => {
      try {
        await linkingService.openURL(answerAddress(redirect_uri, fields));
      } catch {
        // The error may quote the address, with the code in it.
        logger.error('could not hand the answer over');
      }
      navigation.dispatch(afterConsent);
    };
    const refuse = () =>
      answer({ error: refusal.error, state, error_description: refusal.error_description });
    const allow = () =>
      run(accountLinking.allow(consentData), {
        done: (code) => answer({ code, state, source: 'app' }),
        failed: (failure) => (hasSessionEnded(failure) ? report(failure) : refuse()),
      });
    const deny = () => run(accountLinking.deny(consentData), { done: refuse });
    return (
      <AccountScreen
        variant="center-aligned"
        title={t(consent.title)}
        ScreenFooterComponent={
          <AnimatedBottomContainer>
            <HStack justifyContent="space-between" margin={spacing(3)}>
              <Button disabled={isRunning} onPress={deny}>
                {t(consent.deny)}
              </Button>
              <Button variant="filled" disabled={isRunning} onPress={allow}>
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
            {consentData.requested_scope.map((scope) => (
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
