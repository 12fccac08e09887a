import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '../typography/Typography';
import type { TypeScaleName } from '../typography/typeScale';
import { isIOS } from '../utilities/platform';
import type { AppBarVariant } from './AppBarConstants';

const typographies: { readonly [size in AppBarVariant]?: TypeScaleName } = {
  small: 'titleLarge',
  medium: 'headlineSmall',
  large: 'headlineMedium',
};

export const appBarTypographyForSize = (size: AppBarVariant): TypeScaleName | undefined => typographies[size];

export interface AppBarTitleProps extends TypographyProps {
  size?: AppBarVariant;
}

export function AppBarTitle({ size = 'medium', align = 'left', style, ...textProps }: AppBarTitleProps) {
  return (
    <Typography
      variant={appBarTypographyForSize(size)}
      align={align}
      role="heading"
      // The bar doesn't grow with the texts of the phone.
      maxFontSizeMultiplier={size === 'small' ? 1.3 : 1}
      style={[isIOS && (size === 'small' ? iosStyles.small : iosStyles.enlarged), style]}
      {...textProps}
    />
  );
}

const iosStyles = StyleSheet.create({
  small: { fontSize: 17, lineHeight: 22, fontWeight: '700' },
  enlarged: { fontSize: 32, lineHeight: 40, fontWeight: '700' },
});
