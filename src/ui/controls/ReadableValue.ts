import type { SharedValue } from 'react-native-reanimated';

/** A shared or derived value that is only looked at. */
export type ReadableValue<Value> = Pick<SharedValue<Value>, 'get'>;
