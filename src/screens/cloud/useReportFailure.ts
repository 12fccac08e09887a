/*
 * Reports a failure either as an error message or by moving the user to a login page, depending on
 * whether the failure means that the session has ended. The callback takes the failure as its only
 * argument, so it can be handed straight to a promise's catch.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { hasSessionEnded } from '@/cloud/client/errors';
import { useTranslation } from '@/core/translation/translations';
import { useSnackbar } from '@/ui/feedback/SnackbarViewContainer';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { failureText } from './cloudFailure';

/** Tells the user of a failure: in a message, or on the page for the login that it takes. */
export function useReportFailure(): (failure: unknown) => void {
  const { t } = useTranslation();
  const { addItem } = useSnackbar();
  const { isFocused } = useNavigation();
  const { push } = useCloudNavigation();
  const cloudStore = useCloudStore();
  return useCallback(
    (failure) => {
      // The end of a session gets no message. A page out of focus drops it, or it would push a
      // login page over whatever the user has moved on to.
      if (!hasSessionEnded(failure)) addItem({ type: 'error', label: t(failureText(failure)) });
      else if (!isFocused()) return;
      else if (cloudStore.isValidEmail) push('CloudLoginPasswordScreen', { hasSessionEnded: true });
      else push('CloudInfoScreen');
    },
    [t, addItem, isFocused, push, cloudStore],
  );
}
