import { useRef } from 'react';
import { useSimulator } from '../SimulatorContext';
import { Toggle } from '../Toggle';
import { PermissionToggle } from './PermissionToggle';
import styles from './PhoneControls.module.css';
import { useIsOn } from './useIsOn';
import { useKeyboardHeight, useScheme } from './usePhone';

/** Before, whoever might find devices might also locate the phone. */
const ANDROID_12 = 31;

const platforms = { android: 'Android', ios: 'iOS' } as const;

/** The address of the page with another phone. */
function addressFor(platform: string): string {
  const parameters = new URLSearchParams(location.search);
  parameters.set('phone', platform);
  return `?${parameters}`;
}

/** What the phone's owner changes in its system settings. */
export function PhoneControls() {
  const simulator = useSimulator();
  const { bluetooth, location, keyboard, appearance, os } = simulator.phone;
  const isDark = useScheme() === 'dark';
  const hasKeyboard = useKeyboardHeight() > 0;
  const choices = useRef<HTMLDetailsElement>(null);
  const startOver = (home: 'furnished' | 'new') => {
    if (choices.current) choices.current.open = false;
    return simulator.startOver(home);
  };
  return (
    <fieldset className={styles.controls}>
      <legend>Phone</legend>
      <nav aria-label="Kind of phone">
        {Object.entries(platforms).map(([platform, name]) => (
          <a key={platform} href={addressFor(platform)} aria-current={platform === os.name}>
            {name}
          </a>
        ))}
      </nav>
      <Toggle
        icon="modules/bluetooth"
        label="Bluetooth"
        isOn={useIsOn(bluetooth)}
        onChange={(isOn) => bluetooth.turn(isOn)}
      />
      <Toggle
        icon="modules/location"
        label="Location"
        isOn={useIsOn(location)}
        onChange={(isOn) => location.turn(isOn)}
      />
      {os.name === 'android' ? (
        <>
          <PermissionToggle
            icon="ui/nearby"
            label="Nearby devices"
            permissions={
              os.version >= ANDROID_12 ? ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'] : ['ACCESS_FINE_LOCATION']
            }
          />
          <PermissionToggle icon="ui/camera" label="Camera" permissions={['CAMERA']} />
        </>
      ) : null}
      <Toggle
        icon="ui/darkmode"
        label="Dark"
        isOn={isDark}
        onChange={(dark) => appearance.choose(dark ? 'dark' : 'light')}
      />
      <Toggle
        icon="ui/windowConsole"
        label="Keyboard"
        isOn={hasKeyboard}
        onChange={(isShown) => (isShown ? keyboard.show() : keyboard.hide())}
      />
      <details ref={choices}>
        <summary>Start over</summary>
        <button type="button" onClick={() => startOver('furnished')}>
          With a furnished room
        </button>
        <button type="button" onClick={() => startOver('new')}>
          With new devices only
        </button>
      </details>
    </fieldset>
  );
}
