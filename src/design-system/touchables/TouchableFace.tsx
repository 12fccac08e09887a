import { View, type ViewProps } from 'react-native';
import { ControlTarget } from '../accessibility/controlAccessibility';
import { isIOS } from '../utilities/platform';
import { plainClick } from './plainClick';
import type { TouchableAccessibility } from './touchableAccessibility';
import { useTargetAccessibility } from './useTargetAccessibility';

interface TouchableFaceProps extends TouchableAccessibility, Pick<ViewProps, 'children' | 'style'> {
  enabled: boolean;
  /** What a press on the touch target does, or what takes its place for somebody who can't hold it down. */
  onPress?: () => void;
}

/**
 * The part of a touch target that screen readers press in its place. A target that holds another button needs it, and
 * is `accessible={false}` itself: to them one button can't lie in another.
 */
export function TouchableFace({ enabled, onPress, style, children, ...aria }: TouchableFaceProps) {
  const { target, accessibility } = useTargetAccessibility({
    accessible: onPress !== undefined,
    enabled,
    ...aria,
  });
  const press = enabled ? onPress : undefined;
  return (
    <View
      style={style}
      {...accessibility}
      {...plainClick(press)}
      {...(isIOS
        ? { onAccessibilityTap: press }
        : { accessibilityActions: activation, onAccessibilityAction: press })}
    >
      <ControlTarget value={target}>{children}</ControlTarget>
    </View>
  );
}

const activation = [{ name: 'activate' }];
