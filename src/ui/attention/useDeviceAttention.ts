import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Device } from '@/devices/model/Device';
import { isBatteryDevice } from '@/devices/parts/DeviceBattery';

/** Keeps a battery device awake while its page is in front. Answers whether the device can take settings. */
export function useDeviceAttention(device: Device): boolean {
  const needsWaking = isBatteryDevice(device);
  const [isAwake, setAwake] = useState(!needsWaking);
  useFocusEffect(
    useCallback(() => {
      if (!needsWaking) return;
      const attention = device.reach.rxAttention().subscribe({
        next: () => setAwake(true),
        error: () => setAwake(false),
      });
      return () => attention.unsubscribe();
    }, [device, needsWaking]),
  );
  return isAwake;
}
