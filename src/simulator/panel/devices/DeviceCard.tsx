/*
 * Draws one device as a card: its face, power switch, state, outputs, controls and, on demand,
 * settings. What it shows comes mostly from the look, while clicks go to the device itself. Cards
 * are compared by value, so one is drawn anew for its props only if their content differs. A card
 * just added also scrolls itself into sight.
 */
import isEqual from 'lodash/isEqual';
import { memo, useEffect, useRef } from 'react';
import { vendorMap } from '@/catalogue/vendorMap';
import { useToggle } from '@/design-system';
import { hasBluetooth } from '../../home/identity';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import { DeviceControls } from '../controls/DeviceControls';
import { Icon } from '../Icon';
import styles from './DeviceCard.module.css';
import type { DeviceLook } from './DeviceLook';
import { DeviceSettings } from './DeviceSettings';
import { OutputFace } from './OutputFace';
import { PlugIcon } from './PlugIcon';

export interface DeviceCardProps {
  /**
   * The living object, for its methods. It equals itself whatever has changed inside, so such a
   * change alone doesn't draw the card anew.
   */
  device: SimulatedDevice;
  /**
   * Carries the changes to the card. It has to be a new object each time, as one altered in place
   * would be equal to itself, too.
   */
  look: DeviceLook;
  /** It has just come, and people want to see it. */
  isAdded?: boolean;
  /** Somebody has made a new device of it: takes its id. */
  onReset: (id: string) => void;
}

/** Cards get their height when they come into sight, which moves those below them: a few attempts find the place. */
function bringIntoSight(card: Element): () => void {
  // The frame asked for last, so that cancelling stops the attempts wherever they are.
  let frame = 0;
  const aim = (attempts: number) => {
    card.scrollIntoView({ block: 'center' });
    if (attempts > 1) frame = requestAnimationFrame(() => aim(attempts - 1));
  };
  // One attempt at once and one in each of the next nine frames.
  aim(10);
  return () => cancelAnimationFrame(frame);
}

function Card({ device, look, isAdded = false, onReset }: DeviceCardProps) {
  const card = useRef<HTMLLIElement>(null);
  // Effects run once the card is in the page, so the ref is filled. The function returned ends the
  // scrolling if the card goes away or is no longer the added one.
  useEffect(() => (isAdded ? bringIntoSight(card.current!) : undefined), [isAdded]);
  const { name, signature, icon, notes, outputs, isPowered, isAsleep, isBlinking } = look;
  // A single output lends the card its large face and its state line. With none or several, the
  // face shows the icon of the device, unlit, and several outputs are listed one by one further
  // down.
  const [only] = outputs.length === 1 ? outputs : [];
  // Kept by the card, so it outlasts a change of the look, and the settings exist only while they
  // are open.
  const [showsSettings, toggleSettings] = useToggle();
  // The power switch is there just for types with Bluetooth: as a battery where the catalogue says
  // that the type needs attention, as a plug otherwise. The button to wake a device is part of the
  // state line, so it appears only if there is a single output or a note.
  return (
    <li
      ref={card}
      className={styles.card}
      data-added={isAdded}
      data-powered={isPowered}
      data-blinking={isBlinking}
      aria-label={name}
    >
      <OutputFace look={only ?? { icon, isOn: false, fade: 0 }} isLarge />
      <div className={styles.title}>
        <h3>{name}</h3>
        <p>{signature}</p>
      </div>
      <div className={styles.buttons}>
        {hasBluetooth(device.type) ? (
          <button
            type="button"
            role="switch"
            aria-checked={isPowered}
            aria-label="Power"
            title={isPowered ? 'Take its power' : 'Give it power'}
            onClick={() => device.power(!isPowered)}
          >
            {vendorMap.get(device.type).needsAttention ? (
              <Icon kind={isPowered ? 'ui/batteryFull' : 'ui/batteryEmpty'} />
            ) : (
              <PlugIcon isIn={isPowered} />
            )}
          </button>
        ) : null}
        <button
          type="button"
          aria-expanded={showsSettings}
          aria-label="More"
          title="More"
          onClick={toggleSettings}
        >
          <Icon kind="ui/menuDots" />
        </button>
      </div>
      {only || notes.length > 0 ? (
        <p className={styles.state}>
          {only?.state}
          {notes.map((note) => (
            <span key={note}>{note}</span>
          ))}
          {isAsleep ? (
            <button type="button" className={styles.wake} onClick={() => device.wake()}>
              Wake it
            </button>
          ) : null}
        </p>
      ) : null}
      {outputs.length > 1 ? (
        <ul className={styles.outputs}>
          {outputs.map((output, index) => (
            <li key={index}>
              <OutputFace look={output} />
              {output.name}
              <strong>{output.state}</strong>
            </li>
          ))}
        </ul>
      ) : null}
      {look.controls.length > 0 ? <DeviceControls device={device} /> : null}
      {showsSettings ? <DeviceSettings device={device} look={look} onReset={onReset} /> : null}
    </li>
  );
}

/** In a home of 200 devices, only those that changed are drawn anew. */
export const DeviceCard = memo(Card, isEqual);
