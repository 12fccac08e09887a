import type { ComponentProps } from 'react';
import { ButtonFabExtended, ButtonFabExtendedHeight, createViewStyle, type IconKind } from '@/design-system';
import { useTouchesOfThisPage } from '@/ui/screen/useTouchesOfThisPage';

interface ButtonFabCompatProps extends Omit<ComponentProps<typeof ButtonFabExtended>, 'icon' | 'label'> {
  iconKind: IconKind;
  label: string;
}

const MARGIN = 16;
/** The height that it takes of a page, unless its label needs more lines. */
export const FAB_ROOM = ButtonFabExtendedHeight + MARGIN;

/** The page ends above it. */
const inFlow = createViewStyle({
  position: 'relative',
  left: 0,
  right: 0,
  bottom: 0,
  margin: MARGIN,
  marginTop: 0,
});

/** The floating button with which Android's pages add something. */
export const ButtonFabCompat = ({ iconKind, ...buttonProps }: ButtonFabCompatProps) => (
  <ButtonFabExtended
    icon={iconKind}
    variant="primary"
    containerStyle={inFlow}
    {...useTouchesOfThisPage()}
    {...buttonProps}
  />
);
