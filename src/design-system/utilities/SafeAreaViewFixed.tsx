import { View, type ViewProps } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';

export interface SafeAreaViewFixedProps extends ViewProps {
  /** The edges to keep clear of the phone's own areas. All four when left out, none when null. */
  edges?: readonly Edge[] | null;
}

export function SafeAreaViewFixed({ edges, style, ...viewProps }: SafeAreaViewFixedProps) {
  const insets = useSafeAreaInsets();
  const inset = (edge: Edge) => (edges === undefined || edges?.includes(edge) ? insets[edge] : undefined);
  const padding = {
    paddingTop: inset('top'),
    paddingBottom: inset('bottom'),
    paddingLeft: inset('left'),
    paddingRight: inset('right'),
  };
  return <View style={[padding, style]} {...viewProps} />;
}
