/*
 * Nests touch targets to show which of them answers a press. Handlers add their name to a list,
 * and the text below prints it in order of arrival.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../theme/ThemeContext';
import { Touchable } from '../../touchables/Touchable';
import { Typography } from '../../typography/Typography';
import type { StoryEntry } from '../StoryEntry';

function NestedTouchables() {
  const { tokens } = useTheme();
  const [presses, setPresses] = useState<string[]>([]);
  // Returns a handler bound to the name. If a press on the inner box reached both handlers, inner
  // first, the text would read `inner outer`; a single `inner` means the outer one stayed quiet.
  const press = (name: string) => () => setPresses((earlier) => [...earlier, name]);
  const box = {
    padding: 24,
    borderRadius: 16,
    backgroundColor: tokens['md.custom.color.surface.elevation2'],
  };
  // The disabled box has a handler too, so a press that got through would show up in the text.
  return (
    <View style={{ gap: 16 }}>
      <Touchable testID="outer" onPress={press('outer')} style={box}>
        <Typography>Outer</Typography>
        <Touchable
          testID="inner"
          onPress={press('inner')}
          style={[box, { backgroundColor: tokens['md.sys.color.primary-container'] }]}
        >
          <Typography>Inner</Typography>
        </Touchable>
        <Touchable testID="disabled" enabled={false} onPress={press('disabled')} style={box}>
          <Typography textColor="disabled">Disabled</Typography>
        </Touchable>
      </Touchable>
      <Typography testID="presses">{presses.join(' ')}</Typography>
    </View>
  );
}

export const touchables: readonly StoryEntry[] = [
  {
    id: 'buttons.touchable',
    title: 'Nested touch targets',
    group: 'Touch',
    render: () => <NestedTouchables />,
  },
];
