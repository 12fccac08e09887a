/*
 * Picks a view for each control of a device and arranges them: the first eight in columns, the
 * rest folded away under a count. The views get the device itself and their position in its full
 * list, from which the device's own numbering is worked out later. A device with a code also gets
 * a button that shows it.
 */
import uniq from 'lodash/uniq';
import type { Control } from '../../devices/Behaviour';
import type { SimulatedDevice } from '../../home/SimulatedDevice';
import { CodeButton } from '../phone/CodeButton';
import { ButtonControl } from './ButtonControl';
import styles from './DeviceControls.module.css';
import { SensorControl } from './SensorControl';
import { WheelControl } from './WheelControl';

/** As many as a remote has for one room. */
const SHOWN_AT_ONCE = 8;

/**
 * The order matters: a wheel that can be pressed has both actions, and would lose its turning if
 * press were asked first. What has neither is taken for a sensor.
 */
function viewOf({ turn, press }: Control) {
  if (turn) return WheelControl;
  return press ? ButtonControl : SensorControl;
}

/** Everything that a person can press, turn or set off at the device. */
export function DeviceControls({ device }: { device: SimulatedDevice }) {
  const { controls, code } = device;
  // Positions are given before the list is split, so a control in the folded part still counts
  // from the start of the device. Names serve as keys and have to differ within a device.
  const views = controls.map((control, position) => {
    const View = viewOf(control);
    return <View key={control.name} device={device} control={control} position={position} />;
  });
  // In order of first appearance. Controls without a column share the value undefined and so form
  // a column together.
  const columns = uniq(controls.map(({ column }) => column));
  // Of ten controls, eight are in sight and the summary says "2 more".
  const others = views.slice(SHOWN_AT_ONCE);
  return (
    <>
      <div className={styles.columns}>
        {columns.map((column) => (
          <div key={`${column}`} className={styles.controls} data-column={column}>
            {views.slice(0, SHOWN_AT_ONCE).filter((_, position) => controls[position]!.column === column)}
          </div>
        ))}
      </div>
      {others.length > 0 ? (
        <details className={styles.others}>
          <summary>{others.length} more</summary>
          <div className={styles.controls}>{others}</div>
        </details>
      ) : null}
      {code ? (
        <CodeButton
          className={styles.button}
          label="Hold its QR code before the camera"
          code={() => code}
          way="Choose “Setup mode” in the settings of the app, add a device with “Add EnOcean switch”, and go on until it asks for the code."
        />
      ) : null}
    </>
  );
}
