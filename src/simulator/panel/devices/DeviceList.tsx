import partition from 'lodash/partition';
import { useEffect, useReducer } from 'react';
import { getFilterCategory } from '@/catalogue/deviceTypes';
import { useChanges, useSimulator } from '../SimulatorContext';
import { DeviceCard } from './DeviceCard';
import styles from './DeviceList.module.css';
import { type DeviceLook, lookOf } from './DeviceLook';

/** Switches and sensors: what people press comes before what it acts on. */
const comeFirst = new Set(['controller', 'sensor']);

const groups: readonly { title: string; holds: (look: DeviceLook) => boolean }[] = [
  { title: 'In a network', holds: ({ isMember }) => isMember },
  { title: 'New', holds: ({ isMember }) => !isMember },
];

const fits = ({ name, signature }: DeviceLook, wanted: string): boolean =>
  `${name} ${signature}`.toLowerCase().includes(wanted.trim().toLowerCase());

interface Props {
  /** A part of the names to show. */
  wanted: string;
  /** The device that came last, by its id. */
  added?: string;
}

export function DeviceList({ wanted, added }: Props) {
  useChanges();
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  // The phone is another page, and tells this one in that way when its owner has renamed something.
  useEffect(() => {
    window.addEventListener('storage', drawAgain);
    return () => window.removeEventListener('storage', drawAgain);
  }, []);
  const found = useSimulator()
    .devices.map((device) => ({ device, look: lookOf(device) }))
    .filter(({ look }) => fits(look, wanted));
  const shown = partition(found, ({ device }) => comeFirst.has(getFilterCategory(device.type))).flat();
  return groups.map(({ title, holds }) => {
    const members = shown.filter(({ look }) => holds(look));
    return members.length > 0 ? (
      <section key={title} aria-label={title} className={styles.group}>
        <h2>
          {title} <span>{members.length}</span>
        </h2>
        <ul>
          {members.map(({ device, look }) => (
            <DeviceCard key={device.id} device={device} look={look} isAdded={device.id === added} />
          ))}
        </ul>
      </section>
    ) : null;
  });
}
