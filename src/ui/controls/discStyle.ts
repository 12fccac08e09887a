import { createViewStyle } from '@/design-system';
import { GAP, STROKE_WIDTH } from './controlConstants';

const EDGE = STROKE_WIDTH + GAP;

/** The disc inside the ring of a large button, with the button's icon in its middle. */
export const discStyle = createViewStyle({
  position: 'absolute',
  top: EDGE,
  right: EDGE,
  bottom: EDGE,
  left: EDGE,
  borderRadius: 999,
  alignItems: 'center',
  justifyContent: 'center',
});
