import difference from 'lodash/difference';
import isEqual from 'lodash/isEqual';
import partition from 'lodash/partition';
import { useEffect, useReducer, useState } from 'react';
import { getFilterCategory } from '@/catalogue/deviceTypes';
import { hasBluetooth } from '../../home/identity';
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

/**
 * The switch without Bluetooth that has joined last, by its id: just when its card goes to the other members, the app
 * asks for a press of its buttons.
 */
function useJoinedSwitch(): string | undefined {
  const members = useSimulator()
    .devices.filter(({ type, isMember }) => !hasBluetooth(type) && isMember)
    .map(({ id }) => id);
  const [last, setLast] = useState<{ members: string[]; joined?: string }>({ members });
  if (!isEqual(last.members, members)) setLast({ members, joined: difference(members, last.members)[0] });
  return last.joined;
}

interface Props {
  /** A part of the names to show. */
  wanted: string;
  /** The new device that came last, by its id. */
  added?: string;
  onReset: (id: string) => void;
}

export function DeviceList({ wanted, added, onReset }: Props) {
  useChanges();
  const joined = useJoinedSwitch();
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
            <DeviceCard
              key={device.id}
              device={device}
              look={look}
              // Whoever adds several with the app would lose their place if the list followed each of them.
              isAdded={device.id === (look.isMember ? joined : added)}
              onReset={onReset}
            />
          ))}
        </ul>
      </section>
    ) : null;
  });
}
