/*
 * Puts the development page together and owns the store behind it. The store is made once, started
 * on mount and passed down to the lists, which read from it and call its actions. One scrolling
 * list carries everything: obstacles in its header, the network's devices in the middle, new
 * devices and developer tools in its footer. The design system takes the place of the whole page
 * while it is open.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Stores } from '@/app/stores';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  AppBarContainer,
  AppBarIconButton,
  createViewStyle,
  ListItemDivider,
  useTheme,
  useToggle,
} from '@/design-system';
import { DesignSystemPage } from './DesignSystemPage';
import { DeveloperTools } from './DeveloperTools';
import { DevelopmentStore } from './DevelopmentStore';
import { HomeDevices } from './HomeDevices';
import { NewDevices } from './NewDevices';
import { Obstacles } from './Obstacles';

const filling = createViewStyle({ flex: 1 });

/** Reaches devices, and keeps what developers need at hand. It is the first page until the app has its own. */
export const DevelopmentScreen = observer(function DevelopmentScreen({ stores }: { stores: Stores }) {
  const { t } = useTranslation();
  const { tokens, spacing } = useTheme();
  const insets = useSafeAreaInsets();
  // The initializer runs on the first render only, so scan and connection state survive later
  // renders. A different `stores` prop wouldn't reach this store.
  const [store] = useState(() => new DevelopmentStore(stores));
  const [showsDesignSystem, toggleDesignSystem] = useToggle();
  // Starting returns the function that ends the searches and the connection, which React calls on
  // unmount. The effect has to stay above the early return: hooks must run in every render, and
  // the store keeps working while the design system is shown.
  useEffect(() => store.start(), [store]);
  if (showsDesignSystem) return <DesignSystemPage onClose={toggleDesignSystem} />;
  return (
    <View style={[filling, { backgroundColor: tokens['md.sys.color.background'] }]}>
      <View style={{ height: insets.top, backgroundColor: tokens['md.custom.color.surface.elevation1'] }} />
      <AppBarContainer
        variant="large"
        title={stores.networkStore.networkActive?.name ?? 'Linvo Mesh'}
        headerRight={
          <AppBarIconButton
            icon="ui/refresh"
            aria-label={t(tk.network_add_device.scanning.empty_placeholder.button)}
            disabled={!store.isReady || store.isSearching}
            onPress={store.search}
          />
        }
        renderScrollView={(scrollProps) => (
          <HomeDevices
            store={store}
            scrollProps={scrollProps}
            header={<Obstacles {...stores} />}
            footer={
              <View style={{ paddingBottom: insets.bottom + spacing(2) }}>
                <NewDevices store={store} />
                <ListItemDivider />
                <DeveloperTools
                  debugLogStore={stores.debugLogStore}
                  onOpenDesignSystem={toggleDesignSystem}
                />
              </View>
            }
          />
        )}
      />
    </View>
  );
});
