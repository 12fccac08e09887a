import type { Peripheral } from '@/link/scan/Peripheral';

/** As much of a found device as its row reads. */
export const peripheralMock = () =>
  ({
    id: 'test-peripheral-id',
    serviceData: '',
    displayName: 'Test',
    name: 'test-name',
    type: 'com.orvanta.12v.quendra',
    displaySignalStrengthIcon: 'ui/connectionWifiStrong',
  }) as unknown as Peripheral;
