/** A group's colour temperature runs over this range, whatever its members can do. */
export const kelvinGroupMin = 2700;
export const kelvinGroupMax = 5000;

/** Light presets stay within this range. */
export const kelvinLightMin = 2700;
export const kelvinLightMax = 5000;
