/*
 * Puts the question to the cloud whenever the page gains focus, and shows CloudInquiryView until
 * there is an answer. An answer replaces this page with the consent page. A failure ends up either
 * in the view, with a retry, or with useReportFailure if the session is over.
 */
import { StackActions, useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { hasSessionEnded, outlineOf } from '@/cloud/client/errors';
import type { AccountLinkingQueryParams } from '@/cloud/client/records';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { useLogger } from '@/ui/screen/useLogger';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { CloudInquiryView } from './CloudInquiryView';
import { failureText } from './cloudFailure';
import { useLeaveWithoutLogin } from './finishedSteps';
import { useCloudTask } from './useCloudTask';
import { useReportFailure } from './useReportFailure';

/** Asks the cloud who it is that wants access to the account. */
export const CloudOauthAuthScreen = observer(function CloudOauthAuthScreen() {
  const { t } = useTranslation();
  const { dispatch } = useCloudNavigation();
  const logger = useLogger('CloudOauthAuthScreen');
  const cloudStore = useCloudStore();
  const { params } = useCloudRoute<'CloudOauthAuthScreen'>();
  const report = useReportFailure();
  const { run, leave } = useCloudTask();
  const [failure, setFailure] = useState<unknown>();
  useLeaveWithoutLogin();

  // Serves both the focus effect and the retry button. Its identity matters: if one of its
  // dependencies changes while the page has focus, the effect calls leave and asks again.
  const ask = useCallback(() => {
    setFailure(undefined);
    // These two are picked out for the consent page, which needs them for its answer. The question
    // itself takes params whole.
    const { redirect_uri = '', state = '' } = params;
    const { accountLinking } = cloudStore.ctx.meshCloudService;
    const question = accountLinking.getAccountLinkingInfo(params as unknown as AccountLinkingQueryParams);
    run(cloudStore.asUser(question), {
      // Back from there, this page would ask again at once, and nobody would get out.
      done: ({ client, consentData }) =>
        dispatch(
          StackActions.replace('CloudOauthConsentScreen', { client, consentData, redirect_uri, state }),
        ),
      failed: (error) => {
        logger.error('err', outlineOf(error));
        // An ended session is not put into failure, so the view stays on its spinner while report
        // deals with it. Other errors bring up the text and the retry button.
        if (hasSessionEnded(error)) report(error);
        else setFailure(error);
      },
      endsWithPage: true,
    });
  }, [params, cloudStore, dispatch, logger, report, run]);
  // leave is the clean-up and runs when the page loses focus or goes away. The inner useCallback
  // is needed because useFocusEffect starts over with each new function, which would mean a new
  // question on every render.
  useFocusEffect(
    useCallback(() => {
      ask();
      return leave;
    }, [ask, leave]),
  );
  return (
    <CloudInquiryView
      title="Auth"
      failure={
        failure !== undefined
          ? {
              title: t(tk.cloud.oauth.auth.title),
              subtitle: `${t(failureText(failure))}\n\n${JSON.stringify(outlineOf(failure))}`,
            }
          : undefined
      }
      retry={ask}
    />
  );
});
