/*
 * Puts a picture above a footer in a card shell. `source` goes to the picture, `onPress` to the
 * shell and everything else to the footer, while the elevations stay at the shell's defaults.
 */
import { CardContainer, type CardContainerProps } from './CardContainer';
import { CardFooter, type CardFooterProps } from './CardFooter';
import { CardImage } from './CardImage';
import type { CardPictureProps } from './CardPicture';

export interface CardDefaultProps
  extends CardFooterProps,
    Pick<CardPictureProps, 'source'>,
    Pick<CardContainerProps, 'onPress'> {}

/** A picture above texts. */
export const CardDefault = ({ source, onPress, ...footerProps }: CardDefaultProps) => (
  <CardContainer onPress={onPress}>
    <CardImage source={source} />
    <CardFooter {...footerProps} />
  </CardContainer>
);
CardDefault.displayName = 'CardDefault';
