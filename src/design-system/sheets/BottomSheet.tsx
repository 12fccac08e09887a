import SheetView, {
  type BottomSheetBackgroundProps,
  type BottomSheetProps as SheetViewProps,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import Color from 'color';
import {
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { backButton } from '@/platform/backButton';
import { leadTo } from '@/platform/screenReader';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import { animatedElevationStyle } from '../elevation/elevationStyle';
import { useFocusInside } from '../overlays/useFocusInside';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { SheetScrim } from './SheetScrim';

/** Moves a sheet: `expand()` opens it, `close()` closes it. */
export type BottomSheetControls = Pick<SheetView, 'expand' | 'close'>;

const CLOSED_INDEX = -1;
/** The library leaves some closed sheets a hair's breadth above. */
const CLOSED = -0.99;

export interface BottomSheetProps extends Omit<SheetViewProps, 'onClose'> {
  /** What it offers. Screen readers say so when it opens. */
  'aria-label'?: string;
  /** Dims what lies behind the open sheet, and keeps it from keyboards and screen readers. */
  withBackdrop?: boolean;
  /** Told when it begins to open, and when it has closed. A `CoveredView` around what lies behind it needs that. */
  onOpenChange?: (isOpen: boolean) => void;
  withHandle?: boolean;
  /** As high as its content, which stands in a `BottomSheetView`. There are no other heights then by default. */
  enableDynamicSizing?: boolean;
  /** Whether its page is covered by another, to which the back button belongs then. */
  isCovered?: boolean;
  ref?: Ref<BottomSheetControls>;
}

const PATIENCE_MS = 500;
const TOP_INSET = selectAndroidOrIOS(72, 0);

const usualHeights = ['25%', '50%'];
const unseen = createViewStyle({ opacity: 0 });
const noHandle = createViewStyle({ height: 22 });
const handleArea = createViewStyle({ alignItems: 'center', padding: 10 });
const handleBar = createViewStyle({ width: 32, height: 4, marginVertical: 12, borderRadius: 4 });

/** A sheet that slides up from the lower edge. It starts closed, and the back button closes it. */
export function BottomSheet({ index = CLOSED_INDEX, onOpenChange, ref, ...props }: BottomSheetProps) {
  const sheet = useRef<BottomSheetControls>(null);
  const [made, setMade] = useState({ count: 0, index });
  const makeAnew = useCallback((at: number) => setMade(({ count }) => ({ count: count + 1, index: at })), []);
  /** From the press that opens it until it begins to close, whatever of it can be seen. */
  const isInUse = useRef(index > CLOSED_INDEX);
  const noteClosing = useCallback(() => {
    isInUse.current = false;
  }, []);
  const height = useRef(0);
  const [maxHeight, setMaxHeight] = useState<number>();
  const fit = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      const former = height.current;
      height.current = layout.height;
      // Where an open sheet is to fill all the room that a lower page has, the library leaves it at its former place.
      if (layout.height) setMaxHeight(layout.height - TOP_INSET - 1);
      // The library leaves a closed sheet at the former lower edge, which is in sight on a higher page.
      if (former && former !== layout.height && !isInUse.current) makeAnew(CLOSED_INDEX);
    },
    [makeAnew],
  );
  /** Runs from a press until the sheet moves. */
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopWaiting = useCallback(() => {
    clearTimeout(patience.current);
    patience.current = undefined;
  }, []);
  useEffect(() => stopWaiting, [stopWaiting]);
  const isOpen = useRef(false);
  const follow = useCallback(
    (isVisible: boolean) => {
      isOpen.current = isVisible;
      if (isVisible) stopWaiting();
      onOpenChange?.(isVisible);
    },
    [stopWaiting, onOpenChange],
  );
  useImperativeHandle(
    ref,
    () => ({
      expand() {
        stopWaiting();
        isInUse.current = true;
        sheet.current?.expand();
        if (isOpen.current) return;
        // One that was made while the script was busy may never move. Another one opens at once.
        patience.current = setTimeout(() => makeAnew(0), PATIENCE_MS);
      },
      close() {
        stopWaiting();
        sheet.current?.close();
      },
    }),
    [stopWaiting, makeAnew],
  );
  return (
    <MovingSheet
      key={made.count}
      maxDynamicContentSize={maxHeight}
      {...props}
      index={made.index}
      onMove={follow}
      onLayout={fit}
      onClose={noteClosing}
      // It may be caught on its way down, and pulled up again.
      onTouchStart={() => {
        isInUse.current = true;
      }}
      ref={sheet}
    />
  );
}
BottomSheet.displayName = 'BottomSheet';

interface MovingSheetProps extends BottomSheetProps, Pick<ViewProps, 'onLayout' | 'onTouchStart'> {
  onMove: (isVisible: boolean) => void;
  /** Called when it begins to close, and when it has closed. */
  onClose: () => void;
}

function MovingSheet({
  'aria-label': label,
  enableDynamicSizing = false,
  snapPoints = enableDynamicSizing ? undefined : usualHeights,
  withBackdrop = false,
  withHandle = true,
  isCovered = false,
  style,
  onMove,
  onClose,
  onLayout,
  onTouchStart,
  children,
  ref,
  ...sheetProps
}: MovingSheetProps) {
  const { tokens } = useTheme();
  const sheet = useRef<SheetView>(null);
  const close = useCallback(() => {
    onClose();
    sheet.current?.close();
  }, [onClose]);
  useImperativeHandle(ref, () => ({ expand: () => sheet.current?.expand(), close }), [close]);

  // One that is made open comes from below, too.
  const animatedIndex = useSharedValue(-1);
  const [isOpen, setOpen] = useState(false);
  useAnimatedReaction(
    () => animatedIndex.get() > CLOSED,
    (isVisible, wasVisible) => {
      if (isVisible !== wasVisible) scheduleOnRN(setOpen, isVisible);
    },
  );
  const elevation = useDerivedValue<number>(() => (animatedIndex.get() > CLOSED ? 1 : 0));
  const shadow = useAnimatedStyle(() => animatedElevationStyle(elevation));
  useEffect(() => {
    onMove(isOpen);
  }, [isOpen, onMove]);
  const isAbove = isOpen && withBackdrop;
  const layer = useFocusInside(isAbove, close);
  useAnnouncement(isAbove && label);
  useEffect(() => {
    if (isAbove && layer.current) leadTo(layer.current);
  }, [isAbove, layer]);
  // A page that rests while others cover it keeps its effects, but for those of its layout.
  useLayoutEffect(() => {
    if (!isOpen || isCovered) return;
    return backButton.add(() => {
      close();
      return true;
    });
  }, [isOpen, isCovered, close]);

  const corners = {
    borderTopLeftRadius: tokens['md.sys.shape.corner.extra-large'],
    borderTopRightRadius: tokens['md.sys.shape.corner.extra-large'],
  };

  // "inert" keeps the browser's keyboard out of a closed sheet, "aria-hidden" the phones' screen readers.
  const whileClosed = { inert: !isOpen, 'aria-hidden': !isOpen };
  return (
    <View
      ref={layer}
      role={withBackdrop ? 'dialog' : undefined}
      aria-label={label}
      accessibilityViewIsModal={isAbove}
      pointerEvents="box-none"
      onAccessibilityEscape={close}
      onLayout={onLayout}
      onTouchStart={onTouchStart}
      // One at a former edge is in sight until it is made anew.
      style={[StyleSheet.absoluteFill, !isOpen && unseen]}
      {...whileClosed}
    >
      {withBackdrop ? <SheetScrim animatedIndex={animatedIndex} isOpen={isOpen} onPress={close} /> : null}
      <SheetView
        ref={sheet}
        snapPoints={snapPoints}
        enableDynamicSizing={enableDynamicSizing}
        enablePanDownToClose
        topInset={TOP_INSET}
        animatedIndex={animatedIndex}
        onClose={onClose}
        handleComponent={withHandle ? Handle : NoHandle}
        backgroundComponent={Background}
        style={[shadow, corners, { backgroundColor: tokens['md.sys.color.surface'] }, style]}
        backgroundStyle={[corners, { backgroundColor: tokens['md.custom.color.surface.elevation1'] }]}
        // As one element for screen readers, the sheet would hide the controls in it.
        accessible={false}
        accessibilityRole="none"
        accessibilityLabel={null}
        {...sheetProps}
      >
        <ClosingWatch onClosing={onClose} />
        {children}
      </SheetView>
    </View>
  );
}

/** Tells when the sheet begins to close. The library's `onAnimate` is silent about one that hasn't opened wholly. */
function ClosingWatch({ onClosing }: { onClosing: () => void }) {
  const { animatedAnimationState } = useBottomSheetInternal();
  useAnimatedReaction(
    () => animatedAnimationState.get().nextIndex === CLOSED_INDEX,
    (isClosing) => {
      if (isClosing) scheduleOnRN(onClosing);
    },
  );
  return null;
}

// The library's own handle and background tell screen readers in English that they can be adjusted.

function Handle() {
  const { tokens } = useTheme();
  const backgroundColor = Color(tokens['md.sys.color.on-surface-variant']).alpha(0.4).hexa();
  return (
    <View style={handleArea}>
      <View style={[handleBar, { backgroundColor }]} />
    </View>
  );
}

const NoHandle = () => <View style={noHandle} />;

const Background = ({ style }: BottomSheetBackgroundProps) => <View pointerEvents="none" style={style} />;
