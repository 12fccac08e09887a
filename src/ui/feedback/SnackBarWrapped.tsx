import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Button, createViewStyle, SnackBarFloating } from '@/design-system';

const box = createViewStyle({ minHeight: 68 });
/** Takes the room that it needs, for the page ends above it. */
const inFlow = createViewStyle({ position: 'relative', bottom: 0, left: 0, right: 0, margin: 8 });

interface SnackBarWrappedProps extends ComponentProps<typeof SnackBarFloating> {
  /** What can be done about it. */
  action?: Pick<ComponentProps<typeof Button>, 'onPress' | 'disabled' | 'testID'> & { label: string };
}

/** A message that stays as long as what it tells. */
export const SnackBarWrapped = ({ action, ...snackBarProps }: SnackBarWrappedProps) => (
  <View pointerEvents="box-none" style={box}>
    <SnackBarFloating
      containerStyle={inFlow}
      detailRight={action ? <ActionButton {...action} /> : undefined}
      {...snackBarProps}
    />
  </View>
);

const ActionButton = ({ label, ...button }: NonNullable<SnackBarWrappedProps['action']>) => (
  <Button variant="text-inverse" {...button}>
    {label}
  </Button>
);
