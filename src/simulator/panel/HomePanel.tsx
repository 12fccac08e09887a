/*
 * Lays out the controls around the simulated home and holds the two values they share: the search
 * text and the id of the device to point out. Adding a device sets both, resetting one sets only
 * the id, and the device list receives them.
 */
import { useDeferredValue, useState } from 'react';
import { AddDevice } from './AddDevice';
import { CloudControls } from './cloud/CloudControls';
import { DeviceList } from './devices/DeviceList';
import { HomeClockControls } from './HomeClockControls';
import styles from './HomePanel.module.css';
import { Icon } from './Icon';
import { PhoneControls } from './phone/PhoneControls';

/** The simulated home: its devices, its clock and what the phone's owner can change. */
export function HomePanel() {
  const [wanted, setWanted] = useState('');
  // Undefined until the first device is added or reset.
  const [added, setAdded] = useState<string>();
  // The search is emptied as well, so that a word typed earlier is not applied to a device that it
  // may not fit.
  const showAdded = (id: string) => {
    setWanted('');
    setAdded(id);
  };
  // The field shows each letter at once, while the list gets a deferred copy of the text: React
  // can put off drawing a long list until the typing allows it.
  return (
    <section aria-label="Simulated home" className={styles.panel}>
      <header className={styles.header}>
        <h1>Simulated home</h1>
        <HomeClockControls />
        <p>Press, turn and move things here, and see what the app makes of it.</p>
      </header>
      <PhoneControls />
      <CloudControls />
      <div className={styles.tools}>
        <label className={styles.search}>
          <Icon kind="ui/search" size={18} />
          <input
            type="search"
            aria-label="Find a device"
            placeholder="Find a device"
            value={wanted}
            onChange={({ target }) => setWanted(target.value)}
          />
        </label>
        <AddDevice onAdd={showAdded} />
      </div>
      <DeviceList wanted={useDeferredValue(wanted)} added={added} onReset={setAdded} />
    </section>
  );
}
