/*
 * Presets a Button's text to the colour that ErrorBox gives its own content, so they match.
 */
import { Button } from '../buttons/Button';
import { withDefaultThemedProps } from '../utilities/withDefaultProps';

export const ErrorBoxButton = withDefaultThemedProps(Button, ({ tokens }) => ({
  textStyle: { color: tokens['md.sys.color.on-error-container'] },
}));
ErrorBoxButton.displayName = 'ErrorBoxButton';
