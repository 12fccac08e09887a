import { Typography, type TypographyProps } from '../typography/Typography';
import type { TypeScaleName } from '../typography/typeScale';
import { createTextStyle } from '../utilities/createStyle';
import { isIOS } from '../utilities/platform';
import type { AppBarVariant } from './AppBarConstants';

const typographies: { readonly [size in AppBarVariant]?: TypeScaleName } = {
  small: 'titleLarge',
  medium: 'headlineSmall',
  large: 'headlineMedium',
};

export const appBarTypographyForSize = (size: AppBarVariant): TypeScaleName | undefined => typographies[size];

/** What the small row's title has beside its typography. */
export const smallTitleStyle = createTextStyle(
  isIOS ? { fontSize: 17, lineHeight: 22, fontWeight: '700' } : {},
);

/** How far the small row's title follows the size of the phone's texts. The bar doesn't grow with them. */
export const TITLE_GROWTH = 1.3;

export interface AppBarTitleProps extends TypographyProps {
  size?: AppBarVariant;
}

export function AppBarTitle({ size = 'medium', align = 'left', style, ...textProps }: AppBarTitleProps) {
  return (
    <Typography
      variant={appBarTypographyForSize(size)}
      align={align}
      role="heading"
      maxFontSizeMultiplier={size === 'small' ? TITLE_GROWTH : 1}
      style={[size === 'small' ? smallTitleStyle : isIOS && iosEnlarged, style]}
      {...textProps}
    />
  );
}

const iosEnlarged = createTextStyle({ fontSize: 32, lineHeight: 40, fontWeight: '700' });
