/*
 * Draws the strip above the app, as high as the upper inset and in the scheme that the app has
 * chosen. The Bluetooth icon follows the phone's switch, while those for Wi-Fi and battery are
 * fixed.
 */
import { CompatIcon } from '@/design-system';
import { useChanges, useSimulator } from '../SimulatorContext';
import { useClock } from '../useClock';
import styles from './Phone.module.css';
import { useIsOn } from './useIsOn';
import { useSchemeOfApp } from './usePhone';

/** What the phone's system shows above the app. */
export function PhoneStatusBar() {
  const { phone, clock } = useSimulator();
  useChanges();
  const isBluetoothOn = useIsOn(phone.bluetooth);
  // Reads the simulator's clock instead of the browser's. At 20 seconds past a minute, `useClock`
  // waits 40 seconds before it draws again.
  const time = useClock(() => clock.now);
  return (
    <div
      aria-hidden
      data-scheme={useSchemeOfApp()}
      className={styles.statusBar}
      style={{ height: phone.insets.edges.top }}
    >
      <span>{time}</span>
      <span className={styles.statusIcons}>
        {isBluetoothOn ? <CompatIcon kind="modules/bluetooth" size={13} color="currentcolor" /> : null}
        <CompatIcon kind="ui/connectionWifiStrong" size={14} color="currentcolor" />
        <CompatIcon kind="ui/batteryFull" size={17} color="currentcolor" />
      </span>
    </div>
  );
}
