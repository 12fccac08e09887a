import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarIconButton, isIOS } from '@/design-system';
import { testIds } from '@/ui/testIds';
import { ButtonFabCompat } from '../ButtonFabCompat';
import { HeaderButtonsTabsViewController } from '../HeaderButtonsTabsViewController';
import { TabScreen } from '../TabScreen';
import { useOnPressAddDevice } from '../useOnPressAddDevice';
import { TabHomeViewController } from './TabHomeViewController';

export const TabDevices = observer(function TabDevicesScreen() {
  const { t } = useTranslation();
  const addDevice = useOnPressAddDevice();
  const label = t(tk.home.fab_button.device);
  const add = { testID: testIds.home.add, onPress: () => addDevice() };
  return (
    <TabScreen
      title={t(tk.common.devices)}
      headerRight={
        <HeaderButtonsTabsViewController>
          {isIOS ? <AppBarIconButton icon="ui/add" aria-label={label} {...add} /> : null}
        </HeaderButtonsTabsViewController>
      }
      androidFab={<ButtonFabCompat iconKind="ui/add" label={label} {...add} />}
    >
      <TabHomeViewController />
    </TabScreen>
  );
});
