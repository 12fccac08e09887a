import { type ComponentProps, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import {
  createTextStyle,
  Typography,
  type TypographyProps,
  typographyStyleForVariant,
  useTheme,
  VStack,
} from '@/design-system';
import { deviceInformation } from '@/platform/deviceInformation';
import { measureWidth } from '@/platform/measureWidth';
import { HeaderXSmall } from '../settings-header/HeaderXSmall';

export interface AppBarTitleExtendedProps extends ComponentProps<typeof VStack> {
  title: string;
  subtitle?: string;
  /** Shows the subtitle as what went wrong. */
  isError?: boolean;
}

const sizes = ['headlineMedium', 'headlineSmall', 'titleLarge'] as const;
/** The icon, and what is kept free around it and the title. */
const BESIDE = 104;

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
  const theme = useTheme();
  const [room, setRoom] = useState(useWindowDimensions().width - BESIDE);
  const size = sizes.find((variant) => {
    const width = measureWidth(title, typographyStyleForVariant(theme, variant));
    return Math.ceil(width / deviceInformation.fontScale) <= room;
  });
  const look: TypographyProps = size
    ? { variant: size, numberOfLines: 1 }
    : { numberOfLines: 2, style: twoLines };
  return (
    <VStack
      flex
      style={style}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width)}
      {...columnProps}
    >
      <Typography role="heading" ellipsizeMode="tail" maxFontSizeMultiplier={1} {...look}>
        {title}
      </Typography>
      {subtitle ? (
        <HeaderXSmall
          textColor={isError ? 'error' : 'secondary'}
          numberOfLines={1}
          maxFontSizeMultiplier={1}
          style={!size && belowTwoLines}
        >
          {subtitle}
        </HeaderXSmall>
      ) : null}
    </VStack>
  );
};
