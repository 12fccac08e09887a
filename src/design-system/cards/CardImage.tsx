/*
 * Shows a picture at full width, with the height following from the ratio: 330 wide gives 190.
 */
import { createImageStyle } from '../utilities/createStyle';
import { CardPicture, type CardPictureProps } from './CardPicture';

const shape = createImageStyle({ width: '100%', height: 'auto', aspectRatio: 33 / 19 });

export const CardImage = ({ source }: Pick<CardPictureProps, 'source'>) => (
  <CardPicture source={source} style={shape} />
);
CardImage.displayName = 'CardImage';
