import type { ComponentProps } from 'react';
import { ButtonFabExtended, type IconKind } from '@/design-system';

interface ButtonFabCompatProps extends Omit<ComponentProps<typeof ButtonFabExtended>, 'icon' | 'label'> {
  iconKind: IconKind;
  label: string;
}

/** The floating button with which Android's pages add something. */
export const ButtonFabCompat = ({ iconKind, ...buttonProps }: ButtonFabCompatProps) => (
  <ButtonFabExtended icon={iconKind} variant="primary" {...buttonProps} />
);
