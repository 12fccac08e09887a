/*
 * Draws a wheel as two arrow buttons around its name, and sends each click to the device as one
 * step.
 */
import { Icon } from '../Icon';
import type { ControlProps } from './ControlProps';
import styles from './DeviceControls.module.css';
import { press, turn } from './operate';

/** A wheel with a step to each side. Some can be pressed, too. */
export function WheelControl({ device, control: { name, press: canPress }, position }: ControlProps) {
  // Left is a step of -1 and right one of 1. The middle knows only the short press; a wheel that
  // can't be pressed shows plain text there.
  return (
    <fieldset aria-label={name} className={styles.wheel}>
      <button type="button" aria-label={`${name}, left`} onClick={() => turn(device, position, -1)}>
        <Icon kind="ui/arrowLeft" size={16} />
      </button>
      {canPress ? (
        <button type="button" onClick={() => press(device, position, 'press')}>
          {name}
        </button>
      ) : (
        <span>{name}</span>
      )}
      <button type="button" aria-label={`${name}, right`} onClick={() => turn(device, position, 1)}>
        <Icon kind="ui/arrowRight" size={16} />
      </button>
    </fieldset>
  );
}
