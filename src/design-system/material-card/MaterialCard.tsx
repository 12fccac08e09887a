/*
 * Gathers the parts from which a card is put together under one object. The texts come from one
 * factory and differ in their gap and variant, the actions stand in a row at the end, and the
 * container is defined in its own module.
 */
import { Button, type ButtonProps } from '../buttons/Button';
import { useTheme } from '../theme/ThemeContext';
import { Typography, type TypographyProps } from '../typography/Typography';
import { HStack, type StackProps } from '../utilities/Stack';
import { withDefaultProps } from '../utilities/withDefaultProps';
import { MaterialCardContainer } from './MaterialCardContainer';

/** A text part of a card, `gap` spacing units below what stands above it. */
function createCardText(displayName: string, gap: number, variant?: TypographyProps['variant']) {
  function CardText({ style, ...textProps }: TypographyProps) {
    const { spacing } = useTheme();
    // The gap comes first in the list, so a `marginTop` in the caller's `style` wins over it.
    return <Typography variant={variant} style={[{ marginTop: spacing(gap) }, style]} {...textProps} />;
  }
  // The inner function is called CardText for each part, so this name tells them apart in React's
  // developer tools.
  CardText.displayName = displayName;
  return CardText;
}

function MaterialCardActions(props: StackProps) {
  // `props` is spread last below: a `style` from the caller replaces the top margin and doesn't
  // add to it.
  const { spacing } = useTheme();
  return (
    <HStack spacing={spacing(1)} justifyContent="flex-end" style={{ marginTop: spacing(2) }} {...props} />
  );
}
MaterialCardActions.displayName = 'MaterialCardActions';

const MaterialCardAction = withDefaultProps<ButtonProps, { variant: 'filled' }>(Button, {
  variant: 'filled',
});
MaterialCardAction.displayName = 'MaterialCardAction';

/** The parts of a card: a surface that may be pressed, texts and buttons. */
export const MaterialCard = {
  Container: MaterialCardContainer,
  Headline: createCardText('MaterialCardHeadline', 2, 'displaySmall'),
  Subhead: createCardText('MaterialCardSubhead', 1, 'titleMedium'),
  Text: createCardText('MaterialCardText', 1),
  Actions: MaterialCardActions,
  Action: MaterialCardAction,
};
