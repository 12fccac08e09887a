interface Phone {
  isLocationEnabled: boolean;
  isAdapterEnabled: boolean;
  isBleMeshPermissionsGranted: boolean;
}

/** What the phone lacks to reach a network, the first thing to mend. */
export function missingRequirement(phone: Phone): 'location' | 'permissions' | 'adapter' | undefined {
  if (!phone.isLocationEnabled) return 'location';
  if (!phone.isBleMeshPermissionsGranted) return 'permissions';
  return phone.isAdapterEnabled ? undefined : 'adapter';
}

interface Home {
  isDemoModus: boolean;
  link: { isConnected: boolean; uiConnectionTask: { connectionState: { type: string } } | null };
  deviceStore: {
    removal: { isResettingDevice: boolean };
    nodes: readonly unknown[];
    devices: readonly unknown[];
  };
}

export type NetworkStatus = 'resetting' | 'requirement' | 'scanning' | 'connecting' | 'disconnected';

/** The one thing to tell about a network that cannot be used right now. */
export function networkStatus(home: Home, phone: Phone): NetworkStatus | undefined {
  const { removal, nodes, devices } = home.deviceStore;
  if (removal.isResettingDevice) return 'resetting';
  if (nodes.length > 0 && !home.isDemoModus && missingRequirement(phone)) return 'requirement';
  if (devices.length === 0) return undefined;
  const connection = home.link.uiConnectionTask?.connectionState.type;
  if (connection === 'scanning' || connection === 'connecting') return connection;
  return home.link.isConnected ? undefined : 'disconnected';
}
