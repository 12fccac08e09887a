/*
 * Supplies a handful of literal store objects through StoreContext, so that components which read
 * stores can be drawn without building real ones. A store passed as a prop replaces the whole
 * default of that name, while the network prop is merged field by field into the default active
 * network.
 */
import type { ReactNode } from 'react';
import type { Stores } from '@/app/stores';
import type { Network } from '@/network/networks/Network';
import { StoreContext } from '../stores/StoreContext';

/**
 * Made once per module, so stories that keep this default get the same object.
 */
const deviceStore = { isResettingDevice: false, nodes: [], devices: [] };

/** As much of an open network as a story draws. */
export const StubStores = ({
  network = {},
  children,
  ...stores
}: { network?: object; children: ReactNode } & { [store in keyof Stores]?: object }) => (
  <StoreContext
    value={
      {
        env: { featureFlags: {} },
        appStore: { appMode: 'project' },
        networkStore: {
          adminStore: { isAdminUser: true },
          networkActive: { isNetworkConnected: true, deviceStore, ...network } as unknown as Network,
        },
        bleAdapterStore: { isAdapterEnabled: true, isLocationEnabled: true },
        services: { translationService: { getDeviceNameForType: (type: string) => type } },
        otaStore: { updateNode: () => false, loadDevice: () => {} },
        permissionsStore: { isBleMeshPermissionsGranted: true },
        ...stores,
      } as unknown as Stores
    }
  >
    {children}
  </StoreContext>
);
