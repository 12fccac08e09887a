import type { EdgeInsets } from 'react-native-safe-area-context';
import { deviceInformationService } from '@/core/environment/deviceInformationService';
import { AppBarConstants, isIOS } from '@/design-system';

/** The height that a footer with one button takes. */
export const DEFAULT_FOOTER_HEIGHT = 88;
/** The height of a footer with two buttons, one above the other. */
export const LARGE_FOOTER_HEIGHT = 136;

const IOS_MODAL_BAR_HEIGHT = 56;

/** The measures of the bar above a page. A sheet that lies below the phone's status bar leaves no room for that. */
export function appBarLayout(modal: boolean, insets: EdgeInsets, sheetsFillScreen = false) {
  const isTablet = deviceInformationService.isTablet();
  const isDesktop = deviceInformationService.isDesktop();
  const isSheet = isIOS && modal && !isTablet && !sheetsFillScreen;
  return {
    insetTop: isSheet || isDesktop ? 0 : insets.top,
    height: isIOS && (modal || isTablet || isDesktop) ? IOS_MODAL_BAR_HEIGHT : AppBarConstants.height.small,
  };
}
