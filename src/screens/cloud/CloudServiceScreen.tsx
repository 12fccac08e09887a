/*
 * Describes one connected service and offers the step that fits it: linking if it has no clientId,
 * unlinking if it has one. The service arrives complete in the route params, and the page goes
 * back after either step has succeeded. The footer button shows that a request is running.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, createTextStyle, Typography, useDrawnColors, useTheme, VStack } from '@/design-system';
import { withSnackbar } from '@/ui/feedback/withSnackbar';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { BottomButton } from '@/ui/screen/BottomButton';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { AccountScreen } from './AccountScreen';
import { ALEXA_COLOR } from './ALEXA_COLOR';
import { useCloudTask } from './useCloudTask';

const texts = tk.cloud.service;
const ids = testIds.cloud.account.services;
const narrow = createTextStyle({ maxWidth: '80%' });

/** What a service does with the account, and whether it may. */
export const CloudServiceScreen = withSnackbar(
  observer(function CloudServiceScreen() {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const tokens = useDrawnColors();
    const { goBack } = useCloudNavigation();
    const cloudStore = useCloudStore();
    // This is the service as it was when the page was opened. Linking or unlinking does not change
    // it, so staying here afterwards would show the old status.
    const { service } = useCloudRoute<'CloudServiceScreen'>().params;
    const { isRunning, run } = useCloudTask();
    // clientId decides which button is shown, and service.linked decides the heading, its colour
    // and the description. The two are read separately: a service with a clientId whose linked is
    // false gets the text for not linked above the button that unlinks.
    const { title, icon, clientId, linkedDescription, notLinkedDescription } = service;
    // Fills the client placeholder in the translated texts, so one set of texts serves whichever
    // service is shown.
    const client = { client: title };
    // unlink needs the clientId, and the check for undefined narrows its type in that branch. Note
    // that undefined is the only value that counts as not connected; an empty clientId would still
    // lead to the unlink button. Unlinking is drawn as plain text in the error colour to set it
    // apart from linking.
    return (
      <AccountScreen
        variant="center-aligned"
        title={title}
        ScreenFooterComponent={
          clientId === undefined ? (
            <BottomButton
              justifyContent="center"
              testID={ids.link}
              loading={isRunning}
              onPress={() => run(cloudStore.linkWithAlexa(), { done: () => goBack(), endsWithPage: true })}
            >
              {t(texts.button.not_linked, client)}
            </BottomButton>
          ) : (
            <BottomButton
              justifyContent="center"
              variant="text"
              textStyle={{ color: tokens['md.sys.color.error'] }}
              testID={ids.unlink}
              loading={isRunning}
              onPress={() => run(cloudStore.unlink(clientId), { done: () => goBack() })}
            >
              {t(texts.button.linked, client)}
            </BottomButton>
          )
        }
      >
        <VStack flex alignItems="center" justifyContent="center" spacing={spacing(3)} padding={spacing(2)}>
          <CompatIcon kind={icon} size={128} color={ALEXA_COLOR} />
          <Typography
            variant="headlineSmall"
            role="heading"
            align="center"
            style={{ color: tokens[service.linked ? 'md.sys.color.secondary' : 'md.sys.color.error'] }}
          >
            {t(service.linked ? texts.linked : texts.not.linked, client)}
          </Typography>
          <Typography align="center" style={narrow}>
            {service.linked ? linkedDescription : notLinkedDescription}
          </Typography>
        </VStack>
      </AccountScreen>
    );
  }),
);
