import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarIconButton, Button, isIOS } from '@/design-system';
import type { ImageProps } from '@/ui/pictures/Image';
import { oneSection, ScreenRowList } from '@/ui/screen/ScreenRowList';
import { useAppStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { ButtonFabCompat } from '../ButtonFabCompat';
import { HeaderButtonsTabsViewController } from '../HeaderButtonsTabsViewController';
import { TabListEmptyView } from '../TabListEmptyView';
import { TabScreen } from '../TabScreen';

interface ListTabProps<Item> {
  title: string;
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  testID?: string;
  /** Whether there is anything to make a new item of. */
  isAddAvailable: boolean;
  /** iPhones may offer it all the same. */
  hasHeaderButton?: boolean;
  addLabel: string;
  addTestID: string;
  onAdd: () => void;
  empty: { image: ImageProps['source']; title: string; button: string };
}

/** A tab that lists things of one kind, and adds to them. */
export const ListTab = observer(function ListTab<Item>({
  title,
  items,
  renderItem,
  testID,
  isAddAvailable,
  hasHeaderButton = isAddAvailable,
  addLabel,
  addTestID,
  onAdd,
  empty,
}: ListTabProps<Item>) {
  const { t } = useTranslation();
  const isControlling = useAppStore().appMode === 'user';
  const add = { testID: addTestID, onPress: onAdd };
  return (
    <TabScreen
      title={title}
      headerRight={
        <HeaderButtonsTabsViewController>
          {isIOS && hasHeaderButton ? (
            <AppBarIconButton icon="ui/add" aria-label={addLabel} {...add} />
          ) : null}
        </HeaderButtonsTabsViewController>
      }
      androidFab={isAddAvailable ? <ButtonFabCompat iconKind="ui/add" label={addLabel} {...add} /> : null}
    >
      <ScreenRowList
        testID={testID}
        sections={oneSection(items)}
        renderItem={renderItem}
        empty={
          <TabListEmptyView
            image={empty.image}
            title={empty.title}
            // Devices can't be added here.
            info={
              !isAddAvailable && isControlling ? t(tk.settings.mode.switch.to.setup.description) : undefined
            }
            IOSButton={
              isAddAvailable ? (
                <Button variant="filled" testID={testIds.home.add} onPress={onAdd}>
                  {empty.button}
                </Button>
              ) : null
            }
          />
        }
      />
    </TabScreen>
  );
});
