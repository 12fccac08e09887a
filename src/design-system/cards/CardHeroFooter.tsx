/*
 * Lays a round icon disc and two white texts along the bottom edge of its parent. Being positioned
 * absolutely, it takes no room in the layout and must come after the picture to be drawn over it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { CardTitle } from './CardTitle';

export interface CardHeroFooterProps {
  title?: string;
  description?: string;
  detailIcon?: ReactNode;
}

/**
 * Left and right are both 0, so the row spans the parent's full width.
 */
const atBottom = createViewStyle({ position: 'absolute', bottom: 0, left: 0, right: 0 });
const disc = createViewStyle({
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
});

/** White texts over a picture. */
export function CardHeroFooter({ title, description, detailIcon }: CardHeroFooterProps) {
  const { tokens } = useTheme();
  // Sets nothing but `style`, so the one-line default of CardTitle still holds for both texts.
  const white = { style: { color: tokens['md.ref.palette.neutral100'] } };
  return (
    <HStack spacing={16} padding={16} alignItems="center" style={atBottom}>
      <View style={[disc, { backgroundColor: tokens['md.sys.color.background'] }]}>{detailIcon}</View>
      <CardTitle title={title} text={description} titleProps={white} descriptionProps={white} flex />
    </HStack>
  );
}
CardHeroFooter.displayName = 'CardHeroFooter';
