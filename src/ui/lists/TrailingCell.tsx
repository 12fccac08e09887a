import { View, type ViewProps } from 'react-native';
import { createViewStyle } from '@/design-system';
import { LIST_ITEM_DETAIL_CONTAINER_STYLE } from '../layout/rowLayout';

const toEdge = createViewStyle({ marginRight: -16 });

/** A square at the end of a row, as large as the tile at its start. */
export const TrailingCell = ({ style, ...viewProps }: ViewProps) => (
  <View style={[LIST_ITEM_DETAIL_CONTAINER_STYLE, toEdge, style]} {...viewProps} />
);
