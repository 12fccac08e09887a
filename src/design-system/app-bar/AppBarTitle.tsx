import { Typography, type TypographyProps } from '../typography/Typography';
import type { TypeScaleName } from '../typography/typeScale';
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

export function AppBarTitle({ size = 'medium', align = 'left', ...textProps }: AppBarTitleProps) {
  return <Typography variant={appBarTypographyForSize(size)} align={align} role="heading" {...textProps} />;
}
