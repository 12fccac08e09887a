import { useState } from 'react';
import '@/design-system/typography/textFont';
import { HomePanel } from './HomePanel';
import { askInAlert } from './phone/askInAlert';
import { Phone } from './phone/Phone';
import styles from './SimulatedHome.module.css';
import { SimulatorProvider } from './SimulatorContext';

/** The phone with the app in it, and the home around it: for people who have neither at hand. */
export function SimulatedHome() {
  const [simulator, setSimulator] = useState<SimulatorControls | null>(null);
  const [starts, setStarts] = useState(0);
  const open = (opened: SimulatorControls) => {
    window.simulator = opened;
    opened.phone.permissions.askOwner = askInAlert(opened.phone.alerts);
    setSimulator(opened);
    setStarts((count) => count + 1);
  };
  return (
    <SimulatorProvider value={simulator}>
      <main className={styles.home}>
        <Phone onOpen={open} isOpen={simulator !== null} />
        {/* Its controls hold devices, and each page has its own. */}
        {simulator ? <HomePanel key={starts} /> : null}
      </main>
    </SimulatorProvider>
  );
}
