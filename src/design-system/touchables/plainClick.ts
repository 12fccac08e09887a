import type { ViewProps } from 'react-native';

/**
 * Lets a view take a click that no pointer made, which is how some screen readers press in the browser. Phones'
 * screen readers press the view itself.
 */
export const plainClick = (_press?: () => void): Pick<ViewProps, 'onClick'> => ({});
