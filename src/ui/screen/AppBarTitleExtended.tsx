import type { ComponentProps } from 'react';
import { Typography, VStack } from '@/design-system';
import { HeaderXSmall } from '../settings-header/HeaderXSmall';

export interface AppBarTitleExtendedProps extends ComponentProps<typeof VStack> {
  title: string;
  subtitle?: string;
  /** Shows the subtitle as what went wrong. */
  isError?: boolean;
}

/** What a narrow phone has room for, beside the icon. */
const LONG = 16;

/** The title of a device or a group, with its state below. The bar doesn't grow with the texts of the phone. */
export const AppBarTitleExtended = ({
  title,
  subtitle,
  isError = false,
  style,
  ...columnProps
}: AppBarTitleExtendedProps) => (
  <VStack flex style={style} {...columnProps}>
    <Typography
      variant={title.length > LONG ? 'headlineSmall' : 'headlineMedium'}
      role="heading"
      numberOfLines={1}
      ellipsizeMode="tail"
      maxFontSizeMultiplier={1}
    >
      {title}
    </Typography>
    {subtitle ? (
      <HeaderXSmall textColor={isError ? 'error' : 'secondary'} maxFontSizeMultiplier={1}>
        {subtitle}
      </HeaderXSmall>
    ) : null}
  </VStack>
);
