import type { ComponentProps } from 'react';
import { Typography, VStack } from '@/design-system';
import { HeaderXSmall } from '../settings-header/HeaderXSmall';

export interface AppBarTitleExtendedProps extends ComponentProps<typeof VStack> {
  title: string;
  subtitle?: string;
  /** Shows the subtitle as what went wrong. */
  isError?: boolean;
}

/** The title of a device or a group, with its state below. */
export const AppBarTitleExtended = ({
  title,
  subtitle,
  isError = false,
  style,
  ...columnProps
}: AppBarTitleExtendedProps) => (
  <VStack flex style={style} {...columnProps}>
    <Typography variant="headlineMedium" role="heading" numberOfLines={1} ellipsizeMode="tail">
      {title}
    </Typography>
    {subtitle ? <HeaderXSmall textColor={isError ? 'error' : 'secondary'}>{subtitle}</HeaderXSmall> : null}
  </VStack>
);
