import type { ViewProps } from 'react-native';

/** Tells screen readers how much is done; without a value, that something is being done. */
export const progressAccessibility = (value?: number): ViewProps => ({
  accessible: true,
  role: 'progressbar',
  ...(value !== undefined && {
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round(Math.min(Math.max(value, 0), 1) * 100),
  }),
});
