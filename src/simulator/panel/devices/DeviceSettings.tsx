/*
 * Draws the settings of one simulated device: its reach, its battery, a reset and its removal. The
 * values shown come from `look`, while changes go straight to `device`, so a control keeps its old
 * value until a fresh look is passed in. Reset is offered to devices with Bluetooth, and can be
 * pressed while they are members with power.
 */
import { hasBluetooth } from '../../home/identity';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import { Icon } from '../Icon';
import { useSimulator } from '../SimulatorContext';
import type { DeviceCardProps } from './DeviceCard';
import styles from './DeviceSettings.module.css';
import { reaches } from './reaches';

/** What may happen to the device, down to its way out of the home. */
export function DeviceSettings({ device, look, onReset }: DeviceCardProps) {
  const simulator = useSimulator();
  const { isBatteryLow, isMember, isPowered, reach } = look;
  // The order matters: the device is woken before its peripheral resets, and `onReset` gets the id
  // last.
  const reset = () => {
    device.wake();
    device.peripheral.reset();
    onReset(device.id);
  };
  return (
    <div className={styles.settings}>
      <label>
        Reach
        <select
          value={reach}
          onChange={({ target }) => {
            // The cast holds because the options are the keys of `reaches`.
            device.reach = target.value as SimulatedDevice['reach'];
          }}
        >
          {Object.entries(reaches).map(([value, label]) => (
            <option key={value} value={value}>
              {label}
            </option>
          ))}
        </select>
      </label>
      <label>
        Battery low
        <input
          type="checkbox"
          checked={isBatteryLow}
          onChange={({ target }) => {
            device.isBatteryLow = target.checked;
          }}
        />
      </label>
      {hasBluetooth(device.type) ? (
        <button type="button" disabled={!isMember || !isPowered} onClick={reset}>
          <Icon kind="ui/reset" size={18} /> Reset
        </button>
      ) : null}
      <button type="button" onClick={() => simulator.remove(device)}>
        <Icon kind="ui/bin" size={18} /> Remove from the home
      </button>
    </div>
  );
}
