/*
 * Shows the two colour pickers, each above a text with the last picked colour. Both report hue and
 * saturation, which describe turns into that text; until the first pick it holds a hint.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ColorPicker } from '../../color-pickers/ColorPicker';
import { ColorPickerCircular } from '../../color-pickers/ColorPickerCircular';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

/**
 * Expects fractions from 0 to 1: a hue of 0.5 and a saturation of 0.25 read as Hue 180°,
 * saturation 25 %. A hue of 1 reads as 360°, not 0°.
 */
const describe = (hue: number, saturation: number) =>
  `Hue ${Math.round(360 * hue)}°, saturation ${Math.round(100 * saturation)} %`;

function Strip() {
  const [color, setColor] = useState('Drag over the strip');
  return (
    <VStack spacing={8}>
      <ColorPicker aria-label="Colour" onValueChange={(...picked) => setColor(describe(...picked))} />
      <Typography testID="strip-color">{color}</Typography>
    </VStack>
  );
}

/**
 * The value given to the wheel is a constant; a pick changes only the text below. The box of 360
 * gives the wheel a definite height.
 */
function Wheel() {
  const [color, setColor] = useState('Drag over the wheel');
  return (
    <VStack spacing={8}>
      <View style={{ height: 360 }}>
        <ColorPickerCircular
          aria-label="Colour"
          value="#33ccff"
          onValueChange={(...picked) => setColor(describe(...picked))}
        />
      </View>
      <Typography testID="wheel-color">{color}</Typography>
    </VStack>
  );
}

export const colors: readonly StoryEntry[] = [
  { id: 'color-strip', title: 'Colour strip', group: 'Inputs', render: () => <Strip /> },
  { id: 'color-wheel', title: 'Colour wheel', group: 'Inputs', render: () => <Wheel /> },
];
