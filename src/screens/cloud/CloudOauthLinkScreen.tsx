/*
 * Has the cloud verify the params that the assistant returned with, as soon as the page has focus,
 * and shows how it went. The task tells whether the check is over, and the store's linkingResult
 * tells whether it succeeded. A spinner, a success with a way back, or an error follows from these
 * two.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { hasSessionEnded, outlineOf } from '@/cloud/client/errors';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, ProgressIndicator, VStack } from '@/design-system';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { ErrorPlaceholder, SuccessPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { Screen } from '@/ui/screen/Screen';
import { useLogger } from '@/ui/screen/useLogger';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useLeaveWithoutLogin } from './finishedSteps';
import { useCloudTask } from './useCloudTask';
import { useReportFailure } from './useReportFailure';

const { link } = tk.cloud.oauth;

/** Where the voice assistant comes back to once its user has agreed. */
export const CloudOauthLinkScreen = observer(function CloudOauthLinkScreen() {
  const { t } = useTranslation();
  const { goBack } = useCloudNavigation();
  const logger = useLogger('CloudOauthLinkScreen');
  const cloudStore = useCloudStore();
  const { params } = useCloudRoute<'CloudOauthLinkScreen'>();
  const report = useReportFailure();
  const { hasEnded, run } = useCloudTask();
  useLeaveWithoutLogin();

  // params is a dependency, so a page that is open already verifies again when it is given new
  // ones. The callback is memoized to keep other renders from starting the check again.
  useFocusEffect(
    useCallback(() => {
      run(cloudStore.verifyLinking(params), {
        // Each failure is logged, but just an ended session is passed on to report. For the others
        // the error placeholder is the only sign on the page.
        failed: (failure) => {
          logger.error('error while verifying linking', outlineOf(failure));
          if (hasSessionEnded(failure)) report(failure);
        },
      });
    }, [cloudStore, params, logger, report, run]),
  );
  // hasEnded has to be looked at first. linkingResult lives in the store and not in this page, so
  // before the page's own task is over it says nothing about the present link.
  return (
    <Screen title={t(link.title)} modal={isIOS} edges={['left', 'right', 'bottom']}>
      <VStack flex alignItems="center" justifyContent="center">
        {!hasEnded ? (
          <ProgressIndicator />
        ) : cloudStore.linkingResult ? (
          <>
            <SuccessPlaceholder title={t(link.success)} />
            <Button variant="filled" testID={testIds.cloud.account.linking.back} onPress={() => goBack()}>
              {t(link.back)}
            </Button>
          </>
        ) : (
          <ErrorPlaceholder title={t(link.failed)} />
        )}
      </VStack>
    </Screen>
  );
});
