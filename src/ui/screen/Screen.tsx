import { type ComponentProps, type ReactNode, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  AppBarConstants,
  AppBarEnlarged,
  AppBarTopSmall,
  type AppBarVariant,
  isAndroid,
  isEnlarged,
  isIOS,
  restingOffset,
  SafeAreaViewFixed,
  ScreenConfigurationContext,
  SharedScrollViewValueContext,
  selectAndroidOrIOS,
  textOf,
  useScrollTranslation,
  VStack,
} from '@/design-system';
import { AppBarHeaderLeft, type BackButtonKind } from './AppBarHeaderLeft';
import { type Confirm, ConfirmFooter, ConfirmHeaderButton } from './Confirm';
import { GradientBackground } from './GradientBackground';
import { ScreenOverlay, useOverlayHeight } from './ScreenOverlay';
import { appBarLayout, DEFAULT_FOOTER_HEIGHT } from './screenLayout';
import { sheetsFillScreen } from './sheetsFillScreen';
import { useLogger } from './useLogger';

type TopBarProps = ComponentProps<typeof AppBarTopSmall>;

export interface ScreenProps extends Omit<ComponentProps<typeof VStack>, 'variant'> {
  title?: ReactNode;
  /** Draws the title of the small bar. */
  TitleComponent?: TopBarProps['TitleComponent'];
  variant?: AppBarVariant;
  /** What the page does in the end: a button in the app bar on iPhones, in the footer on Android. */
  confirm?: Confirm;
  /** `false` for a page that has a footer at other times. */
  ScreenFooterComponent?: ReactNode;
  /** Floats above the footer. What scrolls ends above it. */
  ScreenOverlayContent?: ReactNode;
  /** Keeps content in the middle of a page from jumping as soon as what floats there is measured. */
  usualOverlayHeight?: number;
  backButton?: BackButtonKind;
  headerRight?: ReactNode;
  /** Takes the place of the title in an "extraLarge" bar. */
  AppBarContent?: ReactNode;
  /** Whether the page is shown as a sheet. */
  modal?: boolean;
  /** The edges that the content keeps clear of. */
  edges?: readonly Edge[];
  /** Goes back unless told otherwise. */
  onPressBackButton?: () => void;
  appBarTopSmallStyle?: TopBarProps['style'];
  bottomContainerHeight?: number;
}

export const defaultAppBarVariant = selectAndroidOrIOS('large', 'center-aligned');

/** The frame of every page: app bar, content, footer and what they tell each other. */
export function Screen({
  title,
  TitleComponent,
  children,
  variant = defaultAppBarVariant,
  confirm,
  ScreenFooterComponent = isAndroid && confirm ? <ConfirmFooter {...confirm} /> : undefined,
  ScreenOverlayContent,
  usualOverlayHeight,
  backButton = 'back',
  headerRight,
  AppBarContent,
  modal = false,
  edges = ScreenFooterComponent === undefined && !modal ? ['left', 'right', 'bottom'] : ['left', 'right'],
  onPressBackButton,
  appBarTopSmallStyle,
  bottomContainerHeight: usualFooterHeight = ScreenFooterComponent ? DEFAULT_FOOTER_HEIGHT : 0,
  ...columnProps
}: ScreenProps) {
  const [growth, setGrowth] = useState(0);
  const footerGrowth = usualFooterHeight > 0 ? growth : 0;
  const bottomContainerHeight = usualFooterHeight + footerGrowth;
  const insets = useSafeAreaInsets();
  const { insetTop, height } = appBarLayout(modal, insets, sheetsFillScreen);
  useLogger('Screen').verbose('render', {
    variant,
    insets,
    insetsTop: insetTop,
    appBarHeight: height,
    bottomContainerHeight,
  });

  const contentOffsetY = useSharedValue(restingOffset(variant));
  const contentSizeHeight = useSharedValue(0);
  const scrollViewHeight = useSharedValue(0);
  const scroll = useMemo(
    () => ({ contentOffsetY, contentSizeHeight, scrollViewHeight }),
    [contentOffsetY, contentSizeHeight, scrollViewHeight],
  );
  const translationY = useScrollTranslation(variant, contentOffsetY);
  const isAboveInset = edges.includes('bottom');
  const { overlayHeight, onLayout } = useOverlayHeight(usualOverlayHeight);
  const titleText = textOf(title);
  const configuration = useMemo(
    () => ({
      title: titleText,
      appBarVariant: variant,
      bottomContainerHeight,
      footerGrowth,
      onFooterGrowth: setGrowth,
      isAboveInset,
      overlayHeight,
    }),
    [titleText, variant, bottomContainerHeight, footerGrowth, isAboveInset, overlayHeight],
  );
  return (
    <SharedScrollViewValueContext value={scroll}>
      <ScreenConfigurationContext value={configuration}>
        <AppBarTopSmall
          baseVariant={variant}
          translationY={translationY}
          title={title}
          headerLeft={<AppBarHeaderLeft backButton={backButton} onPressBackButton={onPressBackButton} />}
          headerRight={
            <>
              {headerRight}
              {isIOS && confirm ? <ConfirmHeaderButton {...confirm} /> : null}
            </>
          }
          titleAlign="center"
          TitleComponent={TitleComponent}
          insetTop={insetTop}
          height={height}
          style={appBarTopSmallStyle}
        />
        <GradientBackground style={styles.filling}>
          <SafeAreaViewFixed edges={edges} style={styles.filling}>
            {isEnlarged(variant) ? (
              <AppBarEnlarged
                transparentLargeHeader
                variant={variant}
                title={title}
                translationY={translationY}
                style={[styles.enlarged, { left: insets.left, right: insets.right }]}
              >
                {AppBarContent}
              </AppBarEnlarged>
            ) : null}
            <VStack flex {...columnProps}>
              {children}
              {ScreenFooterComponent}
            </VStack>
          </SafeAreaViewFixed>
          <ScreenOverlay onLayout={onLayout}>{ScreenOverlayContent}</ScreenOverlay>
        </GradientBackground>
      </ScreenConfigurationContext>
    </SharedScrollViewValueContext>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  // The tall bar begins under the small one: the content leaves room for the rest of it.
  enlarged: { top: -AppBarConstants.height.small },
});
