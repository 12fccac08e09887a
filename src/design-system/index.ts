// The one place from which the app takes the design system. Its own views import one another's files directly.

export { ControlName } from './accessibility/controlAccessibility';
export { NewsTitle } from './accessibility/NewsTitle';
export type { SpokenValue } from './accessibility/spokenValue';
export { textOf } from './accessibility/textOf';
export { useAnnouncement } from './accessibility/useAnnouncement';
export { useRestingValue } from './accessibility/useRestingValue';
export { useSliderAccessibility } from './accessibility/useSliderAccessibility';
export { AnimatedFlashList } from './animated/AnimatedFlashList';
export { AnimatedFlatList } from './animated/AnimatedFlatList';
export { AnimatedScrollView } from './animated/AnimatedScrollView';
export { AnimatedSectionList } from './animated/AnimatedSectionList';
export {
  SharedScrollViewValueContext,
  useSharedScrollViewValue,
} from './animated/SharedScrollViewValueContext';
export {
  useSharedScrollViewValueChangeProps,
  useSharedScrollViewValueProps,
} from './animated/sharedScrollViewProps';
export { AppBar } from './app-bar/AppBar';
export { AppBarConstants, type AppBarVariant, collapseDistance, isEnlarged } from './app-bar/AppBarConstants';
export { AppBarContainer } from './app-bar/AppBarContainer';
export { AppBarEnlarged } from './app-bar/AppBarEnlarged';
export { AppBarTitle, appBarTypographyForSize } from './app-bar/AppBarTitle';
export { AppBarTopSmall } from './app-bar/AppBarTopSmall';
export {
  AppBarBackButton,
  AppBarButton,
  AppBarButtonContainer,
  AppBarCloseButton,
  AppBarIconButton,
  AppBarIconButtonConstants,
  appBarButtonWidth,
} from './app-bar/headerButtons';
export { useScrollViewAppBarLayoutProps } from './app-bar/scrollViewAppBarLayout';
export { restingOffset, useScrollTranslation } from './app-bar/useScrollTranslation';
export * from './badges';
export * from './bottom-containers';
export { Button } from './buttons/Button';
export { Paragraph } from './buttons/Paragraph';
export * from './cards';
export * from './checkboxes';
export * from './chips';
export * from './color-pickers';
export { ColorWheel } from './color-wheel/ColorWheel';
export { polar2Color, type WheelColor } from './color-wheel/wheelColors';
export { Configuration } from './configuration/Configuration';
export * from './control-cards';
export * from './dialogs';
export { Divider } from './dividers/Divider';
export { AnimatedElevation } from './elevation/AnimatedElevation';
export { Elevation } from './elevation/Elevation';
export { calculateIOSElevation } from './elevation/iosShadow';
export { TouchableElevation } from './elevation/TouchableElevation';
export { ButtonFab } from './fab/ButtonFab';
export { ButtonFabExtended, ButtonFabExtendedHeight } from './fab/ButtonFabExtended';
export { ButtonFabScrollController } from './fab/ButtonFabScrollController';
export { contentColorForProp } from './fab/fabLook';
export { useButtonFabScrollHandler } from './fab/useButtonFabScrollHandler';
export * from './feedback';
export { clockwiseArc, type Point, type PolarPoint, pointAt, polarPoint, TURN } from './geometry/circle';
export { pageScrolls } from './gestures/pageScrolls';
export { isReportDue } from './gestures/reportRules';
export { stepActions } from './gestures/stepActions';
export { IconButton } from './icon-buttons/IconButton';
export { IconButtonConstants } from './icon-buttons/IconButtonConstants';
export * from './icons';
export * from './information';
export { InputLabel } from './input-labels/InputLabel';
export { endEditingProps } from './inputs/endEditing';
export { TextInput } from './inputs/TextInput';
export * from './lists';
export * from './markdown';
export { MaterialCard } from './material-card/MaterialCard';
export * from './menus';
export {
  bottomTabTransparentNavigator,
  type TransparentTabOptions,
} from './navigation-bar/bottomTabTransparentNavigator';
export { NAVIGATION_BAR_HEIGHT } from './navigation-bar/navigationBarLayout';
export { Backdrop } from './overlays/Backdrop';
export { CoveredView } from './overlays/CoveredView';
export * from './pin';
export * from './progress';
export * from './radio-buttons';
export * from './screen-configuration';
export * from './segmented-controls';
export { ButtonSegmented } from './segmented-row/ButtonSegmented';
export * from './sheets';
export * from './sliders';
export { InteractionState } from './state-layer/InteractionState';
export { StateLayer } from './state-layer/StateLayer';
export * from './stores';
export * from './stories';
export { Surface } from './surfaces/Surface';
export { TouchableSurface } from './surfaces/TouchableSurface';
export * from './switches';
export {
  useBottomTabBarHeight,
  useBottomTabBarHeightWithInset,
  useBottomTabNavigatorScreenOptions,
} from './tab-bar/bottomTabBar';
export { getRouteLabel } from './tab-bar/getRouteLabel';
export { TabBar } from './tab-bar/TabBar';
export { TabBarIcon } from './tab-bar/TabBarIcon';
export { Tab, TabNavigator } from './tab-bar/TabNavigator';
export { TabScreenContainer } from './tab-bar/TabScreenContainer';
export { tabPresser } from './tab-bar/tabPresser';
export * from './table-views';
export * from './theme';
export * from './toasts';
export { fromTokens } from './tokens/fromTokens';
export type { ColorRoleKey, ColorTokenKey } from './tokens/TokenTable';
export { GestureState, type GestureStateEvent, isHeld } from './touchables/GestureState';
export { Pressable } from './touchables/Pressable';
export { Touchable, type TouchableProps } from './touchables/Touchable';
export { TouchableFace } from './touchables/TouchableFace';
export { TouchableWithoutFeedback } from './touchables/TouchableWithoutFeedback';
export type { TouchableAccessibility } from './touchables/touchableAccessibility';
export { linesFor } from './typography/linesFor';
export { ReText } from './typography/ReText';
export { Typography, type TypographyProps } from './typography/Typography';
export { textColors } from './typography/textColors';
export { textFontLoaded } from './typography/textFont';
export { typographyStyleForVariant } from './typography/typographyStyleForVariant';
export { useValueWidth } from './typography/useValueWidth';
export * from './utilities';
