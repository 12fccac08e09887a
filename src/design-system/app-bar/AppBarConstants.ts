import { selectAndroidOrIOS } from '../utilities/platform';

export type AppBarVariant = 'small' | 'center-aligned' | 'medium' | 'large' | 'extraLarge';
/** The variants with a big title that collapses while the content scrolls. */
export type EnlargedAppBarVariant = 'medium' | 'large' | 'extraLarge';

export const AppBarConstants: { readonly height: Readonly<Record<AppBarVariant, number>> } = {
  height: {
    extraLarge: selectAndroidOrIOS(152, 116),
    large: selectAndroidOrIOS(152, 96),
    medium: 112,
    small: selectAndroidOrIOS(64, 44),
    'center-aligned': 64,
  },
};

/** How far the content scrolls until the bar is as high as a small one. */
export const collapseDistance = (variant: AppBarVariant): number =>
  AppBarConstants.height[variant] - AppBarConstants.height.small;

export const isEnlarged = (variant: AppBarVariant): variant is EnlargedAppBarVariant =>
  variant === 'medium' || variant === 'large' || variant === 'extraLarge';
