/*
 * Shows weekday and time of the simulated clock, with buttons that hand a number of milliseconds
 * to the simulator to move it ahead.
 */
import styles from './HomePanel.module.css';
import { useChanges, useSimulator } from './SimulatorContext';
import { useClock } from './useClock';

const HOUR = 60 * 60 * 1000;
/**
 * In milliseconds: a sixth of an hour is 600,000, which makes ten minutes.
 */
const steps = [
  { label: '+10 min', time: HOUR / 6 },
  { label: '+1 h', time: HOUR },
  { label: '+1 day', time: 24 * HOUR },
];

/** The time at which schedules and timers of the devices run. It can be moved ahead. */
export function HomeClockControls() {
  const simulator = useSimulator();
  const { clock } = simulator;
  // Called for the redraw alone: the weekday below is worked out while drawing, and has no
  // subscription of its own.
  useChanges();
  const time = useClock(() => clock.now);
  const day = new Date(clock.now).toLocaleDateString([], { weekday: 'short' });
  return (
    <fieldset aria-label="Clock of the home" className={styles.clock}>
      <output>
        {day} {time}
      </output>
      {steps.map(({ label, time }) => (
        <button key={label} type="button" onClick={() => simulator.advance(time)}>
          {label}
        </button>
      ))}
    </fieldset>
  );
}
