/*
 * Registers the account once the terms and the privacy statement have both been accepted. Each
 * checkbox toggles an entry in accepted, and the button stays disabled until that list is as long
 * as conditions. tryRegister then leads to finish, to a box with the reason for a refusal, or to a
 * general report of the failure.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CloudRegistrationError, outlineOf } from '@/cloud/client/errors';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CheckboxItem, ErrorBox, useTheme, VStack } from '@/design-system';
import { withSnackbar } from '@/ui/feedback/withSnackbar';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudRoute } from '@/ui/navigation/useRootRoute';
import { useLogger } from '@/ui/screen/useLogger';
import { AccountHeader } from '@/ui/settings-header/AccountHeader';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { AccountScreen } from './AccountScreen';
import { refusalText } from './cloudFailure';
import { useLoginEnd, useSkipLogin } from './finishedSteps';
import { TypographyWithLink, withoutLink } from './TypographyWithLink';
import { useCloudTask } from './useCloudTask';
import { useReportFailure } from './useReportFailure';

const { registration } = tk.cloud;
const ids = testIds.cloud.register.accept;

/**
 * The checkboxes and the number of consents needed both derive from this list, so a further entry
 * is required at once. page serves as the React key and as the target of the link in the text.
 */
const conditions = [
  { text: registration.terms, page: 'AboutLegalScreen', testID: ids.terms },
  { text: registration.privacy, page: 'AboutPrivacyScreen', testID: ids.privacy },
] as const;
type Condition = (typeof conditions)[number];

/** The last step of a registration. */
export const CloudRegisterTermsScreen = withSnackbar(
  observer(function CloudRegisterTermsScreen() {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { navigate } = useCloudNavigation();
    const logger = useLogger('CloudRegisterTermsScreen');
    const cloudStore = useCloudStore();
    const { params } = useCloudRoute<'CloudRegisterTermsScreen'>();
    const finish = useLoginEnd(params?.onLoginResetState);
    const report = useReportFailure();
    const { isRunning: isWaiting, run } = useCloudTask();
    // isWaiting tells the hook that this page's own registration is under way, as opposed to a
    // login that came about elsewhere.
    useSkipLogin(params?.onLoginResetState, isWaiting);
    const isRunning = cloudStore.isProcessingRegistration;
    // Holds the entries of conditions themselves. includes compares by identity, which works
    // because that list is created once for the module. With two conditions, accepting one gives 1
    // < 2 and the button stays disabled; the second gives 2 and enables it, and taking one back
    // disables it again.
    const [accepted, setAccepted] = useState<readonly Condition[]>([]);
    const [refusal, setRefusal] = useState<CloudRegistrationError>();

    // The updater form builds on the latest list, so two quick presses both count. It returns a
    // new array, since React would ignore a change made in place.
    const toggle = (condition: Condition) =>
      setAccepted((now) =>
        now.includes(condition) ? now.filter((other) => other !== condition) : [...now, condition],
      );
    // A refusal by the cloud is an expected outcome: it is shown in the page and not logged.
    // Whatever else went wrong is logged in outline and handed to report.
    const fail = (failure: unknown) => {
      if (failure instanceof CloudRegistrationError) return setRefusal(failure);
      logger.error('Unexpected error during registration', outlineOf(failure));
      report(failure);
    };
    // The label holds a link, so a press on it can mean two things: the plain text toggles the
    // checkbox, the link opens the page to read. The aria-label gives the same sentence with
    // withoutLink applied, as the name of the checkbox.
    return (
      <AccountScreen
        variant="center-aligned"
        title={t(registration.terms_title)}
        confirm={{
          label: t(registration.register),
          ios: { label: t(tk.common.done) },
          testID: ids.next,
          loading: isRunning,
          disabled: isRunning || accepted.length < conditions.length,
          onPress: () => run(cloudStore.tryRegister(), { done: finish, failed: fail }),
        }}
      >
        <AccountHeader email={cloudStore.email} withDivider />
        <VStack paddingVertical={spacing(1)}>
          {conditions.map((condition) => (
            <CheckboxItem
              key={condition.page}
              value={accepted.includes(condition)}
              onPress={() => toggle(condition)}
              aria-label={withoutLink(t(condition.text))}
              testID={condition.testID}
              label={
                <TypographyWithLink
                  translationKey={condition.text}
                  onPressText={() => toggle(condition)}
                  onPress={() => navigate('RootSettingsScreen', { screen: condition.page })}
                />
              }
            />
          ))}
        </VStack>
        {refusal ? (
          <ErrorBox
            centered
            title={t(registration.error_title)}
            description={refusalText(refusal, t)}
            style={{ marginHorizontal: spacing(2) }}
          />
        ) : null}
      </AccountScreen>
    );
  }),
);
