import SheetView, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps as SheetViewProps,
} from '@gorhom/bottom-sheet';
import Color from 'color';
import { type Ref, useCallback, useMemo } from 'react';
import { View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { animatedElevationStyle } from '../elevation/elevationStyle';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';

/** What the owner of a sheet moves it with. */
export type BottomSheetHandleRef = SheetView;

export interface BottomSheetProps extends SheetViewProps {
  /** Dims what lies behind the open sheet. */
  withBackdrop?: boolean;
  withHandle?: boolean;
  ref?: Ref<BottomSheetHandleRef>;
}

const defaultSnapPoints = ['25%', '50%'];
const noHandle = createViewStyle({ height: 22 });
const handleBar = createViewStyle({ width: 32, height: 4, marginVertical: 12 });

/** A sheet that slides up from the lower edge. It starts closed; its owner opens it with `expand()`. */
export function BottomSheet({
  index = -1,
  snapPoints = defaultSnapPoints,
  withBackdrop = false,
  withHandle = true,
  style,
  ...sheetProps
}: BottomSheetProps) {
  const { tokens } = useTheme();
  const elevation = useSharedValue(0);
  const shadow = useAnimatedStyle(() => animatedElevationStyle(elevation));
  const follow = useCallback(
    (from: number, to: number) => {
      if (from === -1) elevation.set(1);
      else if (to === -1) elevation.set(0);
    },
    [elevation],
  );
  const corners = {
    borderTopLeftRadius: tokens['md.sys.shape.corner.extra-large'],
    borderTopRightRadius: tokens['md.sys.shape.corner.extra-large'],
  };
  const Scrim = useCallback(
    (scrimProps: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        opacity={tokens['md.custom.scrim.opacity']}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        {...scrimProps}
        style={[scrimProps.style, { backgroundColor: tokens['md.ref.palette.neutral0'] }]}
      />
    ),
    [tokens],
  );
  const Handle = useMemo(() => {
    const backgroundColor = Color(tokens['md.sys.color.on-surface-variant']).alpha(0.4).hexa();
    return (handleProps: BottomSheetHandleProps) => (
      <BottomSheetHandle {...handleProps} indicatorStyle={[handleBar, { backgroundColor }]} />
    );
  }, [tokens]);
  return (
    <SheetView
      index={index}
      snapPoints={snapPoints}
      enablePanDownToClose
      topInset={selectAndroidOrIOS(72, 0)}
      onAnimate={follow}
      backdropComponent={withBackdrop ? Scrim : undefined}
      handleComponent={withHandle ? Handle : NoHandle}
      style={[shadow, corners, { backgroundColor: tokens['md.sys.color.surface'] }, style]}
      backgroundStyle={[corners, { backgroundColor: tokens['md.custom.color.surface.elevation1'] }]}
      {...sheetProps}
    />
  );
}
BottomSheet.displayName = 'BottomSheet';

const NoHandle = () => <View style={noHandle} />;
