/*
 * Places a picture and an overlaid footer in a card of fixed size. The picture comes first,
 * because later siblings are drawn on top.
 */
import { createViewStyle } from '../utilities/createStyle';
import { CardContainer, type CardContainerProps } from './CardContainer';
import { CardHeroFooter, type CardHeroFooterProps } from './CardHeroFooter';
import { CardHeroImage, type CardHeroImageProps } from './CardHeroImage';

export interface CardSettingsHeroProps
  extends CardHeroFooterProps,
    CardHeroImageProps,
    Pick<CardContainerProps, 'onPress'> {}

/**
 * Has the same ratio as the hero picture, 28 to 13, so the picture fills the card without a gap.
 * Change both together.
 */
const size = createViewStyle({ width: 280, height: 130 });

/** A picture with an icon and texts over it. */
export const CardSettingsHero = ({ source, animating, onPress, ...footerProps }: CardSettingsHeroProps) => (
  <CardContainer onPress={onPress} style={size}>
    <CardHeroImage source={source} animating={animating} />
    <CardHeroFooter {...footerProps} />
  </CardContainer>
);
CardSettingsHero.displayName = 'CardSettingsHero';
