/*
 * Sliders and a button for how often, and at what interval, a node transmits. Transmission holds
 * the chosen values and leaves to its caller the texts, the highest count and the action to build
 * from them. The two exported components differ in how they turn the count into arguments for the
 * mesh.
 */
import { useState } from 'react';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { useTranslation } from '@/core/translation/translations';
import { BasicSlider, Typography, VStack } from '@/design-system';
import { tk } from '@/i18n/tk';
import { action, type DebugAction, type DebugSubject } from './DebugAction';
import { DebugButton } from './DebugButton';
import { relayText, transmitText } from './nodeActions';

const { relay, transmit } = tk.network_settings;
/**
 * In milliseconds, both the shortest interval and the distance between two positions of the
 * slider.
 */
const STEP = 10;

interface TransmissionProps {
  countText: (count: number) => string;
  intervalText: (interval: string) => string;
  highestCount: number;
  subject: DebugSubject;
  /** With a count, and an interval in steps of 10 ms, of which the shortest is 0. */
  setter: (count: number, intervalSteps: number) => DebugAction;
}

/**
 * The setter builds a new action in every render, so a press sends what the sliders show at that
 * time. Both start at their lowest position and not at what the node has, which the page doesn't
 * ask for.
 */
function Transmission({ countText, intervalText, highestCount, subject, setter }: TransmissionProps) {
  const [count, setCount] = useState(0);
  // One less than the number of 10 ms units: 0 means 10 ms and 31 means 320 ms. At 50 ms the
  // slider gives floor(50 / 10) - 1 = 4, and the next line turns it back into (4 + 1) * 10 = 50. A
  // value below 10 would give -1, which is raised to 0.
  const [intervalSteps, setIntervalSteps] = useState(0);
  const interval = (intervalSteps + 1) * STEP;
  return (
    <VStack spacing={8}>
      <VStack paddingHorizontal={16}>
        <Typography>{countText(count)}</Typography>
        <BasicSlider
          aria-label={countText(count)}
          value={count}
          minimumValue={0}
          maximumValue={highestCount}
          step={1}
          onValueChange={setCount}
        />
        <Typography>{intervalText(`${interval}ms`)}</Typography>
        <BasicSlider
          aria-label={intervalText(`${interval}ms`)}
          value={interval}
          minimumValue={STEP}
          maximumValue={32 * STEP}
          step={STEP}
          onValueChange={(value) => setIntervalSteps(Math.max(0, Math.floor(value / STEP) - 1))}
        />
      </VStack>
      <DebugButton action={setter(count, intervalSteps)} subject={subject} />
    </VStack>
  );
}

/** How often the node passes on what it hears; 0 for not at all. */
export function DebugConfigRelaySet({ subject }: { subject: DebugSubject }) {
  const { t } = useTranslation();
  return (
    <Transmission
      countText={(count) => t(relay.count, { relayCount: count.toLocaleString() })}
      intervalText={(interval) => t(relay.interval, { interval })}
      highestCount={8}
      subject={subject}
      setter={(count, intervalSteps) =>
        action(
          { key: relay.button },
          {
            log: 'set relay',
            // The slider counts all transmissions, but the mesh takes an on/off state and the
            // repeats after the first. So 0 becomes state 0 with count 0, 3 becomes state 1 with
            // count 2, and the highest, 8, becomes count 7.
            run: ({ device }) =>
              runPromiseSafe(
                device.node.mesh.setRelay(count > 0 ? 1 : 0, Math.max(0, count - 1), intervalSteps),
              ),
            answers: relayText,
          },
        )
      }
    />
  );
}

/** How often the node repeats what it says itself. */
export function DebugConfigNetworkTransmitSet({ subject }: { subject: DebugSubject }) {
  const { t } = useTranslation();
  return (
    <Transmission
      countText={(count) => t(transmit.count, { transmitCount: count.toLocaleString() })}
      intervalText={(interval) => t(transmit.interval, { interval })}
      highestCount={7}
      subject={subject}
      setter={(count, intervalSteps) =>
        action(
          { key: transmit.button },
          {
            log: 'set network transmit',
            // There is no on/off state here, and the count goes out as the slider shows it, from 0
            // to 7.
            run: ({ device }) => runPromiseSafe(device.node.mesh.setNetworkTransmit(count, intervalSteps)),
            answers: transmitText,
          },
        )
      }
    />
  );
}
