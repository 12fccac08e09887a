/*
 * Stories for three slider components, each story with a text that shows what the slider reports.
 */
import { useState } from 'react';
import { BasicSlider } from '../../sliders/BasicSlider';
import { CompatSlider } from '../../sliders/CompatSlider';
import { Slider } from '../../sliders/Slider';
import { Typography } from '../../typography/Typography';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

/**
 * A controlled slider: the reported value goes back in as `value`. With a step of 1 the text needs
 * no rounding. The disabled one sets no range of its own.
 */
function Brightness() {
  const [value, setValue] = useState(40);
  return (
    <VStack>
      <Typography testID="brightness">{`Brightness ${value} %`}</Typography>
      <BasicSlider
        aria-label="Brightness"
        minimumValue={0}
        maximumValue={100}
        step={1}
        value={value}
        onValueChange={setValue}
      />
      <BasicSlider aria-label="Disabled" value={0.3} disabled />
    </VStack>
  );
}

/**
 * `level` is treated as a fraction and multiplied for the text, so 0.25 reads as 25 %. It is not
 * fed back into `value`, which stays at 60.
 */
function Level() {
  const [level, setLevel] = useState(0);
  return (
    <VStack>
      <Slider aria-label="Level" value={60} onValueChange={setLevel} />
      <Typography testID="level">{`${Math.round(100 * level)} %`}</Typography>
      <CompatSlider aria-label="Slim" value={60} />
    </VStack>
  );
}

export const sliders: readonly StoryEntry[] = [
  { id: 'slider.slider', title: 'Slider', group: 'Inputs', render: () => <Brightness /> },
  { id: 'slider', title: 'Slider with a label', group: 'Inputs', render: () => <Level /> },
];
