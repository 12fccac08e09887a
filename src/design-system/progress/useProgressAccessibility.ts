import type { ViewProps } from 'react-native';
import { useScreenConfiguration } from '../screen-configuration/ScreenConfigurationContext';

/**
 * Tells screen readers how much is done; without a value, that something is being done. Its name is that of the page,
 * unless the view has another one.
 */
export const useProgressAccessibility = (value?: number): ViewProps => ({
  accessible: true,
  role: 'progressbar',
  'aria-label': useScreenConfiguration().title,
  ...(value !== undefined && {
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round(Math.min(Math.max(value, 0), 1) * 100),
  }),
});
