import { createViewStyle } from '@/design-system';
import { ILLUSTRATION_SIZE } from './ILLUSTRATION_SIZE';

/** Of a picture that makes way on small phones, so that people see what stands below it. What holds it has to grow. */
export const yielding = createViewStyle({
  width: ILLUSTRATION_SIZE,
  flexGrow: 1,
  flexBasis: ILLUSTRATION_SIZE / 2,
  minHeight: ILLUSTRATION_SIZE / 2,
  maxHeight: ILLUSTRATION_SIZE,
});
