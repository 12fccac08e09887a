import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button } from '@/design-system';
import { illustrations } from '@/ui/pictures/illustrations';
import { testIds } from '@/ui/testIds';
import { TabListEmptyView } from '../TabListEmptyView';
import { useOnPressAddDevice } from '../useOnPressAddDevice';

/** Invites to add the first device. */
export function HomeListEmptyView() {
  const { t } = useTranslation();
  const addDevice = useOnPressAddDevice();
  return (
    <TabListEmptyView
      image={illustrations.empty.devices}
      title={t(tk.tab.dashboard_empty_placeholder_title)}
      IOSButton={
        <Button variant="filled" testID={testIds.home.add} onPress={() => addDevice()}>
          {t(tk.network_project.empty.add)}
        </Button>
      }
    />
  );
}
