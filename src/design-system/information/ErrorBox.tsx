/*
 * Presets Box with the theme's error colours and icon, and turns on the announcement that Box
 * leaves off by default.
 */
import { withDefaultThemedProps } from '../utilities/withDefaultProps';
import { Box } from './Box';

export const ErrorBox = withDefaultThemedProps(Box, ({ tokens }) => ({
  isAnnounced: true,
  detailIcon: 'ui/error',
  backgroundColor: tokens['md.sys.color.error-container'],
  forgroundColor: tokens['md.sys.color.on-error-container'],
}));
ErrorBox.displayName = 'ErrorBox';
