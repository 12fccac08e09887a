import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Switch, TouchableWithoutFeedback } from '@/design-system';

interface ControlledSwitchProps extends Omit<ComponentProps<typeof Switch>, 'onValueChange'> {
  onPress: () => void;
}

/** A switch that moves only when what it shows has changed, not when it is pressed. */
export const ControlledSwitch = ({ onPress, disabled = false, ...switchProps }: ControlledSwitchProps) => (
  <View>
    <Switch disabled={disabled} onValueChange={onPress} {...switchProps} />
    <TouchableWithoutFeedback
      accessible={false}
      enabled={!disabled}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
  </View>
);
