/*
 * Draws the strip at the bottom of the phone, as high as the lower inset, with a back button on
 * Android alone.
 */
import { CompatIcon } from '@/design-system';
import { useSimulator } from '../SimulatorContext';
import styles from './Phone.module.css';
import { useSchemeOfApp } from './usePhone';

/** The system's strip below the app: Android has its back key there. */
export function PhoneNavigation() {
  const { phone } = useSimulator();
  const { keyboard, backKey, insets, os } = phone;
  const goBack = () => {
    // An open keyboard takes the press for itself: the app's listeners hear of the key at the next
    // one.
    if (keyboard.height > 0) keyboard.hide();
    else backKey.press();
  };
  return (
    <div data-scheme={useSchemeOfApp()} className={styles.navigation} style={{ height: insets.edges.bottom }}>
      {os.name === 'android' ? (
        <button type="button" aria-label="Back" title="Back" onClick={goBack} className={styles.back}>
          <CompatIcon kind="ui/arrowLeft" size={18} color="currentcolor" />
        </button>
      ) : null}
      <span className={styles.handle} />
    </div>
  );
}
