import { type KeyboardEvent, useState } from 'react';
import type { ControlProps } from './ControlProps';
import styles from './DeviceControls.module.css';
import { press } from './operate';
import { PressGesture } from './PressGesture';

const KEYS = ['Enter', ' '];

/** Pressed, pressed twice or held, with a finger or with a key. */
export function ButtonControl({ device, control, position }: ControlProps) {
  const [gesture] = useState(() => new PressGesture(control, (kind) => press(device, position, kind)));
  const onKey = (event: KeyboardEvent) => {
    if (!KEYS.includes(event.key)) return;
    // No click of its own.
    event.preventDefault();
    if (event.type === 'keyup') gesture.up();
    else if (!event.repeat) gesture.down();
  };
  return (
    <button
      type="button"
      className={styles.button}
      onPointerDown={({ currentTarget, pointerId }) => {
        currentTarget.setPointerCapture(pointerId);
        gesture.down();
      }}
      onPointerUp={() => gesture.up()}
      onPointerCancel={() => gesture.up()}
      onKeyDown={onKey}
      onKeyUp={onKey}
      onBlur={() => gesture.up()}
      onContextMenu={(event) => event.preventDefault()}
      onClick={({ detail }) => {
        // Only helpers such as screen readers click without a pointer.
        if (detail === 0) press(device, position, 'press');
      }}
    >
      {control.name}
    </button>
  );
}
