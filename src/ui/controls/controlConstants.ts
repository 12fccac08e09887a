/** What all drawn controls share, in points and milliseconds. */

export const THUMB_RADIUS = 20;
/** The edge of the colour wheel and of the temperature disc. */
export const DEFAULT_PICKER_SIZE = 320;
/** The least time between two reports of a drag: a lamp takes so long for a message. */
export const DEFAULT_EVENT_THROTTLE = 300;
/** The diameter of large round buttons. */
export const BUTTON_SIZE = 194;
export const ICON_SIZE = 40;
export const STROKE_WIDTH = 12;
/** Between the ring of a button and its disc. */
export const GAP = 20;
/** How long a control takes to go where its lamp is. */
export const valueAnimationDuration = 300;
