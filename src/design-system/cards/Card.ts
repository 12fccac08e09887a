import { CardCompact } from './CardCompact';
import { CardContainer } from './CardContainer';
import { CardDefault } from './CardDefault';
import { CardDevice } from './CardDevice';
import { CardFooter } from './CardFooter';
import { CardGroup } from './CardGroup';
import { CardImage } from './CardImage';
import { CardSection } from './CardSection';
import { CardSettingsHero } from './CardSettingsHero';
import { CardTitle } from './CardTitle';

/** The cards and their parts. */
export const Card = {
  Title: CardTitle,
  Container: CardContainer,
  Default: CardDefault,
  Footer: CardFooter,
  Image: CardImage,
  Section: CardSection,
  Compact: CardCompact,
  Device: CardDevice,
  Group: CardGroup,
  SettingsHero: CardSettingsHero,
};
