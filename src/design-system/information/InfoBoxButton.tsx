/*
 * Presets a Button's text to the colour that InfoBox gives its own content, so they match.
 */
import { Button } from '../buttons/Button';
import { withDefaultThemedProps } from '../utilities/withDefaultProps';

export const InfoBoxButton = withDefaultThemedProps(Button, ({ tokens }) => ({
  textStyle: { color: tokens['md.sys.color.on-tertiary-container'] },
}));
InfoBoxButton.displayName = 'InfoBoxButton';
