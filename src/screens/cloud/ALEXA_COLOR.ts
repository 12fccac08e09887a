/** The voice assistant's own. */
export const ALEXA_COLOR = 'rgba(95, 202, 244, 1)';
