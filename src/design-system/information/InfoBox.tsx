/*
 * Presets Box with the theme's tertiary colours and an information icon; unlike ErrorBox, it does
 * not turn on the announcement.
 */
import { withDefaultThemedProps } from '../utilities/withDefaultProps';
import { Box } from './Box';

export const InfoBox = withDefaultThemedProps(Box, ({ tokens }) => ({
  detailIcon: 'ui/information',
  backgroundColor: tokens['md.sys.color.tertiary-container'],
  forgroundColor: tokens['md.sys.color.on-tertiary-container'],
}));
InfoBox.displayName = 'InfoBox';
