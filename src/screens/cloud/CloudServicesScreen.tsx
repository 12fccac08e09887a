import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { BadgeContainer, CompatIcon, useTheme } from '@/design-system';
import { withSnackbar } from '@/ui/feedback/withSnackbar';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';
import { useCloudNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { BottomButton } from '@/ui/screen/BottomButton';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { AccountScreen } from './AccountScreen';
import { type CloudService, cloudServices } from './cloudServices';
import { useLeaveWithoutLogin } from './finishedSteps';
import { useCloudTask } from './useCloudTask';

/** Everything that may use the account. Services can also be linked and unlinked elsewhere. */
export const CloudServicesScreen = withSnackbar(
  observer(function CloudServicesScreen() {
    const { t } = useTranslation();
    const { navigate } = useCloudNavigation();
    const cloudStore = useCloudStore();
    const { run, isRunning } = useCloudTask();
    useLeaveWithoutLogin();
    const load = useCallback(() => {
      run(cloudStore.loadLinkedClients());
    }, [run, cloudStore]);
    useFocusEffect(load);
    const title = t(tk.cloud.services.settings.title);
    if (!cloudStore.areClientsKnown) {
      return (
        <AccountScreen
          title={title}
          ScreenFooterComponent={
            <BottomButton justifyContent="center" loading={isRunning} onPress={load}>
              {t(tk.common.retry)}
            </BottomButton>
          }
        >
          <ImagePlaceholder image={illustrations.devicecloud} title={title} />
        </AccountScreen>
      );
    }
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
