import { useTranslation } from '@/core/translation/translations';
import { InfoBox, InfoBoxButton, observerFC } from '@/design-system';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useActiveNetwork, useCloudStore } from '@/ui/stores/storeHooks';
import { pendingMatter } from './pendingMatter';

export const DashboardInfoboxViewController = observerFC('DashboardInfoboxVC', () => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const network = useActiveNetwork();
  const cloudStore = useCloudStore();
  const matter =
    network &&
    pendingMatter(network, {
      isAlexaLinked: cloudStore.isLoggedIn && !cloudStore.isAlexaMissing,
      isCopyOutdated: cloudStore.isCopyOutdated(network),
      isCopyFromElsewhere: cloudStore.isCopyFromElsewhere(network),
    });
  if (!matter) return null;
  const { title, description, button, testID, page } = matter;
  return (
    <InfoBox
      title={t(title)}
      description={t(description)}
      action1={
        <InfoBoxButton
          testID={testID}
          onPress={() => navigate(page.name as 'DeviceScreen', page.params as never)}
        >
          {t(button)}
        </InfoBoxButton>
      }
      style={{ marginHorizontal: 16 }}
    />
  );
});
