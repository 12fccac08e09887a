import { StyleSheet } from 'react-native';
import { measureWidth } from '@/platform/measureWidth';
import type { Theme } from '../theme/Theme';
import { Typography, type TypographyProps } from '../typography/Typography';
import type { TypeScaleName } from '../typography/typeScale';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { createTextStyle } from '../utilities/createStyle';
import { isIOS, selectAndroidOrIOS } from '../utilities/platform';
import type { AppBarVariant } from './AppBarConstants';

const typographies: { readonly [size in AppBarVariant]?: TypeScaleName } = {
  small: 'titleLarge',
  medium: 'headlineSmall',
  large: 'headlineMedium',
};

export const appBarTypographyForSize = (size: AppBarVariant): TypeScaleName | undefined => typographies[size];

export interface AppBarTitleProps extends TypographyProps {
  size?: AppBarVariant;
  /** In the small row, two lines take smaller letters. */
  numberOfLines?: number;
}

export function AppBarTitle({
  size = 'medium',
  align = 'left',
  numberOfLines,
  style,
  ...textProps
}: AppBarTitleProps) {
  const isSmall = size === 'small';
  const isInTwoLines = isSmall && numberOfLines === 2;
  return (
    <Typography
      variant={appBarTypographyForSize(size)}
      align={align}
      role="heading"
      numberOfLines={numberOfLines}
      // The bar doesn't grow with the texts of the phone.
      maxFontSizeMultiplier={isSmall && !isInTwoLines ? 1.3 : 1}
      style={[isIOS && (isSmall ? iosStyles.small : iosStyles.enlarged), isInTwoLines && twoLines, style]}
      {...textProps}
    />
  );
}

const iosStyles = StyleSheet.create({
  small: { fontSize: 17, lineHeight: 22, fontWeight: '700' },
  enlarged: { fontSize: 32, lineHeight: 40, fontWeight: '700' },
});
const twoLines = createTextStyle(
  selectAndroidOrIOS({ fontSize: 17, lineHeight: 22 }, { fontSize: 15, lineHeight: 20 }),
);

/** How wide a title is that stands in one line of the small row. */
export const smallTitleWidth = (title: string, theme: Theme): number =>
  measureWidth(title, { ...typographyStyleForVariant(theme, 'titleLarge'), ...(isIOS && iosStyles.small) });
