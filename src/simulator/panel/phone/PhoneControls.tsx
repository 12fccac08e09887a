/*
 * Shows the phone's system settings and changes them. The state lives in `simulator.phone`: hooks
 * read it and draw again when it changes, and the toggles write to it through its own methods.
 * Choosing another kind of phone is a plain link, which loads the page anew with another
 * parameter. The component itself keeps no state but two references, one to bring the settings
 * into view and one to close the choices for starting over.
 */
import { useEffect, useRef } from 'react';
import { useSimulator } from '../SimulatorContext';
import { Toggle } from '../Toggle';
import { PermissionToggle } from './PermissionToggle';
import styles from './PhoneControls.module.css';
import { useIsOn } from './useIsOn';
import { useKeyboardHeight, useScheme } from './usePhone';

/** Before, whoever might find devices might also locate the phone. */
const ANDROID_12 = 31;

/**
 * The keys serve twice: as the value of the `phone` parameter and for comparison with `os.name`.
 */
const platforms = { android: 'Android', ios: 'iOS' } as const;

/** The address of the page with another phone. */
function addressFor(platform: string): string {
  // A copy of the present parameters, so that the others survive the change: `?a=1&phone=ios`
  // becomes `?a=1&phone=android`.
  const parameters = new URLSearchParams(location.search);
  parameters.set('phone', platform);
  return `?${parameters}`;
}

/** What the phone's owner changes in its system settings. */
export function PhoneControls() {
  const simulator = useSimulator();
  // This `location` is the phone's switch and hides the browser's global one, which `addressFor`
  // reads outside the component.
  const { bluetooth, location, keyboard, appearance, links, os } = simulator.phone;
  const isDark = useScheme() === 'dark';
  // The keyboard has no switch of its own: a height above 0 means that it is shown.
  const hasKeyboard = useKeyboardHeight() > 0;
  const controls = useRef<HTMLFieldSetElement>(null);
  const choices = useRef<HTMLDetailsElement>(null);
  // The app has sent its owner to the system settings: here they are.
  useEffect(
    () =>
      links.onSettingsOpened(() => {
        controls.current?.scrollIntoView({ block: 'center' });
        controls.current?.animate({ outline: ['3px solid var(--accent)', '3px solid transparent'] }, 3000);
      }),
    [links],
  );
  const closeChoices = () => {
    if (choices.current) choices.current.open = false;
  };
  // Some browsers give no focus to a button that is clicked: the place of the click tells where people went.
  useEffect(() => {
    const closeFromOutside = ({ target }: Event) => {
      // Presses inside, also on the summary, are left to the `details` element, which opens and
      // closes itself.
      if (!choices.current?.contains(target as Node)) closeChoices();
    };
    document.addEventListener('pointerdown', closeFromOutside);
    // Without a list of dependencies the effect runs after each drawing, so the old listener must
    // go or they would pile up.
    return () => document.removeEventListener('pointerdown', closeFromOutside);
  });
  const startOver = (home: 'furnished' | 'new') => {
    closeChoices();
    return simulator.startOver(home);
  };
  return (
    <fieldset ref={controls} className={styles.controls}>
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
        <PermissionToggle
          icon="ui/nearby"
          label="Nearby devices"
          permissions={
            os.version >= ANDROID_12 ? ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'] : ['ACCESS_FINE_LOCATION']
          }
        />
      ) : null}
      <PermissionToggle icon="ui/camera" label="Camera" permissions={['CAMERA']} />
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
      <details
        ref={choices}
        onBlur={({ currentTarget, relatedTarget }) => {
          // `relatedTarget` is null when the focus goes to nothing on the page, as when the window
          // loses it. The choices then stay open, and a press outside closes them through the
          // listener above.
          if (relatedTarget && !currentTarget.contains(relatedTarget)) closeChoices();
        }}
        onKeyDown={({ key }) => {
          if (key === 'Escape') closeChoices();
        }}
      >
        <summary>Start over</summary>
        <div>
          <button type="button" onClick={() => startOver('furnished')}>
            With a furnished room
          </button>
          <button type="button" onClick={() => startOver('new')}>
            With new devices only
          </button>
        </div>
      </details>
    </fieldset>
  );
}
