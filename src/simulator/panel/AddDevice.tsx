import { useRef, useState } from 'react';
import { getCategory } from '@/catalogue/deviceTypes';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import type { ApplianceSettings } from '../devices/Appliance';
import { standsAlone } from '../home/identity';
import styles from './AddDevice.module.css';
import { kindName } from './devices/DeviceLook';
import { Icon } from './Icon';
import { useSimulator } from './SimulatorContext';

interface Choice {
  type: DeviceType;
  name: string;
  detail: string;
  /** What people may look for, in small letters. */
  words: string;
  settings?: Partial<ApplianceSettings>;
}

/** Other words for what a device is, by its category. */
const synonyms: Readonly<Record<string, string>> = {
  lightness: 'lamp light white',
  lightCtl: 'lamp light white tunable',
  lightHsl: 'lamp light color colour rgb',
  genericOnOff: 'socket plug relay',
  switch: 'switch button remote',
  sensor: 'sensor motion',
  zentrio: 'box driver',
};

function choiceOf(type: DeviceType): Choice {
  const { vendor, kind, category, configuration } = vendorMap.get(type);
  const name = kindName(type);
  const detail = `${vendor} · ${type}`;
  // A driver is bought for the lamps on it.
  const categories = [category, ...configuration.map((part) => getCategory(part.type))];
  const others = categories.map((each) => synonyms[each] ?? '');
  return { type, name, detail, words: [name, detail, kind, ...others].join(' ').toLowerCase() };
}

const CURTAIN_INSERT = 5;

/** Curtains have no radio of their own: they hang on what is behind a switch. */
function curtain(): Choice {
  const choice = choiceOf('de.jung.wallswitch.1button.mains');
  const name = kindName('de.jung.inset.curtain');
  const words = `${choice.words} ${name} curtain blind shutter`.toLowerCase();
  return { ...choice, name, words, settings: { insert: CURTAIN_INSERT } };
}

const offer = [...[...vendorMap.keys()].filter(standsAlone).map(choiceOf), curtain()];

/** Every word has to be somewhere in what the catalogue says of the type. */
const fits = ({ words }: Choice, wanted: string): boolean =>
  wanted
    .toLowerCase()
    .split(/\s+/)
    .every((word) => words.includes(word));

/** Brings a device of any type into the home, fresh from its box. */
export function AddDevice({ onAdd }: { onAdd: (id: string) => void }) {
  const simulator = useSimulator();
  const dialog = useRef<HTMLDialogElement>(null);
  const [wanted, setWanted] = useState('');
  const choices = offer.filter((choice) => fits(choice, wanted));
  const add = ({ type, name, settings }: Choice) => {
    dialog.current?.close();
    const device = simulator.add(type, settings);
    if (settings) {
      // It is more than its type says.
      device.record.label = name;
      simulator.storeDevice(device);
    }
    onAdd(device.id);
  };
  const only = choices.length === 1 ? choices[0] : undefined;
  return (
    <>
      <button type="button" className={styles.open} onClick={() => dialog.current?.showModal()}>
        <Icon kind="ui/add" size={18} /> Add device
      </button>
      <dialog ref={dialog} aria-label="Add device" className={styles.dialog} onClose={() => setWanted('')}>
        <header>
          <input
            type="search"
            aria-label="Search device types"
            placeholder={`Search ${offer.length} types`}
            value={wanted}
            onChange={({ target }) => setWanted(target.value)}
            onKeyDown={(event) => {
              if (event.key !== 'Enter' || !only) return;
              // The focus goes back to the button that has opened this, and the key would press it.
              event.preventDefault();
              add(only);
            }}
          />
          <button type="button" aria-label="Close" onClick={() => dialog.current?.close()}>
            <Icon kind="ui/cancel" />
          </button>
        </header>
        <ul>
          {choices.map((choice) => (
            <li key={choice.words}>
              <button type="button" onClick={() => add(choice)}>
                <Icon kind={vendorMap.get(choice.type).icon} size={24} />
                <span>
                  <strong>{choice.name}</strong>
                  {choice.detail}
                </span>
              </button>
            </li>
          ))}
        </ul>
        {choices.length === 0 ? <p>No type has this name.</p> : null}
      </dialog>
    </>
  );
}
