/*
 * Lists the services that can use the account and loads them afresh whenever the page gains focus.
 * The store holds the list; until it is known, an inquiry view takes the page's place and offers a
 * retry. Once it is known, cloudServices turns it into rows, and a press hands the whole item to
 * the next page as a route parameter.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { hasSessionEnded } from '@/cloud/client/errors';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { BadgeContainer, CompatIcon, useTheme } from '@/design-system';
import { withSnackbar } from '@/ui/feedback/withSnackbar';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { AccountScreen } from './AccountScreen';
import { CloudInquiryView } from './CloudInquiryView';
import { failureText } from './cloudFailure';
import { type CloudService, cloudServices } from './cloudServices';
import { useLeaveWithoutLogin } from './finishedSteps';
import { useCloudTask } from './useCloudTask';
import { useReportFailure } from './useReportFailure';

/** Everything that may use the account. Services can also be linked and unlinked elsewhere. */
export const CloudServicesScreen = withSnackbar(
  observer(function CloudServicesScreen() {
    const { t } = useTranslation();
    const { navigate } = useCloudNavigation();
    const cloudStore = useCloudStore();
    const { run } = useCloudTask();
    const report = useReportFailure();
    const [failure, setFailure] = useState<unknown>();
    useLeaveWithoutLogin();
    // Has to keep its identity between renders: useFocusEffect runs a changed callback again, and
    // with a new one per render each load would set off the next.
    const load = useCallback(() => {
      setFailure(undefined);
      run(cloudStore.loadLinkedClients(), {
        // Rows that are already there stay, so a failed reload is just reported. An ended session
        // is reported as well and leaves `failure` undefined, so the inquiry view shows no failure
        // text for it.
        failed: (error) =>
          cloudStore.areClientsKnown || hasSessionEnded(error) ? report(error) : setFailure(error),
      });
    }, [run, report, cloudStore]);
    useFocusEffect(load);
    const title = t(tk.cloud.services.settings.title);
    if (!cloudStore.areClientsKnown) {
      const subtitle = failure !== undefined && t(failureText(failure));
      return <CloudInquiryView title={title} failure={subtitle ? { subtitle } : undefined} retry={load} />;
    }
    // The voice assistant has no clientId while it isn't linked, so its title serves as the key
    // then.
    return (
      <AccountScreen title={title}>
        <SettingsSection>
          {cloudServices(cloudStore, t).map((service) => (
            <CloudServiceItem
              key={service.clientId ?? service.title}
              service={service}
              onPress={() => navigate('CloudServiceScreen', { service })}
            />
          ))}
        </SettingsSection>
      </AccountScreen>
    );
  }),
);

/**
 * A badge around the icon marks a service that isn't linked yet.
 */
function CloudServiceItem({ service, onPress }: { service: CloudService; onPress: () => void }) {
  const { tokens } = useTheme();
  const icon = <CompatIcon kind={service.icon} size={24} color={tokens['md.sys.color.on-surface-variant']} />;
  return (
    <SectionCell
      primary={service.title}
      leftDetail={service.linked ? icon : <BadgeContainer variant="small">{icon}</BadgeContainer>}
      rightDetail={<SectionChevron />}
      testID={testIds.cloud.account.services.listItem}
      onPress={onPress}
    />
  );
}
