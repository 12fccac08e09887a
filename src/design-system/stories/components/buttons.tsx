import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../buttons/Button';
import type { ButtonVariant } from '../../buttons/buttonColors';
import { Paragraph } from '../../buttons/Paragraph';
import { useTheme } from '../../theme/ThemeContext';
import { HStack, VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

const variants: readonly ButtonVariant[] = ['elevated', 'filled', 'tonal', 'outlined', 'text'];

function ButtonVariants() {
  const { tokens } = useTheme();
  return (
    <VStack spacing={12}>
      {variants.map((variant) => (
        <HStack key={variant} spacing={8} alignItems="center">
          <Button variant={variant}>{variant}</Button>
          <Button variant={variant} icon="ui/add">
            Icon
          </Button>
          <Button variant={variant} disabled>
            Disabled
          </Button>
        </HStack>
      ))}
      <View style={{ backgroundColor: tokens['md.sys.color.inverse-surface'], padding: 8, borderRadius: 8 }}>
        <HStack spacing={8}>
          <Button variant="text-inverse">text-inverse</Button>
        </HStack>
      </View>
    </VStack>
  );
}

function LoadingButton() {
  const [loading, setLoading] = useState(false);
  return (
    <VStack spacing={12}>
      <Button variant="filled" flex loading={loading} onPress={() => setLoading(true)}>
        Save
      </Button>
      <Button flex variant="tonal" loading />
      <Button onPress={() => setLoading(false)}>Stop loading</Button>
    </VStack>
  );
}

export const buttons: readonly StoryEntry[] = [
  { id: 'button-variants', title: 'Button variants', group: 'Buttons', render: () => <ButtonVariants /> },
  { id: 'button-loading', title: 'Loading button', group: 'Buttons', render: () => <LoadingButton /> },
  {
    id: 'paragraph',
    title: 'Paragraph',
    group: 'Texts',
    render: () => (
      <VStack spacing={16}>
        <Paragraph title="No devices yet" text="Add a light, a switch or a sensor to start with." />
        <Paragraph centered text="Nothing is scheduled for today." />
      </VStack>
    ),
  },
];
