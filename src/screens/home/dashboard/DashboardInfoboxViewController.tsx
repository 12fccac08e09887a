import { useTranslation } from '@/core/translation/translations';
import { InfoBox, InfoBoxButton } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { useCloudAccount } from '@/ui/stores/useCloudAccount';
import { pendingMatter } from './pendingMatter';

export const DashboardInfoboxViewController = observerFC('DashboardInfoboxVC', () => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const network = useActiveNetwork();
  const { isAlexaLinked } = useCloudAccount();
  const matter = network && pendingMatter(network, isAlexaLinked);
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
