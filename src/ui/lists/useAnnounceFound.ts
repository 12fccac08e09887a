import { useEffect, useRef } from 'react';
import { useTranslation } from '@/core/translation/translations';
import type { Peripheral } from '@/link/scan/Peripheral';
import { deviceCountLabel } from '@/network/groups/deviceCountLabel';
import { announce } from '@/platform/screenReader';
import { useFindMember } from './useFindMember';

/** In milliseconds. Devices nearby are found at once, and named together. */
const GATHERING = 1000;
/** Nobody listens to more names. */
const MOST_NAMES = 3;

/** Tells people who don't see the list which devices a scan has found. */
export function useAnnounceFound(devices: readonly Peripheral[]): void {
  const { t } = useTranslation();
  const findMember = useFindMember();
  const told = useRef(new Set<string>());
  const tell = () => {
    const found = devices.filter(({ id }) => !told.current.has(id));
    for (const { id } of found) told.current.add(id);
    const names = found.map((device) => findMember(device)?.nameLabel ?? device.displayName);
    if (found.length > 0) {
      announce(found.length > MOST_NAMES ? deviceCountLabel(found.length, t) : names.join(', '));
    }
  };
  const latest = useRef(tell);
  useEffect(() => {
    latest.current = tell;
  });
  // The order changes with each signal, and tells nothing new.
  const ids = devices
    .map(({ id }) => id)
    .sort()
    .join();
  useEffect(() => {
    if (!ids) return;
    const timer = setTimeout(() => latest.current(), GATHERING);
    return () => clearTimeout(timer);
  }, [ids]);
}
