import Color from 'color';

/** A content colour as faint as a press on it shows. */
export const getRippleColor = (color: string): string => Color(color).alpha(0.12).hexa();
