/*
 * Draws a title and a description as one touchable block, which takes presses only if it has a
 * handler and isn't disabled.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Paragraph, Touchable, useTheme } from '@/design-system';

interface PlaceholderProps {
  title: string;
  description?: string;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Goes to the paragraph inside, whereas `testID` reaches the touchable around it.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Stands where a list has no rows, and says why. */
export function Placeholder({
  title,
  description = '',
  onPress,
  disabled = false,
  style,
  ...rest
}: PlaceholderProps) {
  const { spacing } = useTheme();
  return (
    <Touchable enabled={!disabled && onPress !== undefined} onPress={onPress} {...rest}>
      <Paragraph title={title} text={description} padding={spacing(2)} style={style} />
    </Touchable>
  );
}
