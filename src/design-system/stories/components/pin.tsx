/*
 * Stories for the bare number pad and for a whole PIN entry. `PinEntry` owns the typed digits and
 * the outcome, and `SecureInput` reports presses, deletions and a full entry back to it.
 */
import { useState } from 'react';
import { NumberPad } from '../../pin/NumberPad';
import { SecureInput } from '../../pin/SecureInput';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

const PIN = '2580';

function PinEntry() {
  const [digits, setDigits] = useState('');
  const [state, setState] = useState<'open' | 'wrong' | 'right'>('open');
  // Clears the digits whatever the outcome, so the next attempt starts empty.
  const check = (pin: string) => {
    setState(pin === PIN ? 'right' : 'wrong');
    setDigits('');
  };
  // The first digit after a failed attempt takes the error away. Appending through the updater
  // keeps quick presses in order: 2, then 5, gives `25`.
  const press = (digit: string) => {
    setState('open');
    setDigits((typed) => typed + digit);
  };
  return (
    <VStack alignItems="center">
      <Typography testID="pin-state">{state === 'right' ? 'Unlocked' : `Enter the PIN (${PIN})`}</Typography>
      <SecureInput
        value={digits}
        error={state === 'wrong'}
        onPress={press}
        onPressDelete={() => setDigits((typed) => typed.slice(0, -1))}
        deleteLabel="Delete"
        onFill={check}
      />
    </VStack>
  );
}

export const pin: readonly StoryEntry[] = [
  {
    id: 'number-pad',
    title: 'Number pad',
    group: 'Inputs',
    render: () => <NumberPad onPress={() => {}} errorOn="5" />,
  },
  { id: 'pin-entry', title: 'PIN entry', group: 'Inputs', render: () => <PinEntry /> },
];
