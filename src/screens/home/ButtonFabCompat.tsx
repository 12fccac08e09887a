import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { ButtonFabExtended, createViewStyle, type IconKind } from '@/design-system';
import { useTouchesOfThisPage } from '@/ui/screen/useTouchesOfThisPage';

interface ButtonFabCompatProps extends Omit<ComponentProps<typeof ButtonFabExtended>, 'icon' | 'label'> {
  iconKind: IconKind;
  label: string;
}

const filling = createViewStyle({ flexGrow: 1 });

/** The floating button with which Android's pages add something. */
export const ButtonFabCompat = ({ iconKind, ...buttonProps }: ButtonFabCompatProps) => (
  <View style={[filling, useTouchesOfThisPage()]}>
    <ButtonFabExtended icon={iconKind} variant="primary" {...buttonProps} />
  </View>
);
