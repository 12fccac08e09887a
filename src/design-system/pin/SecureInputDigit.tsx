/*
 * Shows one place of a PIN as an empty dot, as the digit itself or as a filled dot. A digit that
 * changes turns on a TimedFlag, and when the flag goes off the dot replaces the digit.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { useDrawnColors } from '../theme/drawnColors';
import { Typography } from '../typography/Typography';
import { observerFC } from '../utilities/observerFC';
import { DigitPlaceholder } from './DigitPlaceholder';
import { TimedFlag } from './TimedFlag';

export interface SecureInputDigitProps {
  digit?: string;
  /** How long a new digit shows before a dot takes its place. */
  maskDelay: number;
}

export const SecureInputDigit = observerFC<SecureInputDigitProps>(
  'SecureInputDigit',
  ({ digit, maskDelay }) => {
    const tokens = useDrawnColors();
    const [revealed] = useState(() => new TimedFlag());
    // Begins with the first props, so a digit that is already there on mounting is masked from the
    // start.
    const shown = useRef({ digit, maskDelay });

    useLayoutEffect(() => {
      if (shown.current.digit === digit && shown.current.maskDelay === maskDelay) return;
      shown.current = { digit, maskDelay };
      revealed.turnOn(maskDelay);
    }, [revealed, digit, maskDelay]);
    useLayoutEffect(() => () => revealed.turnOff(), [revealed]);

    // Has to come first, because taking a digit away turns the flag on as well.
    if (!digit) return <DigitPlaceholder variant="empty" />;
    if (!revealed.isOn) return <DigitPlaceholder variant="filled" />;
    return (
      <Typography variant="headlineLarge" style={{ color: tokens['md.sys.color.primary'] }}>
        {digit}
      </Typography>
    );
  },
);
