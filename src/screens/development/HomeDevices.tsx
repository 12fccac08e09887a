/*
 * Draws the active network's devices as a virtualized list that also carries the page's header and
 * footer, so that all of it scrolls as one. The devices come from the store, and each row gets the
 * store to read its own state from.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactElement } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AnimatedFlashList, ListHeader } from '@/design-system';
import type { DevelopmentStore } from './DevelopmentStore';
import type { HomeDevice } from './HomeDevice';
import { HomeDeviceRow } from './HomeDeviceRow';

interface HomeDevicesProps {
  store: DevelopmentStore;
  header: ReactElement;
  footer: ReactElement;
  /**
   * Comes from the app bar container that renders this list. These props are spread last, so they
   * win over the list's own props of the same name.
   */
  scrollProps: Partial<ComponentProps<typeof AnimatedFlashList<HomeDevice>>>;
}

/** The devices of the active network, between everything else on the page. */
export const HomeDevices = observer(function HomeDevices({
  store,
  header,
  footer,
  scrollProps,
}: HomeDevicesProps) {
  const { t } = useTranslation();
  // Without an active network this is empty: the heading and the test id go, while header and
  // footer stay.
  const { devices } = store;
  return (
    <AnimatedFlashList
      testID={devices.length > 0 ? 'home-devices' : undefined}
      data={devices}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <HomeDeviceRow store={store} device={item} />}
      ListHeaderComponent={
        <>
          {header}
          {devices.length > 0 ? <ListHeader>{t(tk.common.devices)}</ListHeader> : null}
        </>
      }
      ListFooterComponent={footer}
      {...scrollProps}
    />
  );
});
