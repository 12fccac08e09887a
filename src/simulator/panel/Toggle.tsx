/*
 * Draws a switch that keeps no state: a click reports the opposite of isOn, and the look follows
 * only when the parent passes the new value.
 */
import type { IconKind } from '@/design-system';
import { Icon } from './Icon';
import styles from './Toggle.module.css';

interface Props {
  icon: IconKind;
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

export const Toggle = ({ icon, label, isOn, onChange }: Props) => (
  <button
    type="button"
    role="switch"
    aria-checked={isOn}
    onClick={() => onChange(!isOn)}
    className={styles.toggle}
  >
    <Icon kind={icon} size={18} />
    {label}
  </button>
);
