import type { ComponentProps } from 'react';
import { createTextStyle, Typography, VStack } from '@/design-system';
import { HeaderXSmall } from '../settings-header/HeaderXSmall';

export interface AppBarTitleExtendedProps extends ComponentProps<typeof VStack> {
  title: string;
  subtitle?: string;
  /** Shows the subtitle as what went wrong. */
  isError?: boolean;
}

/** What a narrow phone has room for beside the icon, in big letters and in smaller ones. */
const LONG = 16;
const LONGER = 22;

const twoLines = createTextStyle({ fontSize: 18, lineHeight: 20 });
const belowTwoLines = createTextStyle({ fontSize: 14, lineHeight: 20 });

/** The title of a device or a group, with its state below. The bar doesn't grow with the texts of the phone. */
export const AppBarTitleExtended = ({
  title,
  subtitle,
  isError = false,
  style,
  ...columnProps
}: AppBarTitleExtendedProps) => {
  const isInTwoLines = title.length > LONGER;
  return (
    <VStack flex style={style} {...columnProps}>
      <Typography
        variant={title.length > LONG ? 'headlineSmall' : 'headlineMedium'}
        role="heading"
        numberOfLines={isInTwoLines ? 2 : 1}
        ellipsizeMode="tail"
        maxFontSizeMultiplier={1}
        style={isInTwoLines && twoLines}
      >
        {title}
      </Typography>
      {subtitle ? (
        <HeaderXSmall
          textColor={isError ? 'error' : 'secondary'}
          numberOfLines={1}
          maxFontSizeMultiplier={1}
          style={isInTwoLines && belowTwoLines}
        >
          {subtitle}
        </HeaderXSmall>
      ) : null}
    </VStack>
  );
};
