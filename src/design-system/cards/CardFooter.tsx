/*
 * Lines up an optional round logo, the texts and an optional detail at the end. Logo and detail
 * take no room when absent.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { createImageStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { CardPicture } from './CardPicture';
import { CardTitle } from './CardTitle';

export interface CardFooterProps {
  title?: string;
  description?: string;
  /** A round picture before the texts. */
  logoSource?: ImageSourcePropType;
  detailIcon?: ReactNode;
}

/**
 * A radius of 50 on a side of 50 is more than half, which gives a full circle. There is no right
 * margin, as the texts bring 16 of their own padding.
 */
const logo = createImageStyle({
  width: 50,
  height: 50,
  borderRadius: 50,
  marginVertical: 16,
  marginLeft: 16,
  overflow: 'hidden',
});

export const CardFooter = ({ title, description, logoSource, detailIcon }: CardFooterProps) => (
  <HStack alignItems="center">
    {logoSource ? <CardPicture source={logoSource} style={logo} /> : null}
    <CardTitle title={title} text={description} flex padding={16} />
    {detailIcon ? <HStack padding={16}>{detailIcon}</HStack> : null}
  </HStack>
);
CardFooter.displayName = 'CardFooter';
