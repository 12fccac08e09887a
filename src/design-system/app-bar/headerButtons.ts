/*
 * Derives the buttons of an app bar from the general ones by giving them default props. The back
 * and close buttons build on the app bar's icon button, so a change to its colour or size reaches
 * them as well.
 */
import { Button } from '../buttons/Button';
import { IconButton } from '../icon-buttons/IconButton';
import { IconButtonConstants } from '../icon-buttons/IconButtonConstants';
import { drawnColors } from '../theme/drawnColors';
import { selectAndroidOrIOS } from '../utilities/platform';
import { HStack } from '../utilities/Stack';
import { withDefaultProps, withDefaultThemedProps } from '../utilities/withDefaultProps';

/**
 * Serves as width and height. On iOS 44 is also the height of the small row, so a larger value
 * would no longer fit into it.
 */
export const AppBarIconButtonConstants = {
  container: selectAndroidOrIOS(IconButtonConstants.target, 44),
} as const;

export const appBarButtonWidth = selectAndroidOrIOS(48, 40);

/**
 * The defaults are a function because the colour depends on the current theme.
 */
export const AppBarIconButton = withDefaultThemedProps(IconButton, (theme) => ({
  iconColor: drawnColors(theme)['md.sys.color.on-surface-variant'],
  style: { width: AppBarIconButtonConstants.container, height: AppBarIconButtonConstants.container },
}));

export const AppBarBackButton = withDefaultProps(AppBarIconButton, {
  icon: selectAndroidOrIOS('ui/arrowBackward', 'ui/arrowLeft'),
});
export const AppBarCloseButton = withDefaultProps(AppBarIconButton, { icon: 'ui/cancel' });

export const AppBarButton = withDefaultProps(Button, {
  disableElevation: true,
  disableIOSHighlight: true,
  activeOpacity: 0.7,
  textStyle: { fontSize: 17 },
  // The title needs its room, too.
  maxFontSizeMultiplier: 1,
});

export const AppBarButtonContainer = withDefaultProps(HStack, { alignItems: 'center' });
