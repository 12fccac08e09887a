import { useTheme } from '../theme/ThemeContext';

/** The colour in which iOS shows how far a list is scrolled. */
export const useIndicatorStyle = (): 'white' | 'black' => (useTheme().dark ? 'white' : 'black');
