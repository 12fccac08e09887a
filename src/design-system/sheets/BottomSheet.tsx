import SheetView, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps as SheetViewProps,
} from '@gorhom/bottom-sheet';
import Color from 'color';
import { type Ref, useCallback, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { backButton } from '@/platform/backButton';
import { animatedElevationStyle } from '../elevation/elevationStyle';
import { useFocusInside } from '../overlays/useFocusInside';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';

/** Moves a sheet: `expand()` opens it, `close()` closes it. */
export type BottomSheetControls = SheetView;

export interface BottomSheetProps extends SheetViewProps {
  /** Dims what lies behind the open sheet. */
  withBackdrop?: boolean;
  withHandle?: boolean;
  /** As high as its content, which stands in a `BottomSheetView`. There are no other heights then by default. */
  enableDynamicSizing?: boolean;
  ref?: Ref<BottomSheetControls>;
}

const usualHeights = ['25%', '50%'];
const noHandle = createViewStyle({ height: 22 });
const handleBar = createViewStyle({ width: 32, height: 4, marginVertical: 12 });

/** A sheet that slides up from the lower edge. It starts closed, and the back button closes it. */
export function BottomSheet({
  index = -1,
  enableDynamicSizing = false,
  snapPoints = enableDynamicSizing ? undefined : usualHeights,
  withBackdrop = false,
  withHandle = true,
  onAnimate,
  style,
  ref,
  ...sheetProps
}: BottomSheetProps) {
  const { tokens } = useTheme();
  const sheet = useRef<BottomSheetControls>(null);
  useImperativeHandle(ref, () => sheet.current!, []);

  const [isOpen, setOpen] = useState(index >= 0);
  const elevation = useSharedValue(0);
  const shadow = useAnimatedStyle(() => animatedElevationStyle(elevation));
  const follow: SheetViewProps['onAnimate'] = (from, to, ...positions) => {
    setOpen(to >= 0);
    if (from === -1) elevation.set(1);
    if (to === -1) elevation.set(0);
    onAnimate?.(from, to, ...positions);
  };
  useEffect(() => {
    if (!isOpen) return;
    return backButton.add(() => {
      sheet.current?.close();
      return true;
    });
  }, [isOpen]);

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

  // "inert" keeps the browser's keyboard out of a closed sheet, "aria-hidden" the phones' screen readers.
  const whileClosed = { inert: !isOpen, 'aria-hidden': !isOpen };
  return (
    <View
      ref={useFocusInside(isOpen && withBackdrop)}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
      {...whileClosed}
    >
      <SheetView
        ref={sheet}
        index={index}
        snapPoints={snapPoints}
        enableDynamicSizing={enableDynamicSizing}
        enablePanDownToClose
        topInset={selectAndroidOrIOS(72, 0)}
        onAnimate={follow}
        backdropComponent={withBackdrop ? Scrim : undefined}
        handleComponent={withHandle ? Handle : NoHandle}
        style={[shadow, corners, { backgroundColor: tokens['md.sys.color.surface'] }, style]}
        backgroundStyle={[corners, { backgroundColor: tokens['md.custom.color.surface.elevation1'] }]}
        // As one element for screen readers, the sheet would hide the controls in it.
        accessible={false}
        accessibilityRole="none"
        {...sheetProps}
      />
    </View>
  );
}
BottomSheet.displayName = 'BottomSheet';

const NoHandle = () => <View style={noHandle} />;
