import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Switch, type TouchableProps, TouchableWithoutFeedback } from '@/design-system';

interface ControlledSwitchProps
  extends Omit<ComponentProps<typeof Switch>, 'onValueChange'>,
    Pick<TouchableProps, 'keepsPresses'> {
  onPress: () => void;
}

/** A switch that moves only when what it shows has changed, not when it is pressed. */
export const ControlledSwitch = ({
  onPress,
  disabled = false,
  keepsPresses,
  ...switchProps
}: ControlledSwitchProps) => (
  <View>
    <Switch disabled={disabled} onValueChange={onPress} {...switchProps} />
    <TouchableWithoutFeedback
      accessible={false}
      enabled={!disabled}
      keepsPresses={keepsPresses}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
  </View>
);
