/*
 * Renders a View, or nothing at all when hidden, so that hidden children unmount and lose their
 * state.
 */
import { View, type ViewProps } from 'react-native';

export interface VisibilityProps extends ViewProps {
  hidden?: boolean;
}

export function Visibility({ hidden = false, ...viewProps }: VisibilityProps) {
  return hidden ? null : <View {...viewProps} />;
}
Visibility.displayName = 'Visibility';
