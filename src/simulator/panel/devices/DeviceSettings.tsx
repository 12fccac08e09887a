import type { SimulatedDevice } from '../../home/SimulatedDevice';
import { Icon } from '../Icon';
import { useSimulator } from '../SimulatorContext';
import type { DeviceCardProps } from './DeviceCard';
import styles from './DeviceSettings.module.css';
import { reaches } from './reaches';

/** What may happen to the device, down to its way out of the home. */
export function DeviceSettings({ device, look: { isBatteryLow, reach } }: DeviceCardProps) {
  const simulator = useSimulator();
  return (
    <div className={styles.settings}>
      <label>
        Reach
        <select
          value={reach}
          onChange={({ target }) => {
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
      <button type="button" onClick={() => simulator.remove(device)}>
        <Icon kind="ui/bin" size={18} /> Remove from the home
      </button>
    </div>
  );
}
