import { useEffect } from 'react';
import type { Device } from '@/devices/model/Device';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';

/** A switch that no box has learnt yet can do nothing but be taught in. */
export function EnoceanTeachInRedirect({ device: { id: deviceId } }: { device: Device }) {
  const { dispatch } = useRootNavigation();
  useEffect(() => {
    dispatch(
      ResetAction('TabDevices', [
        { name: 'RootEnoceanConfigScreen', params: { screen: 'EnoceanScanQRScreen', params: { deviceId } } },
      ]),
    );
  }, [dispatch, deviceId]);
  return null;
}
