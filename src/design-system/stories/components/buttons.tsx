/*
 * Shows the buttons in all their variants, at rest, with an icon, disabled and loading, and the
 * paragraph texts. The two button stories walk through buttonVariants, so a variant added there
 * appears here without a change, and both place their buttons in a VariantRow.
 */
import { type ReactNode, useState } from 'react';
import { Button } from '../../buttons/Button';
import { type ButtonVariant, buttonVariants } from '../../buttons/buttonColors';
import { Paragraph } from '../../buttons/Paragraph';
import { useTheme } from '../../theme/ThemeContext';
import { HStack, VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

function VariantRow({ variant, children }: { variant: ButtonVariant; children: ReactNode }) {
  const { tokens } = useTheme();
  // Only the inverse text variant gets a ground, since it is meant for dark surfaces and would be
  // hard to see on the page. For the others this is false, which React Native ignores as a style.
  const ground = variant === 'text-inverse' && {
    backgroundColor: tokens['md.sys.color.inverse-surface'],
    borderRadius: 8,
  };
  return (
    <HStack spacing={8} alignItems="center" style={ground}>
      {children}
    </HStack>
  );
}

const ButtonVariants = () => (
  <VStack spacing={12}>
    {buttonVariants.map((variant) => (
      <VariantRow key={variant} variant={variant}>
        <Button variant={variant}>{variant}</Button>
        <Button variant={variant} icon="ui/add">
          Icon
        </Button>
        <Button variant={variant} disabled>
          Disabled
        </Button>
      </VariantRow>
    ))}
  </VStack>
);

function LoadingButtons() {
  // Holds the variants that are loading at the moment. Pressing two different buttons leaves both
  // loading side by side, until the last button empties the list.
  const [loading, setLoading] = useState<readonly ButtonVariant[]>([]);
  return (
    <VStack spacing={12}>
      {buttonVariants.map((variant) => (
        <VariantRow key={variant} variant={variant}>
          <Button
            variant={variant}
            loading={loading.includes(variant)}
            onPress={() => setLoading([...loading, variant])}
          >
            {variant}
          </Button>
        </VariantRow>
      ))}
      <Button onPress={() => setLoading([])}>Stop loading</Button>
    </VStack>
  );
}

/**
 * Stories with state are returned as elements of their own component. If render called useState
 * itself, the hook would belong to whichever component calls render, and the order of hooks there
 * would depend on the entries.
 */
export const buttons: readonly StoryEntry[] = [
  { id: 'button-variants', title: 'Button variants', group: 'Buttons', render: () => <ButtonVariants /> },
  { id: 'button-loading', title: 'Loading buttons', group: 'Buttons', render: () => <LoadingButtons /> },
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
