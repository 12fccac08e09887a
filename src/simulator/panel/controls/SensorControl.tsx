/*
 * Draws up to two controls for a sensor, a button for movement and a slider for the light in the
 * room, depending on what it can notice. Both pass the position on, and the brightness is read
 * from the control at each drawing.
 */
import { Icon } from '../Icon';
import type { ControlProps } from './ControlProps';
import styles from './DeviceControls.module.css';
import { light, move } from './operate';

/**
 * End of the slider. A higher reading leaves the knob there, while the text beside it gives the
 * real number.
 */
const BRIGHTEST = 1000;

/** What happens before a sensor: somebody walks by, it gets dark. */
export function SensorControl({
  device,
  control: { name, notice, light: hasLight, lux: readLux },
  position,
}: ControlProps) {
  // Without a reading the slider stands at 0.
  const lux = readLux?.() ?? 0;
  return (
    <>
      {notice ? (
        <button
          type="button"
          className={styles.button}
          data-wide={Boolean(hasLight)}
          onClick={() => move(device, position)}
        >
          <Icon kind="ui/motionDetection" size={18} /> {name}
        </button>
      ) : null}
      {hasLight ? (
        <label className={styles.brightness}>
          <Icon kind="ui/sun" size={18} />
          <input
            type="range"
            aria-label="Brightness of the room"
            aria-valuetext={`${lux} lux`}
            max={BRIGHTEST}
            step={10}
            value={lux}
            onChange={({ target }) => light(device, position, target.valueAsNumber)}
          />
          {lux} lx
        </label>
      ) : null}
    </>
  );
}
