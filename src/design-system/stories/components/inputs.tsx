/*
 * Shows text inputs in their main states on one page. The name is controlled by React state, while
 * the password, serial number and the empty fields keep their own text. A second state belongs to
 * the password and changes how it is displayed, not what it holds.
 */
import { useState } from 'react';
import { IconButton } from '../../icon-buttons/IconButton';
import { TextInput } from '../../inputs/TextInput';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

function TextInputs() {
  const [name, setName] = useState('Kitchen');
  // Drives both the masking and the icon, so the two cannot disagree: true masks the text and
  // shows 'ui/eye', and a press turns both over.
  const [isHidden, setHidden] = useState(true);
  return (
    <VStack spacing={16}>
      <TextInput label="Name" required value={name} onChangeText={setName} testID="name" />
      <TextInput label="E-mail" placeholder="you@example.com" inputMode="email" variant="filled" />
      <TextInput
        label="Password"
        defaultValue="secret"
        secureTextEntry={isHidden}
        error
        supportingText="At least eight characters"
        rightDetail={
          <IconButton
            icon={isHidden ? 'ui/eye' : 'ui/eye-filled'}
            aria-label="Show the password"
            onPress={() => setHidden(!isHidden)}
          />
        }
      />
      <TextInput label="Serial number" defaultValue="0042" enabled={false} />
      <TextInput label="Notes" multiline placeholder="Anything worth knowing" />
    </VStack>
  );
}

export const inputs: readonly StoryEntry[] = [
  { id: 'text-inputs', title: 'Text inputs', group: 'Inputs', render: () => <TextInputs /> },
];
