import type { SyntheticEvent } from 'react';
import { APP_PARAMETER } from './appParameter';
import styles from './Phone.module.css';
import { PhoneKeyboard } from './PhoneKeyboard';
import { PhoneNavigation } from './PhoneNavigation';
import { PhoneStatusBar } from './PhoneStatusBar';

interface Props {
  /** Called whenever the phone has started, also when its app starts itself anew. */
  onOpen: (simulator: SimulatorControls) => void;
  isOpen: boolean;
}

/** The app's own page, so that it meets a window of a phone's size in every way. */
function phoneAddress(): string {
  const parameters = new URLSearchParams(location.search);
  parameters.set(APP_PARAMETER, '');
  return `${location.pathname}?${parameters}`;
}

export function Phone({ onOpen, isOpen }: Props) {
  const handleLoad = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    const simulator = currentTarget.contentWindow?.simulator;
    if (simulator) onOpen(simulator);
  };
  return (
    <section aria-label="Phone" className={styles.place}>
      <div className={styles.phone}>
        <iframe title="App" src={phoneAddress()} onLoad={handleLoad} className={styles.screen} />
        {isOpen ? (
          <>
            <PhoneStatusBar />
            <PhoneKeyboard />
            <PhoneNavigation />
          </>
        ) : null}
      </div>
    </section>
  );
}
